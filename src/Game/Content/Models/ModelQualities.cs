namespace Brackenride;

/// <summary>How finely this machine can show what is modelled.</summary>
static class ModelQualities
{
    /// <summary>As asked for where it can be seen. Simple pictures, and rides that nobody watches, do with less.</summary>
    public static ModelQuality WithinReach(this ModelQuality asked) =>
        Host.Current is WindowHost { Quality: not PictureQuality.Low } ? asked : ModelQuality.Light;

    /// <summary>The side of a painted texture: simple pictures show half as many pixels of it.</summary>
    public static int TextureSize(int full) => ModelQuality.Full.WithinReach() == ModelQuality.Full ? full : full / 2;
}
