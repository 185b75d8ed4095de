namespace Brackenride;

/// <summary>The light around a box that is being opened, in the colours of the rarity that it came with.</summary>
public sealed class RewardBoxStage : Component
{
    const float DegreesPerSecond = 9;

    /// <summary>By <see cref="BoxRarity"/>.</summary>
    public (Vector4 Rays, Vector4 Sparks)[] Colors = [];

    /// <summary>They turn slowly behind the box.</summary>
    public MeshRenderer Rays = null!;

    /// <summary>Fly off the box with each tap that may make it a better one.</summary>
    public ParticleSystem Sparks = null!;

    public void Show(BoxRarity rarity)
    {
        var (rays, sparks) = Colors[(int)rarity];
        (Rays.Material!.Color, Sparks.StartColor) = (rays, (sparks, sparks));
        SceneObject.SetActive(true);
    }

    public void Hide() => SceneObject.SetActive(false);

    protected override void OnUpdate() => Rays.Transform.LocalRotation *= Rotations.Euler(0, 0, DegreesPerSecond * Time.Delta);
}
