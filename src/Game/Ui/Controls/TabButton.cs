namespace Brackenride;

/// <summary>A way to another page or part of a page, which shows when it is the one that is open. <see cref="Tabs"/> makes them.</summary>
public sealed class TabButton : GenericButton
{
    const float ClosedOpacity = 0.66f;

    /// <summary>Is there while it is open.</summary>
    internal SceneObject OpenFace = null!;

    internal SceneObject News = null!;
    internal Image? Icon;

    public bool IsOpen
    {
        get;
        set
        {
            field = value;
            OpenFace.SetActive(value);
            var color = Palette.Cream with { W = value ? 1 : ClosedOpacity };
            Icon?.Color = color;
            (text!.Color, text.Weight) = (color, value ? FontWeight.Bold : FontWeight.SemiBold);
        }
    }

    /// <summary>Something new waits there.</summary>
    public bool HasNews
    {
        get => News.IsSwitchedOn;
        set => News.SetActive(value);
    }
}
