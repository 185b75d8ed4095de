namespace Brackenride;

/// <summary>The lamps along a level, and the bike's own. A picture can only have a few: those shine that are nearest to where the camera looks.</summary>
sealed class LampGlow : Component
{
    /// <summary>Metres ahead of the camera.</summary>
    const float LooksAhead = 13;

    /// <summary>Metres over which a lamp goes out when others are nearer.</summary>
    const float Fade = 7;

    /// <summary>Metres from which the rider is seen usually, and the light on him then.</summary>
    const float Onlooking = 8, OnRider = 5.5f;

    static readonly Vector3 _headlight = new(0, 0.38f, 0.5f);

    readonly Lamp[] _shining = new Lamp[Lamp.Most];
    /// <summary>One more than may shine: those fade that are hardly nearer than it.</summary>
    readonly (float Away, int Lamp)[] _nearest = new (float, int)[Lamp.Most - 1];

    /// <summary>Those of the level, wherever they are.</summary>
    public Lamp[] Lamps { get; set; } = [];

    /// <summary>What one sees of the headlight in the air.</summary>
    public Transform? Beam { get; set; }

    protected override void OnLateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        Choose(camera.Transform.Position + camera.Transform.Forward * LooksAhead);
        var limit = _nearest[^1].Away;
        for (var i = 0; i < _shining.Length - 2; i++)
        {
            var (away, number) = _nearest[i];
            _shining[i] = away == float.MaxValue ? default : Lamps[number] with { Strength = Lamps[number].Strength * ((limit - away) / Fade).Clamp01() };
        }
        (_shining[^1], _shining[^2]) = LampsOfBike();
        Atmosphere.Current.Lamps = _shining;
    }

    /// <summary>The headlight, and a soft light from the camera's side: one must see how the rider leans, and find him when he is small.</summary>
    (Lamp Headlight, Lamp Onlooker) LampsOfBike()
    {
        var bike = LevelController.Instance.PlayerBike;
        Beam?.SceneObject.SetActive(bike is not null);
        if (bike is null) return default;
        var toCamera = Camera.Main!.Transform.Position - bike.Position;
        var place = bike.Transform.TransformPoint(_headlight);
        Beam?.SetPose(place, bike.Transform.Rotation);
        return (new Lamp(place + bike.Forward * 0.5f, Colors.Rgb(0xFFF0CC), 36, 32) { Aim = bike.Forward - bike.Up * 0.11f },
            new Lamp(bike.Position + (toCamera.Normalised() + Vector3.UnitY * 0.7f) * 2.6f, Colors.Rgb(0xFFE2C4),
                OnRider * MathF.Pow(MathF.Max(1, toCamera.Length() / Onlooking), 1.5f), 7));
    }

    void Choose(Vector3 seen)
    {
        Array.Fill(_nearest, (float.MaxValue, 0));
        for (var i = 0; i < Lamps.Length; i++)
        {
            var away = Vector3.Distance(Lamps[i].Place, seen);
            if (away >= _nearest[^1].Away) continue;
            var at = _nearest.Length - 1;
            for (; at > 0 && _nearest[at - 1].Away > away; at--) _nearest[at] = _nearest[at - 1];
            _nearest[at] = (away, i);
        }
    }
}
