namespace Brackenride;

/// <summary>A level on the map. While the map is scrolled, it comes to stand for other levels. <see cref="LevelCards"/> lay it out.</summary>
public sealed partial class LevelButton : Component, IPointerClickHandler, ISelectHandler
{
    /// <summary>The share that is left of a change of size after a second.</summary>
    const float Left = 1e-6f;

    const float PointedGrowth = 0.03f;

    /// <summary>Seconds between two stars, and of each star's fall.</summary>
    const float StarPause = 0.3f, StarFall = 0.25f;

    const float HighStar = 1.9f;

    public LevelSelectionUI levelSelecionUI = null!;
    public Selectable button = null!;
    public CanvasGroup LockedCanvasGroup = null!, ActiveLevelCanvasGroup = null!;

    /// <summary>Bonus levels have neither pictures nor plates.</summary>
    public Image[] ThemeImages = [];

    /// <summary>Below the pictures, for the time in which they are still being taken.</summary>
    internal Panel[] ThemeGrounds = [];
    public Sign[] LevelNumberText = [];
    public Text[] LevelNameTexts = [], LevelThemeTexts = [];
    public StarRow StarParent = null!;

    /// <summary>Only bonus levels have it: what they are, until they have stars.</summary>
    internal SceneObject? InsteadOfStars;
    public SceneObject? SecretCollectibleParent;
    public Text? SecretCollectibleNumberText;

    internal CanvasGroup Ring = null!, Sight = null!;
    internal RectTransform Lock = null!;

    /// <summary>By how much more a chosen level is.</summary>
    internal float Growth;

    float _chosen, _pointedAt, _ringed;
    bool _isHighlighted;

    /// <summary>Absent while the map has no level for it.</summary>
    public LevelData? usedLevelData { get; private set; }

    /// <summary>The level's id.</summary>
    public int Index { get; private set; } = -1;

    public bool IsLocked { get; private set; } = true;

    public void SetButton(LevelData level)
    {
        (usedLevelData, Index) = (level, level.ID);
        var theme = GameData.Instance.LevelThemes.GetCorrectThemeInfo(level.Theme);
        foreach (var number in LevelNumberText) number.Value = level.LevelCode;
        foreach (var name in LevelNameTexts) name.Value = level.LevelName;
        foreach (var name in LevelThemeTexts) name.Value = theme.ThemeName;
        if (ThemeImages.Length > 0)
        {
            var picture = LevelPhotos.Of(level);
            foreach (var image in ThemeImages) image.Sprite = picture;
            foreach (var ground in ThemeGrounds) ground.Style = ground.Style with { Top = theme.ThemeColorFrame, Bottom = theme.ThemeColorBackGround };
        }
        UpdateButton(forceLocked: false);
        ResetSize();
    }

    /// <summary>After something has changed in what the player has reached.</summary>
    /// <param name="forceLocked">The level opens before his eyes in a moment.</param>
    public void UpdateButton(bool forceLocked)
    {
        SetStars();
        SetLockedStatus(forceLocked);
        UpdateSecretCollectibleStatus();
    }

    public void SetStars()
    {
        StarParent.Count = levelSelecionUI.StarsOf(Index);
        ShowStars(StarParent.Count > 0 || usedLevelData is { IsBonusLevel: false });
    }

    public void SetLockedStatus(bool forceLocked)
    {
        IsLocked = forceLocked || levelSelecionUI.IsLocked(Index);
        button.IsReachedByKeys = !IsLocked;
        RevealLevelSlowly(IsLocked ? 1 : 0);
    }

    /// <param name="percent">How much of the lock is still there, from 0 to 1.</param>
    public void RevealLevelSlowly(float percent)
    {
        LockedCanvasGroup.Alpha = percent;
        ActiveLevelCanvasGroup.Alpha = 1 - percent;
    }

    public void UpdateSecretCollectibleStatus()
    {
        if (SecretCollectibleNumberText is not { } label || SecretCollectibleManager.Instance is not { } secrets) return;
        var total = secrets.GetTotalAmountOfSecretCollectiblsInLevel(Index);
        SecretCollectibleParent!.SetActive(total != 0);
        label.Value = $"{secrets.GetAmountOfSecretCollectiblesCollectedInLevel(Index)}/{total}";
    }

    /// <summary>Marks the level that the player has chosen.</summary>
    public void HighLightButton(bool highlight)
    {
        _isHighlighted = highlight && !IsLocked;
        if (_isHighlighted) button.Select();
    }

    /// <summary>The stars that the last ride has added fall into their places, one after the other.</summary>
    public IEnumerator<Wait?> StartStarReveal(int before, int now)
    {
        ShowStars(true);
        for (var i = before + 1; i <= now; i++)
        {
            StarParent.Count = i;
            var star = StarParent.Stars[i - 1].Transform;
            Tweens.Value(HighStar, 1, StarFall, size => star.LocalScale = new Vector3(size))
                .Ease(EasingFunction.Ease.EaseOutBack).InRealTime().For(star.SceneObject);
            yield return Wait.RealSeconds(StarPause);
        }
    }

    /// <summary>Keeps what is far out of sight from being drawn.</summary>
    internal void SetSeen(bool isSeen) => Sight.Alpha = isSeen ? 1 : 0;

    /// <summary>A pull through the map ends on some level as well, but that is no click.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsLocked)
        {
            ShakeLock();
            return;
        }
        SoundController.Instance?.PlayUiSound(UiSound.Button);
        GetComponentInChildren<HighlightPointer>()?.OnHighlightPointerCliked();
        levelSelecionUI.OnLevelButtonClicked(Index, this, useSlowScroll: true);
    }

    /// <summary>Keys and pad choose a level by going there; the pointer has to click.</summary>
    public void OnSelect(PointerEvent? by)
    {
        if (by is not null || IsLocked || InputManager.Instance?.lastInputDevice is { Kind: DeviceKind.Mouse }) return;
        levelSelecionUI.OnLevelButtonSelected(Index, this, useSlowScroll: true);
    }

    public void OnDeselect() { }

    protected override void OnUpdate()
    {
        var way = 1 - MathF.Pow(Left, Time.RealDelta);
        _chosen += ((_isHighlighted ? 1 : 0) - _chosen) * way;
        _pointedAt += ((!IsLocked && button.State is SelectableState.Highlighted ? 1 : 0) - _pointedAt) * way;
        _ringed += ((!IsLocked && Feel.IsChosen(button) ? 1 : 0) - _ringed) * way;
        ShowSize();
    }

    void ShowStars(bool areShown)
    {
        StarParent.SceneObject.SetActive(areShown);
        InsteadOfStars?.SetActive(!areShown);
    }

    void ShowSize()
    {
        Ring.Alpha = _ringed;
        Transform.LocalScale = new Vector3(_size * (1 + Growth * _chosen + PointedGrowth * _pointedAt));
    }

    void ShakeLock()
    {
        SoundController.Instance?.PlayUiSound(UiSound.Denied);
        Tweens.Value(0, 1, 0.45f, time => Lock.LocalRotation = Rotations.Euler(0, 0, 16 * (1 - time) * MathF.Sin(time * MathF.PI * 5))).InRealTime().For(this);
    }
}
