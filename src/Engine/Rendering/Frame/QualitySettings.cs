namespace Brackenride.Engine;

/// <summary>What a picture quality means in numbers.</summary>
/// <param name="Switch">The name that the shaders' conditions test.</param>
/// <param name="Anisotropy">How sharp textures stay when seen aslant; 0 doesn't even blend between their smaller copies.</param>
/// <param name="IsStretched">A high window shows a smaller picture.</param>
readonly record struct QualitySettings(string Switch, int Samples, int ShadowSize, float Anisotropy, bool IsStretched)
{
    /// <param name="isSoftware">Smooth edges and anisotropic textures would cost seconds a frame without a graphics card.</param>
    public static QualitySettings Of(PictureQuality quality, bool isSoftware) => quality switch
    {
        PictureQuality.Low => new("LOW", Samples: isSoftware ? 1 : 4, ShadowSize: 0, Anisotropy: 0, IsStretched: true),
        PictureQuality.Medium => new("MEDIUM", Samples: 2, ShadowSize: 1024, isSoftware ? 1 : 4, IsStretched: false),
        _ => new("HIGH", Samples: 4, ShadowSize: 2048, isSoftware ? 1 : 8, IsStretched: false),
    };
}
