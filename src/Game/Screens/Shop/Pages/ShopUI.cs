/*
 * Switches between the shop's pages, of which one at most is current. Init gathers them once, and
 * their order in the hierarchy is the index that the tabs use. Each way in calls OnOpen first, so
 * that the pages are known, and then OpenPage, which closes the old page before it opens the new
 * one. Closing the shop forgets the current page.
 */
namespace Brackenride;

/// <summary>All that there is for one part of the body, page by page. The shop's front leads here.</summary>
public sealed class ShopUI : Component
{
    internal ShopTabButtonsController pageTabs = null!;
    internal int defaultTab;

    bool isInitialized;
    ShopPageUI[] pages = [];
    ShopPageUI? currentPage;

    public static ShopUI? Instance { get => field.IfExists(); private set; }

    public void Init()
    {
        if (isInitialized) return;
        isInitialized = true;
        // Pages are switched off while they aren't shown, so inactive ones have to be counted in.
        pages = [.. SceneObject.GetComponentsInChildren<ShopPageUI>(includeInactive: true)];
        pageTabs.Init(defaultTab);
        pageTabs.TabButtonClicked += type => OnTabButtonClicked(Array.Find(pageTabs.tabMap, t => t.CategoryType == type).TabIndex);
    }

    public void OnOpen()
    {
        Init();
        SceneObject.SetActive(true);
    }

    public void OnClose()
    {
        currentPage?.OnClose();
        currentPage = null;
        SceneObject.SetActive(false);
    }

    public void OpenTo_Currency_Coins() => OpenToCurrency(tab: 1);

    public void OpenTo_Currency_Gems() => OpenToCurrency(tab: 0);

    public void OpenTo_EquipmentSlot(ItemEquipmentSlot slot)
    {
        OnOpen();
        // Where no page has this slot the index is -1, and OpenPage leaves things as they are.
        OpenPage(Array.FindIndex(pages, p => p is ShopPageItemsUI items && items.itemSlot == slot));
    }

    /// <summary>A page that is being filled isn't left.</summary>
    public bool CanChangeTab() => !Array.Exists(pages, static p => p.Initializing);

    public void RefreshItemSlotView()
    {
        // Pages that don't override RefreshView do nothing here.
        foreach (var page in pages) page.RefreshView();
    }

    public void OnTabButtonClicked(int page)
    {
        // While any page is being filled the change is refused, and the tabs are set back to the
        // page that is still open.
        if (CanChangeTab()) OpenPage(page);
        else pageTabs.UpdateTabButtons(Array.IndexOf(pages, currentPage));
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }

    /// <summary>With one balance for all money there is no such page, and the shop shows how to earn some.</summary>
    void OpenToCurrency(int tab)
    {
        OnOpen();
        if (Array.FindIndex(pages, static p => p is ShopPageCurrencyUI) is >= 0 and var page)
        {
            // The page has to be open first, as OpenTab goes to whichever page is current.
            OpenPage(page);
            currentPage?.OpenTab(tab);
        }
        else ShopController.Instance?.OpenToCategory(ShopCategoryType.Coins);
    }

    void OpenPage(int index)
    {
        if (index < 0 || index >= pages.Length) return;
        pageTabs.UpdateTabButtons(index);
        // Choosing the current page again closes and reopens it.
        currentPage?.OnClose();
        currentPage = pages[index];
        currentPage.OnOpen();
    }
}
