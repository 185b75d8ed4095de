namespace Brackenride;

// The colours by which players tell an item's rarity, in the order of ItemRarity.
public sealed partial class ItemDataManager
{
    /// <summary>Behind the item.</summary>
    public static readonly Vector4[] RarityColors = [Colors.Rgba(0x4A566B), Colors.Rgba(0x2F6B4A),
        Colors.Rgba(0x225E9E), Colors.Rgba(0x5E3A9C), Colors.Rgba(0xA8650F)];

    /// <summary>Round it, and for the rarity's name.</summary>
    public static readonly Vector4[] RarityColorsFrame = [Colors.Rgba(0xA9B4C6), Colors.Rgba(0x6FD08C),
        Colors.Rgba(0x5DB4FF), Colors.Rgba(0xB98CFF), Colors.Rgba(0xFFC23A)];

    /// <summary>The light that rises from the foot of its tile.</summary>
    public static readonly Vector4[] RarityColorsGradient = [Colors.Rgba(0x7B88A0), Colors.Rgba(0x4FA873),
        Colors.Rgba(0x3D8EDB), Colors.Rgba(0x8D5FDB), Colors.Rgba(0xE89A1E)];
}
