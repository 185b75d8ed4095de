namespace Brackenride;

/// <summary>The map of all levels: one long way with the levels along it, their bonus levels above them, and chests in between.</summary>
public sealed partial class LevelSelectionUI : Component
{
    public LevelSelectionContinueInfoButton LevelInfo = null!;
    public TitleBar titleBar = null!;

    /// <summary>The level that the player has chosen; -1 until the map was first opened.</summary>
    public int IDofSelectedButton = -1;

    internal FocusScope Focus = null!;

    LevelButton? _currentlySelectedButton;
    bool _delayEnableScroll;

    /// <summary>The player looks for a level on which to challenge a friend: his own way doesn't change by that.</summary>
    bool _isForFriend;

    public void SetSelectedIndex(int index) => IDofSelectedButton = index;

    public void RefreshAllLevelButtons()
    {
        foreach (var button in _buttons) button.UpdateButton(forceLocked: IsStillToOpen(button.Index));
        foreach (var button in _bonusButtons)
            if (button.usedLevelData is not null) button.UpdateButton(forceLocked: IsStillToOpen(button.Index));
        ShowWay();
    }

    /// <summary>A click chooses a level and starts it.</summary>
    public void OnLevelButtonClicked(int index, LevelButton clickedButton, bool useSlowScroll)
    {
        SelectLevelWithIndex(index, useSlowScroll);
        LoadLevelWithCurrentIndex();
    }

    /// <summary>Keys and pad go from level to level, and start one with the button below.</summary>
    public void OnLevelButtonSelected(int index, LevelButton selectedButton, bool useSlowScroll)
    {
        if (selectedButton != _currentlySelectedButton) SelectLevelWithIndex(index, useSlowScroll);
    }

    public void LoadLevelWithCurrentIndex()
    {
        if (ShouldOpenNewUnlock || IsLocked(IDofSelectedButton) || SceneController.Instance.isLoading) return;

        SceneController.Instance.Ride(IDofSelectedButton);
        if (LevelAds.AreShown) CallAdsManager.ShowInter("level");
    }

    public void OnBackButtonPressed()
    {
        if (!ShouldOpenNewUnlock) MainMenuUI.Instance?.SetMainMenuState(_isForFriend ? MainMenuState.Friends : MainMenuState.Garage);
    }

    /// <summary>Friends are challenged on first rounds only.</summary>
    internal bool IsLocked(int id) => LevelDataManager.Instance.IsLevelLocked(id)
        || _isForFriend && LevelDataManager.IsSecondRoundLevel(id);

    protected override void OnCreate()
    {
        LayOut();
        CreateRewards();
        Scroll.Scrolled.Add(_ => OnScrollDone());
    }

    protected override void OnEnable()
    {
        _isForFriend = MainMenuUI.Instance is { state: MainMenuState.Level_Challenge };
        MainMenuUI.Instance?.SetContinueButtonCallback(LoadLevelWithCurrentIndex);
        titleBar.Show(_isForFriend ? $"Challenge {FriendListManager.GetAutoChallengeFriendName().ShownName()}" : "Level Select");
        CallAdsManager.ShowBanner();
        TrackingControl.instance?.CurrentScreen = "level_select";
        if (_levels.Count == 0) return;
        ChooseFirst();
        // Whoever is in a hurry meets his chest all the same.
        ShouldOpenNewUnlock = !_isForFriend && IsNewUnlockAvailable() is not null;
        RefreshAllLevelButtons();
        UpdateAllRewards();
        // Whoever comes back from a level sees the way to the next one.
        SelectLevelWithIndex(IDofSelectedButton, useSlowScroll: _delayEnableScroll && IsNear(IDofSelectedButton));
        _delayEnableScroll = true;
        StartRoutine(ShowNews());
    }

    protected override void OnDisable()
    {
        ForgetNews();
        if (_isForFriend) IDofSelectedButton = -1;
        _isForFriend = false;
    }

    protected override void OnUpdate() => Glide();

    /// <summary>The level that comes next, or what is left of it in another catalogue.</summary>
    void ChooseFirst()
    {
        var levels = LevelDataManager.Instance;
        if (IDofSelectedButton < 0) IDofSelectedButton = PlayerPrefsHelper.LastLevelOpened;
        // What was won along the way is ridden before the way goes on.
        if (!_isForFriend && _starsBefore == 0 && BonusLevelToReveal is >= 0 and var bonus) IDofSelectedButton = bonus;
        if (levels.DoesLevelExist(IDofSelectedButton) && !IsLocked(IDofSelectedButton)) return;
        IDofSelectedButton = levels.GetFirstLevelIndex();
        if (!_isForFriend) PlayerPrefsHelper.LastLevelOpened = IDofSelectedButton;
    }

    void SelectLevelWithIndex(int index, bool useSlowScroll)
    {
        IDofSelectedButton = index;
        if (!_isForFriend && !LevelDataManager.Instance.GetIsBonusLevel(index)) PlayerPrefsHelper.LastLevelOpened = index;
        LevelInfo.SetTextFieldsAccordingToLevel(index);
        ScrollToAnchoredPosition(PlaceOf(index), useSlowScroll);
        HighlightSelected();
    }

    /// <summary>Buttons change their levels while the map moves.</summary>
    void HighlightSelected()
    {
        _currentlySelectedButton = ButtonOf(IDofSelectedButton);
        foreach (var button in _buttons) button.HighLightButton(button == _currentlySelectedButton);
        foreach (var button in _bonusButtons) button.HighLightButton(button == _currentlySelectedButton);
        if (_currentlySelectedButton is { } current) Focus.First = current.button;
    }
}
