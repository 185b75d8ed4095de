/*
 * Makes the objects that levels and menu lean on, from services and player data to effects, input,
 * level control and windows. Build makes the whole set. BuildForTestMode runs Build first and then
 * adds a test object, which gets a ScriptedRider only if a rider style was given.
 */
namespace Brackenride;

/// <summary>The base scene with all that levels share: it is loaded once and stays.</summary>
static class ControllersScene
{
    public const string Name = "Controllers";
    public const int BuildIndex = 1;

    /// <summary>All pages that open in a window.</summary>
    static IEnumerable<CustomContentSettings> Windows =>
    [
        RateMeWindow.Settings,
        MatchHistoryWindow.Settings,
        TournamentPractiseWindow.Settings,
        .. WorldImageWindow.Settings,
        .. ProfileWindows.Settings,
        .. FriendWindows.Settings,
        .. ChallengeWindows.Settings,
    ];

    public static void BuildForTestMode(RiderStyle? rider)
    {
        Build();
        var test = new SceneObject("Test run");
        test.AddComponent<TestRun>();
        test.AddComponent<MissionCounts>();
        if (rider is not null) test.AddComponent<ScriptedRider>(r => r.Style = rider);
    }

    public static void Build()
    {
        // Returns at once when TF_SETUP.Ins is already set. PlayerData.Create has no such check
        // and would make its managers again, so Build is meant to run once.
        GameServices.Create();
        // Stands before the managers below, since they may ask for the player's data as soon as
        // they are made.
        PlayerData.Create();
        Icons.OfferToTexts();
        new SceneObject("Game data").AddComponent<GameData>();
        new SceneObject("Effects").AddComponent<ObjectPool>(EffectTemplates.GiveTo);
        new SceneObject("Input").AddComponent<InputManager>(i => i.InputKeySO = KeyHints.Create());
        SoundTemplates.Manager.Instantiate();
        var run = new SceneObject("Level run");
        run.AddComponent<LevelController>();
        run.AddComponent<TrackDataManager>();
        new SceneObject("Event").AddComponent<EventDataManager>(static e => e.EventData = Events.CreateCalendar());
        new SceneObject("Tournaments").AddComponent<TournamentManager>();
        new SceneObject("Ranked races").AddComponent<RankedManager>();
        new SceneObject("Item pictures").AddComponent<RunTimeSpriteHandler>();
        new SceneObject("Prizes").AddComponent<RenderTextureHandler>();
        new SceneObject("Level photos").AddComponent<LevelPhotos>();
        InLevelPages.Build();
        // Windows gathers its list anew at each read; here that happens once per Build.
        PopupController.Build(Windows);
        RewardNotices.Build();
        new SceneObject("Save notice").AddComponent<SaveNotice>();
    }
}
