namespace Brackenride;

/// <summary>Sends a stream of things along a straight line: logs, barrels, vehicles.</summary>
public sealed class ObjectSpawner : Component
{
    /// <summary>Drawn at random for each copy.</summary>
    public Template[] objectTemplates = [];

    /// <summary>Metres between two of them, give or take.</summary>
    public float spawnDistance = 5, spawnDistanceRandomness = 2;

    /// <summary>m/s.</summary>
    public float moveSpeed = 5;

    /// <summary>Metres along the spawner's forward axis.</summary>
    public float moveDistance = 10;

    /// <summary>The line is full when the level starts.</summary>
    public bool prewarm;

    readonly Queue<SceneObject> objectPool = [];

    public void SpawnObject()
    {
        if (!objectPool.TryDequeue(out var copy)) return;
        Put(copy, 0);
        copy.SetActive(true);
        StartRoutine(Move(copy, isExtra: false));
    }

    protected override void OnStart()
    {
        if (objectTemplates.Length == 0) return;

        var poolSize = (int)MathF.Ceiling(moveDistance / spawnDistance) + 3;
        for (var i = 0; i < poolSize; i++) objectPool.Enqueue(Make(active: false));
        StartRoutine(Spawn());
        for (var i = 1; prewarm && i <= poolSize; i++)
        {
            var copy = Make(active: true);
            Put(copy, spawnDistance * i);
            StartRoutine(Move(copy, isExtra: true));
        }
    }

    SceneObject Make(bool active) => objectTemplates[Chance.Range(0, objectTemplates.Length)].Instantiate(Transform, active);

    void Put(SceneObject copy, float ahead) =>
        copy.Transform.SetPose(Transform.Position + Transform.Forward * (ahead + Chance.Range(-spawnDistanceRandomness, spawnDistanceRandomness)),
            Transform.Rotation);

    IEnumerator<Wait?> Spawn()
    {
        while (true)
        {
            SpawnObject();
            yield return Wait.Seconds(spawnDistance / moveSpeed);
        }
    }

    /// <param name="isExtra">One of those that were there from the start; it goes at the end of the line.</param>
    IEnumerator<Wait?> Move(SceneObject copy, bool isExtra)
    {
        var (start, way) = (copy.Transform.Position, copy.Transform.Forward * moveDistance);
        for (var share = 0f; share < 1; share += Time.Delta * moveSpeed / moveDistance)
        {
            if (isExtra && Vector3.Distance(copy.Transform.Position, Transform.Position) > moveDistance) break;
            copy.Transform.Position = start + way * share;
            yield return null;
        }
        if (isExtra)
        {
            copy.Destroy();
            yield break;
        }
        copy.SetActive(false);
        objectPool.Enqueue(copy);
    }
}
