namespace Brackenride;

/// <summary>The column of places that the player can go to from nearly everywhere in the menu.</summary>
public sealed class NavigationBarUI : Component
{
    internal NavigationBarButtonUI[] Buttons = [];

    public int activeIndex { get; private set; }

    /// <summary>A state without a place of its own belongs to the first.</summary>
    public void SetAccordingToState(MainMenuState state) => SetActive(Math.Max(0, IndexOf(state)));

    public void SetActive(int newIndex)
    {
        activeIndex = newIndex;
        for (var i = 0; i < Buttons.Length; i++) Buttons[i].SetActive(i == newIndex);
    }

    /// <summary>The player stays where he is, whatever he has pressed.</summary>
    public void OnChangeFailed(int index) => SetActive(index);

    public void ShowNotification(bool show, MainMenuState state)
    {
        if (IndexOf(state) is >= 0 and var index) Buttons[index].ShowNotification(show && index != activeIndex);
    }

    /// <summary>The player sees by himself what is new there.</summary>
    internal void Visit(MainMenuState state)
    {
        if (IndexOf(state) is not (>= 0 and var index)) return;
        Buttons[index].ShowNotification(false);
        ModeUnlocks.Visit(Buttons[index].subStates[0]);
    }

    public void OnMainPressed() => Menu.SetMainMenuState(MainMenuState.Garage);

    public void OnLevelsPressed() => Menu.OnSideBarLevelSelectionClicked();

    public void OnMultiplayerPressed() => Menu.SetMainMenuToGameModeSelectionScreen();

    public void OnFriendsPressed() => Menu.SetMainMenuToFriendsState();

    public void OnEventPressed() => Menu.SetMainMenuState(MainMenuState.Events);

    public void OnBikeCustomizationPressed() => CallAdsManager.ShowInter(ConstAds.Open_Shop_Vehicle, Menu.OpenBikeCustomization);

    public void OnCharacterPressed() => CallAdsManager.ShowInter(ConstAds.Open_Shop_Character, Menu.OpenCharacterCustomization);

    protected override void OnCreate()
    {
        foreach (var place in Buttons)
            place.button.AddListener(() => place.onClick(this));
    }

    /// <summary>By now it is known which places have a page.</summary>
    protected override void OnEnable()
    {
        var shown = 0;
        foreach (var place in Buttons)
        {
            // A page that is looked at alone shows all there will ever be.
            var isThere = MainMenuUI.Instance?.HasScreen(place.subStates[0]) ?? true;
            place.SceneObject.SetActive(isThere);
            if (isThere) shown++;
        }
        this.Rect().SizeDelta = this.Rect().SizeDelta with { Y = MenuFrame.HeightOf(shown) };
    }

    static MainMenuUI Menu => MainMenuUI.Instance!;

    int IndexOf(MainMenuState state) => Array.FindIndex(Buttons, b => b.subStates.Contains(state));
}
