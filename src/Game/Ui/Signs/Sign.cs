namespace Brackenride;

/// <summary>
/// A word or number on a ground of its own, which is always as wide as it needs. <see cref="Badges"/> and <see cref="NumberPlate"/> make them.
/// </summary>
public sealed class Sign : Component
{
    internal Text Label = null!;

    /// <summary>Units beside the letters, both sides taken together, and the least of the whole.</summary>
    internal float Padding, LeastWidth;

    /// <summary>Where there is no more room, the letters get smaller.</summary>
    internal float MostWidth = float.PositiveInfinity;

    public string Value
    {
        get => Label.Value;
        set
        {
            Label.Value = value;
            Fit();
        }
    }

    protected override void OnCreate() => Fit();

    void Fit()
    {
        var width = Math.Clamp(MathF.Ceiling(Label.PreferredWidth) + Padding, LeastWidth, MostWidth);
        this.Rect().SizeDelta = this.Rect().SizeDelta with { X = width };
        this.Sized(width);
    }
}
