/*
 * Something entering the trigger draws an explosion from the object pool, at once or, before the
 * run has begun, when OnGameStarted comes. hasExploded then turns later entries away until an
 * activated checkpoint clears it; allowMultipleExplosions lifts that bar, and ignoreCheckpoint
 * keeps it up.
 */
namespace Brackenride;

/// <summary>Shows an explosion somewhere when the bike, or something deadly, comes in. It hurts nobody.</summary>
public sealed class Explosion : Component
{
    public Transform? explosionPosition;
    public float scaleOfExplosion = 2;
    public bool hasExploded;
    /// <summary>
    /// Holds back the trigger alone: direct calls and an explosion already held for the start still
    /// go off.
    /// </summary>
    public bool DoNotLaunchOnTrigger;

    /// <summary>It waits for the start of the run.</summary>
    public bool delayedExplosion;

    public bool allowMultipleExplosions, ignoreCheckpoint, explodeOnlyOnDeadly;

    public void DoExplosionStuff()
    {
        hasExploded = true;
        doExplosion();
    }

    /// <summary>Shows it without counting it.</summary>
    public void doExplosion()
    {
        if (explosionPosition.Exists()) ObjectPool.Instance?.SetExplosion(explosionPosition.Position, scaleOfExplosion);
    }

    public void ForceResetExplosion() => hasExploded = false;

    protected override void OnStart()
    {
        if (!ignoreCheckpoint) LevelController.Instance.OnCheckpointActivated += ForceResetExplosion;
        LevelController.Instance.OnGameStarted += ExplodeIfHeld;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (DoNotLaunchOnTrigger || explosionPosition is null || (hasExploded && !allowMultipleExplosions)) return;
        // The tag replaces the layer test here, so a bike without that tag sets nothing off when
        // explodeOnlyOnDeadly is on.
        if (explodeOnlyOnDeadly ? other.SceneObject.Tag != "deadly" : other.SceneObject.Layer != Layers.Bike) return;
        if (LevelController.Instance.GameState == GameState.NotStarted) delayedExplosion = true;
        else DoExplosionStuff();
    }

    void ExplodeIfHeld()
    {
        if (!delayedExplosion) return;
        // Cleared so that another start of the run does not show it again.
        delayedExplosion = false;
        DoExplosionStuff();
    }
}
