namespace Brackenride;

/// <summary>Lets money burst out of a spot on the screen and fly to where the player keeps it.</summary>
public sealed class RewardClaimUI : Component
{
    public Transform? ParticlesTarget;

    /// <summary>The burst comes out of its middle.</summary>
    public RectTransform SpawnParent = null!;

    public int amountOfParticles = 18;

    /// <summary>How far they spread at most, in units of the canvas.</summary>
    public int randomSpawnOffset = 130;

    public bool runOnEnable = true;

    /// <summary>Each particle draws its own between the two: units and seconds.</summary>
    public (float Least, float Most) Speed = (150, 400), Acceleration = (1500, 2600), GracePeriod = (0.35f, 0.8f);

    public float ParticleSize = 46;

    /// <summary>Pictures through which each particle turns, in place of the money's own one.</summary>
    public Sprite[] SpriteSheet = [];

    readonly List<RewardParticle> _spawnedParticles = [];
    Currency _ownType = Currency.Coins;
    Action? _onFinished, _onParticleArrived;

    /// <summary>Without a target it stays the one that it was.</summary>
    public void SetParticleTargetAndType(Transform? target, Currency type)
    {
        _ownType = type;
        ParticlesTarget = target ?? ParticlesTarget;
    }

    public void SetCallBack(Action? onFinish, Action? onParticleArrived) => (_onFinished, _onParticleArrived) = (onFinish, onParticleArrived);

    public void SetSpawnParameters(int offset) => randomSpawnOffset = offset;

    public void StartReward()
    {
        if (ParticlesTarget is null) return;
        var target = SpawnParent.InverseTransformPoint(ParticlesTarget.Position);
        for (var i = 0; i < amountOfParticles; i++) _spawnedParticles.Add(NewParticle(new Vector2(target.X, target.Y)));
    }

    public void StopReward()
    {
        foreach (var particle in _spawnedParticles) particle.SceneObject.Destroy();
        _spawnedParticles.Clear();
        OnEffectFinished();
    }

    /// <summary>Tells whoever waits that all have arrived.</summary>
    public void OnEffectFinished() => _onFinished?.Invoke();

    protected override void OnEnable()
    {
        if (runOnEnable) StartReward();
    }

    protected override void OnUpdate()
    {
        if (_spawnedParticles.Count == 0) return;
        var isFlying = false;
        foreach (var particle in _spawnedParticles)
        {
            if (!particle.SceneObject.IsActive) continue;
            isFlying = true;
            particle.FlyParticleTowardsTarget();
        }
        if (!isFlying) StopReward();
    }

    RewardParticle NewParticle(Vector2 target)
    {
        var image = SpawnParent.Icon(_ownType switch { Currency.Coins => "coin", Currency.Tickets => "ticket", _ => "gem" });
        image.Rect().Pin(new Vector2(0.5f), new Vector2(ParticleSize));
        return image.SceneObject.AddComponent<RewardParticle>(p =>
        {
            p.startSpot = new Vector2(Chance.Range(-randomSpawnOffset, randomSpawnOffset), Chance.Range(-randomSpawnOffset, randomSpawnOffset));
            p.TargetPos = target;
            p.speed = Chance.Range(Speed.Least, Speed.Most);
            p.acceleration = Chance.Range(Acceleration.Least, Acceleration.Most);
            p.startGracePeriod = Chance.Range(GracePeriod.Least, GracePeriod.Most);
            (p.OwnImage, p.SpriteSheet) = (image, SpriteSheet.Length > 0 ? SpriteSheet : [image.Sprite!]);
            p.SetupSpriteSheet();
            p.SetOnArriveCallBack(_onParticleArrived);
        });
    }
}
