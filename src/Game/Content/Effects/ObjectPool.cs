namespace Brackenride;

/// <summary>Shows short effects wherever the game asks for one, without making new objects during a ride.</summary>
public sealed class ObjectPool : Component
{
    const float SecondsOfFlash = 5;
    const float MostSecondsOfReward = 10;

    /// <summary>Effects that play whenever they are switched on.</summary>
    public Template Explosion = null!, PlankBreak = null!, SecretCollectibleCollected = null!, WaterSplashEffect = null!;

    /// <summary>Carries a <see cref="CurrencyRewardEffect"/>.</summary>
    public Template CurrencyRewardCoinPrefab = null!;

    /// <summary>Carries a <see cref="MeshFlashParticle"/>.</summary>
    public Template MeshFlasParticle = null!;

    EffectStock _explosions = null!;
    EffectStock _plankBreaks = null!;
    EffectStock _collectibles = null!;
    EffectStock _waterSplashes = null!;

    public static ObjectPool? Instance { get => field.IfExists(); private set; }

    public void SetExplosion(Vector3 position, float scale = 1)
    {
        _explosions.Show(position, scale * 2);
        SoundController.Instance?.PlayExplosionSound();
        VibrationManager.GetInstance().Vibrate();
    }

    public void SetPlankBreaks(Vector3 position, float scale = 1, bool playsound = true)
    {
        _plankBreaks.Show(position, scale);
        if (playsound) SoundController.Instance?.PlayBoxShatterSound();
    }

    public void SetCollectibleEffect(Vector3 position) => _collectibles.Show(position, 1);

    public void SetWaterSplash(Vector3 position, float scale = 1) => _waterSplashes.Show(position, scale);

    /// <summary>Shows money that the player has got, as coins. It pays nothing.</summary>
    /// <param name="parent">The page on which it is shown.</param>
    /// <param name="defaultCointTarget">Where the money flies to; the upper right corner when there is none.</param>
    public void ShowCurrencyReward(Transform parent, Currency currency, int amount, string titleText,
        Action? onFinishedCallback = null, Transform? defaultCointTarget = null)
    {
        var effect = CurrencyRewardCoinPrefab.Instantiate(parent);
        var shown = currency == Currency.Gems ? amount * LocalDataManager.CoinsPerGem : amount;
        effect.GetComponent<CurrencyRewardEffect>()!.SetParticleTargetAndType(currency, shown, onFinishedCallback, titleText, defaultCointTarget);
        Tweens.Delay(MostSecondsOfReward, effect.Destroy);
    }

    public void ShowMeshFlashParticle(Transform parent, Mesh mesh)
    {
        if (mesh.SubMeshCount >= 2) return;
        var flash = MeshFlasParticle.Instantiate();
        flash.GetComponent<MeshFlashParticle>()!.SetMeshAndFlash(mesh, parent);
        Tweens.Delay(SecondsOfFlash, flash.Destroy);
    }

    /// <summary>Lets the parts of a bike light up one after the other, its body and its tyres side by side.</summary>
    public void ShowFlashMeshEffectForBike(IReadOnlyList<MeshRenderer> bodyMeshes, IReadOnlyList<MeshRenderer> tireMeshes)
    {
        StartRoutine(Flash(bodyMeshes));
        StartRoutine(Flash(tireMeshes));
    }

    protected override void OnCreate()
    {
        if (Instance is not null) return;
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);

        _explosions = new EffectStock(Transform, "Explosions", Explosion);
        _plankBreaks = new EffectStock(Transform, "PlankBreaks", PlankBreak);
        _collectibles = new EffectStock(Transform, "CollectiblesCollected", SecretCollectibleCollected);
        _waterSplashes = new EffectStock(Transform, "WaterSplashEffect", WaterSplashEffect, most: 20);
    }

    IEnumerator<Wait?> Flash(IReadOnlyList<MeshRenderer> parts)
    {
        foreach (var part in parts)
        {
            // The player may have turned to another bike meanwhile.
            if (part.IfExists()?.Mesh is not { SubMeshCount: < 2 } mesh) continue;
            ShowMeshFlashParticle(part.Transform, mesh);
            yield return null;
        }
    }
}
