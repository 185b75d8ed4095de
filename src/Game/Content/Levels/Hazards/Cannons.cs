namespace Brackenride;

/// <summary>Old guns behind the track that salute each rider: their balls fly over his head.</summary>
public static class Cannons
{
    /// <summary>From the track's middle, and from its surface down to what the gun stands on.</summary>
    const float Aside = 3.6f, BelowTrack = 0.2f;

    /// <summary>Degrees above the horizon.</summary>
    const float Elevation = 34;

    static readonly Template _ball = new("Cannonball", static root =>
    {
        var ball = new SceneObject("Ball", root.Transform, active: false);
        ball.ShowPainted("Cannonball", CannonModel.BuildBall);
        ball.AddComponent<SphereCollider>(static c => (c.IsTrigger, c.Radius) = (true, CannonModel.BallRadius));
        // A collider that moves by itself needs a body of its own.
        ball.AddComponent<Rigidbody>(static b => (b.IsKinematic, b.UseGravity) = (true, false));
        var impact = new SceneObject("Impact", root.Transform, active: false);
        Smoke.Add(impact, Vector3.Zero, isBurst: true);
        var source = SoundController.Instance?.CreateAudioSource(impact, is3dSound: true);
        impact.AddComponent<BulletImpactAudio>(a => (a.audioSource, a.impactClips) = (source, [SoundLibrary.Get("impact")]));
        root.AddComponent<Bullet>(b => (b.BulletObject, b.ImpactObject) = (ball, impact));
    });

    /// <param name="ahead">Metres from here; less than 0 is behind.</param>
    /// <param name="beat">Seconds from shot to shot.</param>
    public static Course Cannon(this Course course, float ahead = 0, float beat = 2.4f)
    {
        course.Note<List<OtherGround>>().Add(new OtherGround(course.Here.Z + ahead - 2, course.Here.Z + ahead + 2, Nearest: 0, Aside + 2));
        return course.Put("Cannon", course.Here + new Vector3(-Aside, -BelowTrack, ahead), gun =>
        {
            gun.ShowPainted("Cannon", static () => CannonModel.Build(Elevation));
            var barrel = new SceneObject("Muzzle", gun.Transform);
            barrel.Transform.SetLocalPose(CannonModel.Muzzle(Elevation), Rotations.Euler(-Elevation, 90, 0));
            var flash = Smoke.Add(barrel, Vector3.Zero, isBurst: true);
            flash.PlaysOnEnable = false;
            gun.AddTrigger(new Vector3(12, 20, 30), 0);
            gun.AddComponent<Gun>(g =>
            {
                (g.BarrelTransform, g.BulletTemplate, g.MuzzleParticles, g.AudioClips) = (barrel.Transform, _ball, flash, [SoundLibrary.Get("gun")]);
                (g.BulletsPerSecond, g.SpeedMS, g.MaxSpreadAngle, g.WaitForTrigger) = (1 / beat, 26, 3, true);
            });
        });
    }
}
