/*
 * Checks the player's name, flag, race record and account, mostly through the windows that change
 * them. Open queues a request for a window, lets it appear and returns its content; Close shuts
 * the windows again. A typed name is compared with the stored one after Close, whereas a flag is
 * stored at the click itself. The account test also asks RaceLink what it knows of the player's
 * id.
 */
namespace Brackenride.Tests;

/// <summary>Who the player is for others, and how he changes it.</summary>
public sealed class ProfileTests : IDisposable
{
    readonly TestMenu _game = new();

    /// <summary>
    /// Looked up by the name that is stored now, so after a renaming it is null until a row carries
    /// the new name.
    /// </summary>
    static LeaderboardElementUI? Row => Scenes.FindAll<LeaderboardElementUI>().FirstOrDefault(static r => r.playerName.Value == PlayerPrefsHelper.PlayerName);

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("A b", "Ab", "Forbidden symbol ' '")]
    [InlineData("Rider-1+2_3", "Rider-1+2_3", "")]
    [InlineData("FifteenLetters_", "FifteenLette", "")]
    [InlineData("", "Before", "")]
    public void A_name_is_kept_as_far_as_it_can_be_used(string typed, string kept, string said)
    {
        PlayerPrefsHelper.PlayerName = "Before";
        var profile = Open<LocalProfileContentUI>(CustomContentType.LocalProfile);

        profile.playerName.Value = typed;
        // The warning is read while the window is open, the kept name after it has closed. A space
        // is dropped with a warning, 15 characters are cut to 12 without one, and an empty name
        // leaves the old one.
        Assert.Equal(said, profile.forbiddenCharacterInfo.SceneObject.IsActive ? profile.forbiddenCharacterInfo.Value : "");
        Close();

        Assert.Equal(kept, PlayerPrefsHelper.PlayerName);
    }

    [Fact]
    public void Whoever_only_looks_at_his_profile_has_yet_to_say_his_name()
    {
        Open<LocalProfileContentUI>(CustomContentType.LocalProfile);
        Close();
        Assert.True(PlayerNames.IsMissing);

        Open<LocalProfileContentUI>(CustomContentType.LocalProfile).playerName.Value = "Mika";
        Close();
        Assert.False(PlayerNames.IsMissing);
    }

    [Fact]
    public void A_new_name_stands_on_the_leaderboard_at_once()
    {
        _game.Menu.SetMainMenuToRankedState();
        _game.RunUntil(static () => Row is not null, seconds: 3);

        Open<LocalProfileContentUI>(CustomContentType.LocalProfile).playerName.Value = "Mika";
        Close();

        Assert.Equal("Mika", Row!.playerName.Value);
    }

    [Fact]
    public void A_flag_is_taken_by_a_click_and_given_back_by_whoever_leaves_without_an_ok()
    {
        var profile = Open<LocalProfileContentUI>(CustomContentType.LocalProfile);
        profile.FlagButton.Click();
        _game.RunFrames(30);
        var flags = Scenes.FindAll<ChangeFlagElementUI>();

        _game.Press("escape");
        _game.RunFrames(30);
        Assert.Null(LocalDataManager.Instance.CountryCode);

        profile.FlagButton.Click();
        _game.RunFrames(30);
        var flag = Scenes.FindAll<ChangeFlagElementUI>()[7];
        flag.GetComponent<GenericButton>()!.Click();
        Assert.Equal((flag.Flag.Name, flag.Flag), (LocalDataManager.Instance.CountryCode, profile.flagImage.Sprite));
        Assert.Equal(GameData.Instance.FlagSprites.Count, flags.Count);
        // Keys would choose others on their way to the button below.
        Assert.Equal(Scenes.FindAll<ChangeFlagContentUI>()[^1].okButton.SceneObject, EventSystem.Selected);

        // Leaving by escape must restore what was there before, here no country at all, both in
        // the stored code and in the picture.
        _game.Press("escape");
        _game.RunFrames(30);
        Assert.Equal((null, GameData.Instance.GetFlagSprite(null)), (LocalDataManager.Instance.CountryCode, profile.flagImage.Sprite));

        profile.FlagButton.Click();
        _game.RunFrames(30);
        Scenes.FindAll<ChangeFlagElementUI>()[7].GetComponent<GenericButton>()!.Click();
        // Enter meets the ok button, as the click on a flag has selected it.
        _game.Press("enter");
        _game.RunFrames(30);
        Assert.Equal(flag.Flag.Name, LocalDataManager.Instance.CountryCode);

        // Whoever only looks and says ok keeps what he has.
        profile.FlagButton.Click();
        _game.RunFrames(30);
        Scenes.FindAll<ChangeFlagContentUI>()[^1].okButton.Click();
        Assert.Equal(flag.Flag.Name, LocalDataManager.Instance.CountryCode);
    }

    /// <summary>
    /// No races count as 0 percent. 3 of 8 is 37.5, and its even neighbour is 38.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(3, 0, 100)]
    [InlineData(1, 7, 12)] // 12.5 goes to the even number
    [InlineData(3, 5, 38)]
    public void Victories_are_told_in_a_hundred(int wins, int losses, int percent) => Assert.Equal(percent, RaceRecord.PercentOf(wins, losses));

    [Fact]
    public void Whoever_deletes_his_account_becomes_somebody_else_and_keeps_what_he_has_won()
    {
        var id = RaceLink.PlayerId;
        LocalDataManager.Instance.Trophies = 720;
        Open<LocalProfileContentUI>(CustomContentType.LocalProfile).GetComponentInChildren<DeleteAccountUI>()!.GetComponent<Button>()!.Click();
        _game.RunFrames(30);
        Assert.Equal(id, RaceLink.PlayerId);

        // The click on the button only asks. The id changes after two questions, and
        // OnRightClicked is the yes to each.
        for (var question = 0; question < 2; question++)
        {
            Scenes.FindAll<GenericPopupUI>().Last(static p => p.SceneObject.IsActive && p.Confirmable is not null).OnRightClicked();
            _game.RunFrames(30);
        }

        Assert.NotEqual(id, RaceLink.PlayerId);
        Assert.Equal((720, 0), (LocalDataManager.Instance.Trophies, FriendListManager.Friends.Count));

        // Progress and 5000 frames must not make the new id known to the service; a request for an
        // opponent does, and then there are friends again as well.
        LevelDataManager.Instance.SetStarsFromLevel(0, 1);
        _game.RunFrames(100 * 50);
        Assert.Null(AskForProfile());
        Assert.Empty(FriendListManager.Friends);
        RaceLink.Ask("getOpponent", RaceLink.BaseFields, static _ => { }, static _ => { });
        _game.RunUntil(() => AskForProfile() is not null && FriendListManager.HasFriends, seconds: 40);
        Assert.Empty(_game.Errors);
    }

    string? AskForProfile()
    {
        // Stays null if no answer comes within two frames or the request fails. The method runs
        // frames itself, even when it serves as the condition of a wait.
        string? profile = null;
        RaceLink.Ask("getProfile", new() { ["playerId"] = RaceLink.PlayerId }, answer => profile = answer, static _ => { });
        _game.RunFrames(2);
        return profile;
    }

    T Open<T>(CustomContentType type) where T : BaseCustomContent
    {
        // The callback fills this in during the 30 frames. The content type and T must belong
        // together, or the cast throws; if nothing opens, the caller gets null in spite of the
        // return type.
        T? opened = null;
        PopupController.Instance!.EnqueueRequest(new OpenCustomContentRequest(type, OnContentCreated: content => opened = (T)content));
        _game.RunFrames(30);
        return opened!;
    }

    void Close()
    {
        PopupController.Instance!.EnqueueRequest(new CloseAllRequest());
        _game.RunFrames(5);
    }
}
