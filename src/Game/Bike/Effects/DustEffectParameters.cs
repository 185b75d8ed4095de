namespace Brackenride;

/// <summary>The dust of one kind of country. Each puff has a colour between the two.</summary>
public readonly record struct DustEffectParameters(Theme Theme, bool IsDustEnabled, Vector4 DustColor1, Vector4 DustColor2, Material? DustMaterial);
