namespace Brackenride;

/// <summary>Beside the shelves the player's own rider stands in the garage: the camera shows as much of him as there is to try on.</summary>
public sealed class ShopCharacterPreviewController : Component
{
    /// <summary>The room that he has.</summary>
    internal RectTransform characterWorldImagePlaceholder = null!;

    public void Init() => Hide();

    public void OnCategoryChanged(ShopCategoryType type)
    {
        if (Helpers.IsEquipmentSlot(type)) Show(type);
        else Hide();
    }

    public void Show(ShopCategoryType type) => Look(type switch
    {
        ShopCategoryType.Head => MainMenuCameraState.HeadShop,
        ShopCategoryType.Torso => MainMenuCameraState.TorsoShop,
        _ => MainMenuCameraState.LegsShop,
    });

    public void Hide() => Look(MainMenuCameraState.Shop);

    public float GetWidth() => characterWorldImagePlaceholder.Size.X;

    static void Look(MainMenuCameraState view)
    {
        if (ShopController.Instance is { IsOpen: true }) MainMenuUI.Instance?.SetCameraStateTo(view);
    }
}
