namespace Brackenride.Engine;

/// <summary>What a picture quality means in numbers.</summary>
/// <param name="Switch">The name that the shaders' conditions test.</param>
/// <param name="Anisotropy">How sharp textures stay when seen aslant; 0 doesn't even blend between their smaller copies.</param>
/// <param name="LargestHeight">A higher window shows a smaller picture, stretched.</param>
readonly record struct QualitySettings(string Switch, int Samples, int ShadowSize, float Anisotropy, int LargestHeight)
{
    /// <param name="isSoftware">Anisotropic textures alone would cost seconds a frame without a graphics card.</param>
    public static QualitySettings Of(PictureQuality quality, bool isSoftware) => quality switch
    {
        PictureQuality.Low => new("LOW", Samples: 1, ShadowSize: 0, Anisotropy: 0, LargestHeight: 540),
        PictureQuality.Medium => new("MEDIUM", Samples: 2, ShadowSize: 1024, isSoftware ? 1 : 4, int.MaxValue),
        _ => new("HIGH", Samples: 4, ShadowSize: 2048, isSoftware ? 1 : 8, int.MaxValue),
    };
}
