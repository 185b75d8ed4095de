namespace Brackenride;

/// <summary>What a wheel is made of. All wheels are of one size, outside.</summary>
/// <param name="Width">Of the tyre, in metres of the drawing.</param>
/// <param name="Wall">From the rim to the tread.</param>
readonly record struct WheelSpec(TyreKind Tyre, RimKind Rim, float Width, float Wall)
{
    /// <summary>Knobs on wire spokes.</summary>
    public static WheelSpec Knobbly(float width) => new(TyreKind.Knobbly, RimKind.Wire, width, width * 0.92f);
}
