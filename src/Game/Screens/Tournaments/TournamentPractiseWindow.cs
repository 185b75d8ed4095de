/*
 * Builds the practice window for tournament levels and starts the chosen ride. Settings ties the
 * content type to Build, which makes an empty row and a content component that remembers it. Open
 * enqueues the window and hands the levels over once the content exists; SetData then calls
 * AddLevel for each of them. A press on a card closes the window and leads to Ride, which can also
 * be called directly when there is nothing to choose.
 */
namespace Brackenride;

/// <summary>Lays out the choice of a level to practise for a tournament.</summary>
static class TournamentPractiseWindow
{
    public static CustomContentSettings Settings { get; } =
        new(CustomContentType.TournamentPractise, new Template("Practice", Build)) { Title = "Practice", WindowSizePercentage = new Vector2(0.72f, 0.66f) };

    /// <summary>
    /// The levels travel in the callback because the content component doesn't exist until the
    /// request is carried out; content of another type is passed over.
    /// </summary>
    public static void Open(LevelData[] levels) =>
        PopupController.Instance?.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.TournamentPractise,
            OnContentCreated: content => (content as TournamentPractiseContent)?.SetData(levels)));

    /// <summary>The player rides alone, wins nothing, and is back at the tournaments afterwards.</summary>
    public static void Ride(int level)
    {
        var menu = MainMenuUI.Instance!;
        menu.SetMainMenuState(MainMenuState.Null);
        SceneController.Instance.LoadLevel(level, RunPurpose.Practice);
        menu.SetOpenStateAfterLevel(MainMenuState.TournamentSelection);
        InGameUIController.Instance!.OnStartLevel();
    }

    internal static TournamentPractiseElementUI AddLevel(RectTransform row)
    {
        var card = row.Card("Level", out var face).Sized(10, share: 1);
        var photo = face.Photo(null, 18).Over(3, 3, 3, 3);
        photo.CoversAll = true;
        var ground = photo.Rect();
        ground.Shade(Shades.Side.Bottom, 0.9f).AcrossBottom(0, 130).CornerRadius = 18;
        var name = ground.Say("", 19, FontWeight.Bold).AcrossBottom(14, 30, 14, 8);
        name.LeastSize = 12;
        // The element's OnCreate adds a listener to PlayButton, so the references are set in the
        // callback of AddComponent and not after it.
        return card.SceneObject.AddComponent<TournamentPractiseElementUI>(e => (e.PlayButton, e.LevelName, e.Photo) = (card, name, photo));
    }

    static void Build(SceneObject content)
    {
        var row = content.Transform.Rect().NewChild<LinearLayout>("Levels", static l => l.Spacing = Skin.Gap).Over().Rect();
        content.AddComponent<TournamentPractiseContent>(c => c.PractiseButtonParent = row);
    }

    [PageSample("practice", SamplePlace.Valley)]
    static void Show(RectTransform _) => Open(TournamentManager.Instance!.GetAllTournamentLevelsByID(1));
}
