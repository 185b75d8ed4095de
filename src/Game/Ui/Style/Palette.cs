namespace Brackenride;

/// <summary>The colours of the interface.</summary>
public static class Palette
{
    public static readonly Vector4 Cream = Colors.Rgba(0xFFF6E6);
    public static readonly Vector4 Coral = Colors.Rgba(0xFF6A3D);
    public static readonly Vector4 Teal = Colors.Rgba(0x35C2B8);
    public static readonly Vector4 Gold = Colors.Rgba(0xFFC23A);
    public static readonly Vector4 NavyTop = Colors.Rgba(0x14203A, 0.84f);
    public static readonly Vector4 NavyBottom = Colors.Rgba(0x0E1730, 0.9f);
    public static readonly Vector4 Well = Colors.Rgba(0x0A1122, 0.85f);
    public static readonly Vector4 Edge = new(1, 1, 1, 0.17f);

    /// <summary>A price that the player can't pay, on a button that is locked.</summary>
    public static readonly Vector4 TooDear = Colors.Rgba(0xFF8B76);

    /// <summary>Of races: gold are those that were won.</summary>
    public static readonly Vector4 Lost = TooDear;

    /// <summary>Over pictures of what he can't have yet.</summary>
    public static readonly Vector4 OutOfReach = new(0.36f, 0.42f, 0.55f, 1);

    /// <summary>Cream for what is said second.</summary>
    public static readonly Vector4 Quiet = Cream with { W = 0.7f };
}
