namespace Brackenride.Engine;

/// <summary>Dust, sparks, smoke, snow, confetti: many small things that are born, fly and fade.</summary>
public sealed class ParticleSystem : Renderer
{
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

    /// <summary>Whether particles stay where they are when the object moves on.</summary>
    public bool IsInWorldSpace { get; set; } = true;

    /// <summary>Drawn for each particle; without one they are flat and face the camera.</summary>
    public Mesh? Mesh { get; set; }

    public bool IsPlaying { get; private set; }

    public int ParticleCount { get; private set; }

    public override Bounds WorldBounds => new(Transform.Position, Transform.Position);

    public void Play() => IsPlaying = true;

    /// <summary>Emits no more; what is in the air flies on.</summary>
    public void Stop() => IsPlaying = false;

    public void Clear() => ParticleCount = 0;

    public void Emit(int count) => ParticleCount = Math.Min(MaxParticles, ParticleCount + count);
}
