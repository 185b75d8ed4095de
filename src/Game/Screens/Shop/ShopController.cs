namespace Brackenride;

/// <summary>
/// The shop's front: all shelves stand in one long row, and tabs lead to them.
/// It has no place of its own in the menu but lies over the page from which the player came.
/// </summary>
public sealed class ShopController : Singleton<ShopController>, ICancelHandler
{
    /// <summary>Units from the left end: a shelf is the one that is looked at as soon as it begins left of there.</summary>
    const float Edge = 300;

    const float GlideSeconds = 0.35f;

    internal ShopCatalogue catalogue = null!;
    internal ScrollView scrollRect = null!;
    internal RectTransform content = null!, viewport = null!;
    internal ShopTabButtonsController tabsController = null!;
    internal ShopCharacterPreviewController characterWorldImagePlaceholder = null!;

    internal ShopCounter Counter = null!;
    internal ShopUI Pages = null!;

    /// <summary>With the shelves; the pages of one part take its place.</summary>
    internal SceneObject Front = null!;

    readonly OrderedDictionary<ShopCategoryUI, RectTransform> categories = [];
    ShopCategoryUI? currentCategory;
    bool forceMovingContent;
    Tween? _glide;

    public ShopCatalogue Catalogue => catalogue;

    public bool IsOpen => SceneObject.IsSwitchedOn;

    /// <summary>Puts out everything that is there for this player today.</summary>
    public void Init()
    {
        for (var i = content.ChildCount - 1; i >= 0; i--) content.GetChild(i).SceneObject.DestroyNow();
        categories.Clear();
        currentCategory = null;
        for (var i = 0; i < catalogue.CategoryCount; i++)
        {
            var category = catalogue.GetCategory(i);
            if (category.GetItems() is not { Length: > 0 }) continue;
            var row = category.CreateUI(content);
            categories.Add(row, row.Rect());
        }
        UiLayout.Now(content);
        Pages.RefreshItemSlotView();
        tabsController.Init(0);
        tabsController.TabButtonClicked -= OnTabClicked;
        tabsController.TabButtonClicked += OnTabClicked;
    }

    /// <summary>Opens it with a shelf in view. There is always one to begin with.</summary>
    public void OpenToCategory(ShopCategoryType type)
    {
        if (!IsOpen)
        {
            MainMenuUI.Instance?.CoverScreen(SceneObject);
            SceneObject.SetActive(true);
            CharacterMoveMenu.Instance?.MoveCharacterFromState(MainMenuState.CustomizeBike);
            TrackingControl.instance?.SendShopShowEvent("shop");
            Counter.Forget();
            Init();
        }
        ShowFront();
        if (RowOf(type) is not { } row) return;
        Show(row, seconds: 0);
    }

    /// <summary>Back to the page below.</summary>
    public void Close()
    {
        if (!IsOpen) return;
        Leave();
        MainMenuUI.Instance?.OpenPreviouslyOpenedMainMenuState();
    }

    /// <summary>The player goes somewhere else.</summary>
    internal void Leave()
    {
        if (!IsOpen) return;
        Counter.Forget();
        Pages.OnClose();
        SceneObject.SetActive(false);
    }

    /// <summary>From the pages of one part to the shelves, and from those to where the player came from.</summary>
    internal void GoBack()
    {
        if (Front.IsSwitchedOn) Close();
        else ShowFront();
    }

    public bool OnCancel()
    {
        GoBack();
        return true;
    }

    /// <summary>Finds the shelf that is looked at.</summary>
    public void Enter() => OnContentMoved(default);

    public void OnContentMoved(Vector2 _)
    {
        if (forceMovingContent) return;
        ShopCategoryUI? seen = null;
        foreach (var (category, row) in categories)
        {
            if (LeftOf(row) > Edge) break;
            seen = category;
        }
        if (seen is not null && seen != currentCategory) SetCurrent(seen);
    }

    public void OnTabClicked(ShopCategoryType type)
    {
        if (RowOf(type) is { } row) Show(row, GlideSeconds);
    }

    public void OnCategoryChanged()
    {
        tabsController.SelectTab(currentCategory!.Type);
        // Coins aren't tried on.
        if (currentCategory.Type == ShopCategoryType.Coins) Counter.Forget();
        characterWorldImagePlaceholder.OnCategoryChanged(currentCategory.Type);
    }

    /// <summary>Shows all that there is of one kind.</summary>
    internal void SeeAll(ShopCategoryType type)
    {
        Counter.Forget();
        Front.SetActive(false);
        if (Helpers.IsEquipmentSlot(type)) Pages.OpenTo_EquipmentSlot(Helpers.ShopCategoryTypeToItemEquipmentSlot(type));
        else Pages.OpenTo_Currency_Coins();
        characterWorldImagePlaceholder.OnCategoryChanged(type);
    }

    protected override void OnEnable() => StartRoutine(OncePerDay.OnNewDays(() =>
    {
        Counter.Forget();
        Init();
        if (Front.IsSwitchedOn && RowOf(ShopCategoryType.Default) is { } first) Show(first, seconds: 0);
    }));

    protected override void OnCreate()
    {
        base.OnCreate();
        scrollRect.Scrolled.Add(OnContentMoved);
        ItemDataManager.Instance.WornItemsSaved += TakeAwaySold;
    }

    void ShowFront()
    {
        if (Front.IsSwitchedOn) return;
        Counter.Forget();
        Pages.OnClose();
        Front.SetActive(true);
        if (currentCategory is not null) OnCategoryChanged();
    }

    void TakeAwaySold()
    {
        if (!IsOpen) return;
        Counter.Forget();
        foreach (var (category, row) in categories.ToArray())
        {
            if (category.RemoveSold()) continue;
            categories.Remove(category);
            if (category == currentCategory) currentCategory = null;
            row.SceneObject.DestroyNow();
        }
        UiLayout.Now(content);
        Pages.RefreshItemSlotView();
        Enter();
    }

    ShopCategoryUI? RowOf(ShopCategoryType type)
    {
        foreach (var category in categories.Keys)
            if (category.Type == type) return category;
        return categories.Count > 0 ? categories.GetAt(0).Key : null;
    }

    void Show(ShopCategoryUI row, float seconds)
    {
        Glide(row, seconds);
        // The next key goes on from what the player sees.
        row.GetComponentInChildren<ShopItemUI>()?.button.Select();
    }

    /// <summary>Brings the beginning of a shelf to the left end; from then on scrolling decides again.</summary>
    void Glide(ShopCategoryUI target, float seconds)
    {
        _glide?.Cancel();
        SetCurrent(target);
        scrollRect.Stop();
        var way = viewport.Size.X - content.Size.X;
        var from = scrollRect.NormalisedPosition.X;
        var to = way < 0 ? Math.Clamp(from - LeftOf(categories[target]) / way, 0, 1) : 0;
        forceMovingContent = true;
        if (seconds > 0) _glide = Tweens.Value(from, to, seconds, Put).Ease(EasingFunction.Ease.EaseOutCubic)
            .InRealTime().Then(() => forceMovingContent = false).For(this);
        else
        {
            Put(to);
            forceMovingContent = false;
        }

        void Put(float place) => scrollRect.NormalisedPosition = scrollRect.NormalisedPosition with { X = place };
    }

    void SetCurrent(ShopCategoryUI category)
    {
        currentCategory = category;
        OnCategoryChanged();
    }

    /// <summary>Units from the viewport's left end.</summary>
    float LeftOf(RectTransform row) => row.TransformBoundsTo(viewport).Min.X - viewport.Min.X;
}
