namespace Brackenride;

/// <summary>Stands until something heavy hits it, then comes apart with splinters and noise. Its debris is cleared away after a while.</summary>
public abstract class BreakableObject : FreeingObject
{
    static readonly string[] _heavyTags = ["Train", "spikes", "circlesaw"], _vehicleTags = ["car", "chasecar"];

    public bool hascollided;

    /// <summary>The debris is hidden instead of destroyed, and there again after a respawn.</summary>
    public bool donotremoveself;

    /// <summary>These vanish when it breaks; only the second ones come back with a respawn.</summary>
    public SceneObject?[] objectsToDestroy = [], objectsToDisable = [];

    /// <summary>Which way the parts fly, along the world's x axis; with neither, each part draws its side.</summary>
    public bool forceRight, forceLeft;

    public bool addBoxcollider = true;
    public bool showExplosion;
    public float explosionScale = 1;
    public Transform? explosionTransform;

    /// <summary>Seconds from the break until the debris is cleared away.</summary>
    public float timeToDestroy = 5;

    public float timeSinceCollision;
    public bool hasdestroyedall;

    /// <summary>A bridge's rail only remembers that it was hit.</summary>
    public bool amIbridgerail;

    public bool showParticlesWhenHit, forcePlayPlankBreakSound;

    /// <summary>How its break sounds. Where many parts break one after the other, they must differ.</summary>
    public float breakPitch = 1, breakVolume = 1;

    /// <summary>What hits it is stopped by it, even as it breaks.</summary>
    public bool dontForceTrigger;

    public bool showRockExplosionOnDestroyables, showRockExplosionOnDisables;
    public bool useCollisionBreak, justExplodeWhenTrain;
    public bool AddConstantForce;
    public Vector3 ConstantForce;
    public bool isMetalFence;

    /// <summary>The debris meets nothing on its way down: many parts at once would cost more than the whole ride.</summary>
    public bool FallsThrough;

    /// <summary>The parts stay where they are; all else happens.</summary>
    public bool DoNotSetFreeObjectRigidbodysettings;

    SceneObject? newParent;

    public void DoTheCollisionStuff()
    {
        hascollided = Enabled = true;
        if (amIbridgerail) return;

        if (!dontForceTrigger && GetComponent<BoxCollider>() is { } box) box.IsTrigger = true;
        timeSinceCollision = 0;
        if (!DoNotSetFreeObjectRigidbodysettings) FreeParts();
        if (showExplosion && explosionTransform.Exists()) ObjectPool.Instance?.SetExplosion(explosionTransform.Position, explosionScale);
        Hide(objectsToDestroy, showRockExplosionOnDestroyables);
        if (showParticlesWhenHit && objectsToDisable.Length > 0) SoundController.Instance?.PlayBoxShatterSound();
        Hide(objectsToDisable, showRockExplosionOnDisables);
    }

    /// <summary>For colliders elsewhere that pass on what enters them.</summary>
    public void ForwardedTriggerEnter(Collider other) => OnTriggerEnter(other);

    public void ForceResetFreeObject()
    {
        hascollided = Enabled = false;
        foreach (var part in objectsToDisable) part.IfExists()?.SetActive(true);
        PutPartsBack(part =>
        {
            if (FallsThrough) SetSolid(part, true);
            if (AddConstantForce) part.GetComponent<ConstantForce>()?.DestroyNow();
            if (addBoxcollider) part.GetComponent<BoxCollider>()?.DestroyNow();
            if (DoNotCrashWithCar) Helpers.SetLayerAllChildren(part.Transform, Layers.Default);
        });
    }

    protected override void OnStart()
    {
        newParent = GetComponentInParent<LevelMetaData>()?.SceneObject;
        base.OnStart();
        // It hears all the same what hits it, and costs nothing until then.
        Enabled = hascollided;
    }

    protected override void PutBack() => ForceResetFreeObject();

    protected override void OnTriggerEnter(Collider other)
    {
        if (hascollided || objectsToFree.Length + objectsToDestroy.Length + objectsToDisable.Length == 0) return;
        var tag = other.SceneObject.Tag;
        if (_heavyTags.Contains(tag) || (!justExplodeWhenTrain && _vehicleTags.Contains(tag))) DoTheCollisionStuff();
    }

    protected override void OnUpdate()
    {
        if (!hascollided) return;
        timeSinceCollision += Time.Delta;
        if (timeSinceCollision > timeToDestroy && !hasdestroyedall) ClearAway();
    }

    void FreeParts()
    {
        var isFirst = true;
        foreach (var entry in objectsToFree)
        {
            if (entry.IfExists() is not { } part) continue;
            if (part.GetComponent<MeshCollider>() is { } mesh) mesh.IsConvex = true;
            if (addBoxcollider) AddBox(part);
            var body = MakeBody(part);
            if (FallsThrough) SetSolid(part, false);
            if (AddConstantForce) (part.GetComponent<ConstantForce>() ?? part.AddComponent<ConstantForce>()).Force = ConstantForce;
            if (newParent.Exists()) part.Transform.SetParent(newParent.Transform);
            if (useForce) Push(body, NewForceDirectionMethod.ShouldUseNewForceDirectionMethod ? NewForceDirectionMethod.Draw() : DrawSide());
            if (showParticlesWhenHit) ShowSplinters(part, 1);
            if (isFirst && (showParticlesWhenHit || forcePlayPlankBreakSound)) SoundController.Instance?.PlayBoxShatterSound(breakPitch, breakVolume);
            isFirst = false;
        }
    }

    static void SetSolid(SceneObject part, bool isSolid)
    {
        foreach (var collider in part.GetComponentsInChildren<Collider>()) collider.Enabled = isSolid;
    }

    static void AddBox(SceneObject part) => part.AddComponent<BoxCollider>(c =>
    {
        if (part.GetComponent<MeshRenderer>()?.Mesh is { } mesh) c.FitTo(mesh);
    });

    Vector3 DrawSide() => forceRight || (!forceLeft && Chance.Range(0, 10) % 2 == 1) ? Vector3.UnitX : -Vector3.UnitX;

    void Hide(SceneObject?[] parts, bool withExplosion)
    {
        foreach (var entry in parts)
        {
            if (entry.IfExists() is not { } part) continue;
            if (withExplosion) ObjectPool.Instance?.SetExplosion(part.Transform.Position, 1);
            if (showParticlesWhenHit) ShowSplinters(part, 1);
            part.SetActive(false);
        }
    }

    void ClearAway()
    {
        hasdestroyedall = true;
        foreach (var entry in objectsToFree)
        {
            if (entry.IfExists() is not { } part) continue;
            if (!isMetalFence) ShowSplinters(part, explosionScale);
            if (donotremoveself) part.SetActive(false);
            else part.Destroy();
        }
        if (!donotremoveself) SceneObject.Destroy();
    }

    static void ShowSplinters(SceneObject part, float scale) => ObjectPool.Instance?.SetPlankBreaks(part.Transform.Position, scale, false);
}
