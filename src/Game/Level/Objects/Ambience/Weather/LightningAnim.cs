namespace Brackenride;

/// <summary>Makes a strip with a jagged picture flicker like a spark between two poles.</summary>
public sealed class LightningAnim : Component
{
    /// <summary>In each frame: how far the picture moves on, and how much wider the strip becomes until it begins anew.</summary>
    public float speedY = 0.1f, scaleChange = 0.05f;

    public float scaleChangeLimit = 2.5f;

    Material? _material;
    float _firstScale = 1;

    protected override void OnStart()
    {
        _material = GetComponent<MeshRenderer>()?.OwnMaterial;
        _firstScale = Transform.LocalScale.X;
    }

    protected override void OnUpdate()
    {
        if (_material?.HasProperty("_MainTex") != true) return;
        _material.Offset -= new Vector2(0, speedY);
        var scale = Transform.LocalScale;
        Transform.LocalScale = scale with { X = scale.X + scaleChange > scaleChangeLimit ? _firstScale : scale.X + scaleChange };
    }
}
