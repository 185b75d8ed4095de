/*
 * Turns the listed parts into falling bodies when a wanted collider enters the trigger, and pushes
 * them if useForce is on. Unless the game is running or ignoreGameState is set, the entry is only
 * noted in launchWhenGameStarts, and OnGameStarted carries it out. An activated checkpoint puts
 * the parts back, unless IgnoreCheckpoint is set.
 */
namespace Brackenride;

/// <summary>Drops or launches a group of things when the bike, a train or something deadly comes in.</summary>
public sealed class FreeTheObjects : FreeingObject
{
    /// <summary>The group waits for the start of the run.</summary>
    public bool launchWhenGameStarts;

    public bool ignoreGameState, breakOnDeadlyOnly, breakOnTrainOnly, IgnoreCheckpoint;

    public FreeTheObjects() => mass = 10;

    public void DoFreeTheObjects()
    {
        foreach (var entry in objectsToFree)
        {
            if (entry.IfExists() is not { } part) continue;
            var body = MakeBody(part);
            if (!useForce) continue;
            if (!NewForceDirectionMethod.ForceDirectionTransform.Exists())
            {
                Log.Error($"Free object missing the transform! Not adding force '{SceneObject}'");
                return;
            }
            Push(body, NewForceDirectionMethod.Draw());
        }
    }

    public void ForceResetFreeObject()
    {
        if (!IgnoreCheckpoint) PutPartsBack();
    }

    protected override void OnStart()
    {
        // The base notes where the parts lie, so it has to run before they are set loose.
        base.OnStart();
        LevelController.Instance.OnGameStarted += LaunchIfHeld;
    }

    protected override void PutBack() => ForceResetFreeObject();

    protected override void OnTriggerEnter(Collider other)
    {
        if (objectsToFree.Length == 0 || !IsWanted(other.SceneObject)) return;
        if (ignoreGameState || LevelController.Instance.GameState == GameState.Running) DoFreeTheObjects();
        else launchWhenGameStarts = true;
    }

    /// <summary>
    /// With both flags set either tag will do; the bike's layer counts only when neither is set.
    /// </summary>
    bool IsWanted(SceneObject other) =>
        (breakOnDeadlyOnly && other.Tag == "deadly") || (breakOnTrainOnly && other.Tag == "Train")
            || (!breakOnDeadlyOnly && !breakOnTrainOnly && other.Layer == Layers.Bike);

    void LaunchIfHeld()
    {
        if (!launchWhenGameStarts) return;
        // Cleared first, so a later start launches nothing without a new entry.
        launchWhenGameStarts = false;
        DoFreeTheObjects();
    }
}
