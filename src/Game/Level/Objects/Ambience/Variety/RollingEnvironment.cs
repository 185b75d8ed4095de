namespace Brackenride;

/// <summary>Pieces of scenery that go by in an endless row. Each is dressed anew before it comes again.</summary>
public sealed class RollingEnvironment : Component
{
    /// <summary>m/s, against the way of the level.</summary>
    public float MovingSpeed = 50;

    Transform[] pieces = [];
    RandomizeContents?[] randomizeScript = [];
    Vector3 origPos;
    float delta;

    protected override void OnStart()
    {
        if (Transform.ChildCount < 2)
        {
            Log.Error($"'{SceneObject}' needs two pieces at least to roll.");
            Enabled = false;
            return;
        }
        pieces = new Transform[Transform.ChildCount];
        for (var i = 0; i < pieces.Length; i++) pieces[i] = Transform.GetChild(i);
        randomizeScript = Array.ConvertAll(pieces, static piece => piece.GetComponent<RandomizeContents>());
        delta = Vector3.Distance(pieces[0].Position, pieces[1].Position);
        origPos = pieces[0].Position;
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < pieces.Length; i++)
        {
            pieces[i].Position -= Vector3.UnitZ * (MovingSpeed * Time.Delta);
            if (origPos.Z <= pieces[i].Position.Z + delta) continue;
            pieces[i].Position += Vector3.UnitZ * (delta * pieces.Length);
            randomizeScript[i]?.Randomize();
        }
    }
}
