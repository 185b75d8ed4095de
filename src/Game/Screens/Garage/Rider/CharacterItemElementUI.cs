namespace Brackenride;

/// <summary>One thing to wear in the list. Keys and pad look at it by going there, the pointer by a click; whoever chooses it again wants to have it.</summary>
public sealed class CharacterItemElementUI : OSVElement
{
    internal SingleItemPreviewUI Tile = null!;
    internal CustomizePlayerUI Page = null!;

    public override void SetContent(int index, object? data)
    {
        base.SetContent(index, data);
        if (data is SingleItemData item) Tile.SetItem(item, Page, highlightSelected: false);
    }

    public override void OnClick()
    {
        var isMeant = Tile.IsLookedAt;
        base.OnClick();
        LookAtItem();
        if (isMeant) Page.OnBuyOrEquipPressed();
    }

    public override void OnSelected(PointerEvent? by)
    {
        // A finger that pulls the list doesn't choose what it touches.
        if (by is not null) return;
        LookAtItem();
        if (InputManager.Instance is not { lastInputDevice.Kind: DeviceKind.Mouse }) Center();
    }

    /// <summary>After a click beside everything, keys go on from here.</summary>
    void LookAtItem()
    {
        Tile.SetItemOnClick();
        Page.Focus.First = ElementButton;
    }
}
