namespace Brackenride;

/// <summary>Where a box is opened: its light, camera and backdrop, in the colours of the rarity that the box came with.</summary>
public sealed class RewardBoxStage : Component
{
    const float DegreesPerSecond = 9;

    /// <summary>By <see cref="BoxRarity"/>.</summary>
    public (Vector4 Sky, Vector4 Rays, Vector4 Sparks)[] Colors = [];

    public Material Sky = null!, Pedestal = null!;

    /// <summary>They turn slowly behind the box.</summary>
    public MeshRenderer Rays = null!;

    /// <summary>Fly off the box with each tap that may make it a better one.</summary>
    public ParticleSystem Sparks = null!;

    public void Show(BoxRarity rarity)
    {
        var (sky, rays, sparks) = Colors[(int)rarity];
        (Sky.Color, Rays.Material!.Color, Sparks.StartColor) = (sky, rays, (sparks, sparks));
        Pedestal.Color = Vector4.Lerp(sky, Vector4.One, 0.35f);
        SceneObject.SetActive(true);
    }

    public void Hide() => SceneObject.SetActive(false);

    protected override void OnUpdate() => Rays.Transform.LocalRotation *= Rotations.Euler(0, 0, DegreesPerSecond * Time.Delta);
}
