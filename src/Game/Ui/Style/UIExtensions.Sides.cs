namespace Brackenride;

// How far each side of an element lies within that of its anchors. One side moves without the others.
public static partial class UIExtensions
{
    public static float GetLeft(this RectTransform element) => element.OffsetMin.X;

    public static float GetRight(this RectTransform element) => -element.OffsetMax.X;

    public static float GetTop(this RectTransform element) => -element.OffsetMax.Y;

    public static float GetBottom(this RectTransform element) => element.OffsetMin.Y;

    public static void SetLeft(this RectTransform element, float left) => element.OffsetMin = element.OffsetMin with { X = left };

    public static void SetRight(this RectTransform element, float right) => element.OffsetMax = element.OffsetMax with { X = -right };

    public static void SetTop(this RectTransform element, float top) => element.OffsetMax = element.OffsetMax with { Y = -top };

    public static void SetBottom(this RectTransform element, float bottom) => element.OffsetMin = element.OffsetMin with { Y = bottom };
}
