namespace Brackenride;

/// <summary>Something hidden beside the way. Whoever rides through it finds it once and for all; races leave it out.</summary>
public sealed class SecretCollectible : Component, ICollectible
{
    internal const int UsualReward = 300;

    /// <summary>Its place among those of the level, counted from 0.</summary>
    public int Index;

    public Animator? CollectibleAnimator;
    public int coinReward = UsualReward;

    bool _isCollected;

    public Vector3 Position => Transform.Position;

    /// <summary>Body, wheels and the wheels' feelers may all touch it in one step: it counts once.</summary>
    public void CollectCollectible()
    {
        if (_isCollected) return;
        _isCollected = true;
        CollectibleAnimator?.SetTrigger("Collect");
        var run = LevelController.Instance;
        if (!run.DEBUG_TESTAUSTILA) SecretCollectibleManager.Instance?.OnSecretCollectibleCollected(run.LevelID, Index, coinReward);
        ObjectPool.Instance?.SetCollectibleEffect(Position);
        SoundController.Instance?.PlaySecretCollectibleCollectedSound();
        TrackingControl.instance?.SendMoneyBoxEventCollect();
        InGameUIController.Instance?.GetUI<InGameUI_On>()?.AnimateNewCollectedCollectible(Position, coinReward);
    }

    /// <summary>For tools that number the hidden things of a level anew.</summary>
    public void SetIndex(int index)
    {
        Log.Info($"setting index to: {index}");
        Index = index;
    }

    protected override void OnStart()
    {
        var run = LevelController.Instance;
        if (run.DEBUG_TESTAUSTILA || SecretCollectibleManager.Instance is not { } secrets) return;
        _isCollected = secrets.IsCollectibleCollected(Index, run.LevelID);
        // A second round has the same track, but nothing more to find.
        var isHere = Index < secrets.GetTotalAmountOfSecretCollectiblsInLevel(run.LevelID);
        if (_isCollected || run.IsVersusLevel || !isHere) SceneObject.SetActive(false);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Layer == Layers.Bike) CollectCollectible();
    }
}
