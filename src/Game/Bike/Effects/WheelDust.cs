namespace Brackenride;

/// <summary>What one wheel throws up: dust that drifts away and clods that fall back.</summary>
public sealed class WheelDust : Component
{
    const float ClodsPerPuff = 0.8f;

    /// <summary>The shares of the bike's speed that they start with.</summary>
    const float DustSpeed = 0.6f, ClodSpeed = 0.45f;

    const float ShareOfDescent = 0.5f;

    /// <summary>Metres per second away from the camera, so that nothing hides the rider.</summary>
    const float Wind = 1.2f;

    /// <summary>Earth in a lump is darker than its dust, which the sun shines through.</summary>
    const float ClodShade = 0.55f;

    public ParticleSystem Dust = null!;
    public ParticleSystem Clods = null!;

    /// <summary>Puffs each second.</summary>
    public float Rate
    {
        set => (Dust.EmissionRate, Clods.EmissionRate) = (value, value * ClodsPerPuff);
    }

    /// <summary>Puts it where the wheel rolls. What flies takes some of the bike's speed along, but must not sink into a descent that ends.</summary>
    public void Follow(Wheel wheel, Vector3 velocity)
    {
        Transform.Position = wheel.GroundPoint;
        var along = Vectors.ProjectOnPlane(velocity, wheel.GroundNormal);
        if (along.Y < 0) along.Y *= ShareOfDescent;
        (Dust.CarriedVelocity, Clods.CarriedVelocity) = (along * DustSpeed - Transform.Right * Wind, along * ClodSpeed);
    }

    public void TakeLook(in DustEffectParameters look)
    {
        Dust.Material = look.DustMaterial;
        Dust.StartColor = (look.DustColor1, look.DustColor2);
        Clods.StartColor = (Shaded(look.DustColor1), Shaded(look.DustColor2));
    }

    static Vector4 Shaded(Vector4 color) => new(color.AsVector3() * ClodShade, 1);
}
