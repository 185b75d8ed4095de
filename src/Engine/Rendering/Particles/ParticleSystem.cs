namespace Brackenride.Engine;

/// <summary>
/// Dust, sparks, smoke, snow, confetti: many small things that are born, fly and fade. On an element of a page they are drawn where the element is,
/// between its neighbours; they move in the page's plane, upwards in place of forwards, and go on while the game is paused.
/// </summary>
public sealed class ParticleSystem : Renderer
{
    // Dice of its own: effects must not change what the game's shared ones throw.
    readonly Random _dice = new(1);

    /// <summary>Units of a page that fall like a metre.</summary>
    const float PageMetre = 100;

    Particle[] _particles = [];
    Bounds _bounds;
    float _playedFor, _owed;
    bool? _isInWorldSpace;

    /// <summary>Particles born each second of game time.</summary>
    public float EmissionRate { get; set; } = 10;

    public int MaxParticles { get; set; } = 400;

    /// <summary>Whether it begins by itself whenever its object is switched on.</summary>
    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>Seconds for which it emits; with <see cref="Loops"/> it then begins anew.</summary>
    public float Duration { get; set; } = 5;

    public bool Loops { get; set; } = true;

    /// <summary>Particles born at once whenever it begins.</summary>
    public int Burst { get; set; }

    public ParticleShape Shape { get; set; }

    /// <summary>The radius of a ball or a cone's mouth, or the size of a box.</summary>
    public Vector3 ShapeSize { get; set; }

    /// <summary>Degrees by which a direction may differ from straight ahead.</summary>
    public float Spread { get; set; } = 25;

    /// <summary>What new particles keep of the movement of whatever throws them, in metres per second; for those that stay in the world.</summary>
    public Vector3 CarriedVelocity { get; set; }

    /// <summary>Each particle draws its own value between the two of each pair below.</summary>
    public (float From, float To) Lifetime { get; set; } = (1, 1);

    public (float From, float To) StartSpeed { get; set; } = (1, 1);

    public (float From, float To) StartSize { get; set; } = (0.2f, 0.2f);

    public (Vector4 From, Vector4 To) StartColor { get; set; } = (Vector4.One, Vector4.One);

    /// <summary>Degrees a second.</summary>
    public (float From, float To) Spin { get; set; }

    /// <summary>For mesh particles whose sides differ; multiplies the size.</summary>
    public Vector3 StartSizePerAxis { get; set; } = Vector3.One;

    /// <summary>How many times its first size a particle has at its end.</summary>
    public float EndSize { get; set; } = 1;

    /// <summary>The part of its first alpha that a particle has left at its end.</summary>
    public float EndAlpha { get; set; }

    /// <summary>The part of its life in which a particle appears.</summary>
    public float FadeIn { get; set; }

    /// <summary>1 falls like a stone, a negative value rises.</summary>
    public float Gravity { get; set; }

    /// <summary>The part of its speed that a particle loses each second.</summary>
    public float Drag { get; set; }

    /// <summary>Whether particles stay where they are when the object moves on. On a page they usually don't.</summary>
    public bool IsInWorldSpace
    {
        get => _isInWorldSpace ?? !IsOnPage;
        set => _isInWorldSpace = value;
    }

    /// <summary>Drawn for each particle; without one they are flat and face the camera.</summary>
    public Mesh? Mesh { get; set; }

    /// <summary>What each particle on a page looks like; without one they are dots.</summary>
    public Sprite? Sprite { get; set; }

    public bool IsPlaying { get; private set; }

    public int ParticleCount { get; private set; }

    public override Bounds WorldBounds => _bounds;

    internal static List<ParticleSystem> All { get; } = [];

    internal bool IsOnPage => Transform is RectTransform;

    internal ReadOnlySpan<Particle> Particles => _particles.AsSpan(0, ParticleCount);

    /// <summary>Begins anew: the burst comes at once.</summary>
    public void Play()
    {
        IsPlaying = true;
        _playedFor = 0;
        _owed = 0;
        Emit(Burst);
    }

    /// <summary>Emits no more; what is in the air flies on.</summary>
    public void Stop() => IsPlaying = false;

    public void Clear() => ParticleCount = 0;

    public void Emit(int count)
    {
        for (var end = Math.Min(MaxParticles, ParticleCount + count); ParticleCount < end;)
        {
            if (ParticleCount == _particles.Length) Array.Resize(ref _particles, Math.Clamp(_particles.Length * 2, 16, Math.Max(16, MaxParticles)));
            _particles[ParticleCount++] = NewParticle();
        }
        _bounds = FindBounds();
    }

    /// <summary>How large and how opaque a particle is now.</summary>
    internal (float Size, float Alpha) LookOf(in Particle particle)
    {
        var age = particle.Age / particle.Lifetime;
        var appearing = FadeIn > 0 ? Math.Min(1, age / FadeIn) : 1;
        return (particle.Size * (1 + (EndSize - 1) * age), particle.Color.W * appearing * (1 + (EndAlpha - 1) * age));
    }

    protected internal override void OnEnable()
    {
        if (!IsOnPage) All.Add(this);
        if (PlaysOnEnable) Play();
    }

    protected internal override void OnDisable()
    {
        All.Remove(this);
        IsPlaying = false;
        Clear();
    }

    protected internal override void OnLateUpdate()
    {
        var seconds = IsOnPage ? Time.RealDelta : Time.Delta;
        if (ParticleCount > 0) Fly(seconds);
        if (IsPlaying) EmitFor(seconds);
        _bounds = FindBounds();
    }

    void Fly(float seconds)
    {
        var metre = !IsOnPage ? 1 : IsInWorldSpace ? PageMetre * Transform.LossyScale.X : PageMetre;
        var fall = new Vector3(0, -9.81f * metre * Gravity * seconds, 0);
        var kept = MathF.Max(0, 1 - Drag * seconds);
        for (var i = ParticleCount - 1; i >= 0; i--)
        {
            ref var particle = ref _particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Lifetime)
            {
                particle = _particles[--ParticleCount];
                continue;
            }
            particle.Velocity = particle.Velocity * kept + fall;
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
        }
    }

    void EmitFor(float seconds)
    {
        _playedFor += seconds;
        if (_playedFor >= Duration)
        {
            if (!Loops)
            {
                IsPlaying = false;
                return;
            }
            _playedFor %= Math.Max(Duration, 1e-3f);
            Emit(Burst);
        }
        _owed += EmissionRate * seconds;
        var due = (int)_owed;
        _owed -= due;
        if (due > 0) Emit(due);
    }

    Particle NewParticle()
    {
        var offset = Vector3.Zero;
        var direction = Vector3.UnitZ;
        switch (Shape)
        {
            case ParticleShape.Sphere:
                direction = Direction();
                offset = direction * ShapeSize * _dice.NextSingle();
                break;
            case ParticleShape.Box:
                offset = new Vector3(_dice.NextSingle() - 0.5f, _dice.NextSingle() - 0.5f, _dice.NextSingle() - 0.5f) * ShapeSize;
                break;
            default:
                offset = (Direction() with { Z = 0 }) * ShapeSize;
                break;
        }
        if (IsOnPage && Shape != ParticleShape.Sphere)
            direction = Vector3.Transform(Vector3.UnitY, Rotations.Euler(0, 0, Between((-Spread, Spread))));
        else if (Shape != ParticleShape.Sphere)
            direction = Vector3.Transform(direction, Rotations.Euler(Between((-Spread, Spread)), Between((-Spread, Spread)), 0));

        // Particles that stay in the world keep the scale that the object has now; the others follow it.
        var scale = IsInWorldSpace ? MathF.Abs(Transform.LossyScale.X) : 1;
        var velocity = direction * Between(StartSpeed) * scale;
        return new Particle
        {
            Position = IsInWorldSpace ? Transform.TransformPoint(offset) : offset,
            Velocity = IsInWorldSpace ? Transform.TransformDirection(velocity) + CarriedVelocity : velocity,
            Color = Vector4.Lerp(StartColor.From, StartColor.To, _dice.NextSingle()),
            Lifetime = MathF.Max(Between(Lifetime), 1e-3f),
            Size = Between(StartSize) * scale,
            Angle = Mesh is null ? _dice.NextSingle() * 360 : 0,
            Spin = Between(Spin),
        };
    }

    Vector3 Direction()
    {
        var around = _dice.NextSingle() * MathF.Tau;
        if (IsOnPage) return new Vector3(MathF.Cos(around), MathF.Sin(around), 0);
        var height = _dice.NextSingle() * 2 - 1;
        var reach = MathF.Sqrt(1 - height * height);
        return new Vector3(MathF.Cos(around) * reach, height, MathF.Sin(around) * reach);
    }

    float Between((float From, float To) range) => range.From + (range.To - range.From) * _dice.NextSingle();

    Bounds FindBounds()
    {
        if (ParticleCount == 0) return new Bounds(Transform.Position, Transform.Position);
        Vector3 low = _particles[0].Position, high = low;
        var size = 0f;
        foreach (ref readonly var particle in Particles)
        {
            low = Vector3.Min(low, particle.Position);
            high = Vector3.Max(high, particle.Position);
            size = MathF.Max(size, particle.Size);
        }
        var margin = new Vector3(size * MathF.Max(1, EndSize));
        var bounds = new Bounds(low - margin, high + margin);
        return IsInWorldSpace ? bounds : bounds.Transformed(Transform.LocalToWorld);
    }
}
