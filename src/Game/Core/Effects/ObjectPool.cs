namespace Brackenride;

/// <summary>Shows short effects wherever the game asks for one, without making new objects during a ride.</summary>
public sealed class ObjectPool : Component
{
    const float SecondsOfFlash = 5;
    const float MostSecondsOfReward = 10;

    EffectStock _explosions = null!;
    EffectStock _plankBreaks = null!;
    EffectStock _collectibles = null!;
    EffectStock _waterSplashes = null!;
    Template _meshFlash = null!;

    public static ObjectPool? Instance { get => field.Alive(); private set; }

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
    public void ShowCurrencyReward(RectTransform parent, Currency currency, int amount, string titleText, Action? onFinishedCallback = null, Transform? defaultCointTarget = null)
    {
        var effect = CurrencyRewardCard.Build(parent);
        var shown = currency == Currency.Gems ? amount * LocalDataManager.CoinsPerGem : amount;
        effect.SetParticleTargetAndType(currency, shown, onFinishedCallback, titleText, defaultCointTarget);
        StartRoutine(DestroyLater(effect.SceneObject, MostSecondsOfReward));
    }

    public void ShowMeshFlashParticle(Transform parent, Mesh mesh)
    {
        if (mesh.SubMeshCount >= 2) return;
        var flash = _meshFlash.Instantiate(parent);
        flash.GetComponent<MeshFlashParticle>()!.SetMeshAndFlash(mesh, parent);
        StartRoutine(DestroyLater(flash, SecondsOfFlash));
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

        var templates = new EffectTemplates();
        _explosions = new EffectStock(Transform, "Explosions", templates.Explosion);
        _plankBreaks = new EffectStock(Transform, "PlankBreaks", templates.PlankBreak);
        _collectibles = new EffectStock(Transform, "CollectiblesCollected", templates.SecretCollectibleCollected);
        _waterSplashes = new EffectStock(Transform, "WaterSplashEffect", templates.WaterSplash, most: 20);
        _meshFlash = templates.MeshFlash;
    }

    static IEnumerator<Wait?> DestroyLater(SceneObject target, float seconds)
    {
        yield return Wait.Seconds(seconds);
        target.Destroy();
    }

    IEnumerator<Wait?> Flash(IReadOnlyList<MeshRenderer> parts)
    {
        foreach (var part in parts)
        {
            if (part.Mesh is not { SubMeshCount: < 2 } mesh) continue;
            ShowMeshFlashParticle(part.Transform, mesh);
            yield return null;
        }
    }
}
