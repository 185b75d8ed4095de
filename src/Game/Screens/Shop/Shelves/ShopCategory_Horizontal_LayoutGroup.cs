namespace Brackenride;

/// <summary>Cards in one row, each as wide as its kind asks for.</summary>
public sealed class ShopCategory_Horizontal_LayoutGroup : ShopCategoryLayoutGroup
{
    public override void Refresh()
    {
        SetSize(0);
        UiLayout.Now(container);
        var x = CategorySpacing;
        foreach (var element in SceneObject.GetComponentsInChildren<ShopLayoutElement>(includeInactive: true))
        {
            var width = element.GetWidth();
            element.Set(x, width);
            x += width + settings.Spacing;
        }
        SetSize(x - settings.Spacing);
    }
}
