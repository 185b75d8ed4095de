/*
 * Translates between tab numbers and kinds of shelves by means of tabMap. A press marks the tab
 * and raises TabButtonClicked with the tab's first kind, whereupon ShopController glides to that
 * shelf. When scrolling brings another shelf into view, SelectTab only marks the tab and raises
 * nothing, so the two directions don't set each other off.
 */
namespace Brackenride;

/// <summary>The row of tabs above the shelves. Several shelves may share one.</summary>
public sealed class ShopTabButtonsController : Component
{
    public readonly record struct ShopTabMap(ShopCategoryType CategoryType, int TabIndex);

    internal TabRow Row = null!;

    /// <summary>Of a tab's shelves, the first is where it leads.</summary>
    internal ShopTabMap[] tabMap = [];

    readonly Listeners<ShopCategoryType> _tabButtonClicked = new();
    ShopTabButton[] buttons = [];

    public event Action<ShopCategoryType> TabButtonClicked { add => _tabButtonClicked.Add(value); remove => _tabButtonClicked.Remove(value); }

    public void Init(int defaultTab)
    {
        if (buttons.Length == 0) buttons = [.. Row.Parts.Select(static part => part.SceneObject.AddComponent<ShopTabButton>(b => b.button = part))];
        for (var i = 0; i < buttons.Length; i++)
        {
            buttons[i].Init(i);
            // Init runs again whenever the shelves are rebuilt, while the buttons stay. Without
            // clearing, one press would be reported several times.
            buttons[i].RemoveAllListeners();
            buttons[i].Clicked += OnTabButtonClicked;
        }
        UpdateTabButtons(defaultTab);
    }

    /// <summary>
    /// A kind that isn't in the map yields the default entry, and so marks tab 0.
    /// </summary>
    public void SelectTab(ShopCategoryType type) => UpdateTabButtons(Array.Find(tabMap, t => t.CategoryType == type).TabIndex);

    public void UpdateTabButtons(int selected)
    {
        // The keys that turn pages go on from there.
        Row.SetOpen(selected);
        for (var i = 0; i < buttons.Length; i++) buttons[i].SetSelected(i == selected);
    }

    public void OnTabButtonClicked(int tab)
    {
        UpdateTabButtons(tab);
        _tabButtonClicked.Raise(GetFirstCategoryFromTabIndex(tab));
    }

    /// <summary>
    /// With Head and Torso both on tab 1, in that order, tab 1 gives Head.
    /// </summary>
    public ShopCategoryType GetFirstCategoryFromTabIndex(int tab) => Array.Find(tabMap, t => t.TabIndex == tab).CategoryType;
}
