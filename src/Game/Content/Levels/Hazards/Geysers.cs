namespace Brackenride;

/// <summary>A vent in the track: who rides over it sees a little steam, who waits on it is shot up into the air.</summary>
public static class Geysers
{
    const float Radius = 1.3f;

    /// <param name="height">Metres that it lifts a bike: money boxes that high are found by those who stop and wonder.</param>
    public static Course Geyser(this Course course, float height = 9, float ahead = 0) => course.Put("Geyser", course.Here + new Vector3(0, 0, ahead), vent =>
    {
        vent.ShowPainted("Vent", static () => VentModel.Build(Radius * 0.6f));
        AddSteam(vent, static p => (p.EmissionRate, p.StartSpeed, p.Lifetime) = (7, (0.5f, 1.4f), (0.7f, 1.3f)));
        var jet = new SceneObject("Jet", vent.Transform, active: false);
        AddSteam(jet, p => (p.EmissionRate, p.MaxParticles, p.StartSpeed, p.Lifetime, p.StartSize) =
            (90, 300, (0.8f * height, 1.5f * height), (0.5f, 1.4f), (0.35f, 0.8f)));
        jet.AddComponent<SoundOnEnable>(static s => s.Clip = SoundLibrary.Get("geyser"));
        vent.AddComponent<SphereCollider>(static c => (c.IsTrigger, c.Radius) = (true, Radius));
        vent.AddComponent<Skylift>(l => (l.VelocityToBeAdded, l.CoolDownTime, l.ActivateThese) = (MathF.Sqrt(2 * 9.81f * height), 2, [jet]));
    });

    static void AddSteam(SceneObject holder, Action<ParticleSystem> setUp)
    {
        var steam = Smoke.Add(holder, Vector3.Zero, isBurst: false);
        steam.Transform.LocalRotation = Rotations.Euler(-90, 0, 0);
        steam.ShapeSize = new Vector3(Radius * 0.4f);
        setUp(steam);
    }
}
