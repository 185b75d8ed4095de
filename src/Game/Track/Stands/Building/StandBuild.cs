namespace Brackenride;

/// <summary>What all kinds of stands are made with: the places of a row, and beams that end up in one mesh.</summary>
sealed class StandBuild(Transform stand, SupportStandCreator.UniversalParameters measures, Material? material)
{
    readonly Polyloom _beams = new() { Material = material };

    public SupportStandCreator.UniversalParameters Measures => measures;

    public Material? Material => material;

    public Transform Stand => stand;

    public Vector3 Forward { get; } = stand.Forward;

    public Vector3 Right { get; } = stand.Right;

    public Vector3 Up { get; } = stand.Up;

    /// <summary>The stands' tops, each with the one before it. The first has none.</summary>
    public IEnumerable<(Vector3 Top, Vector3? Before)> Row()
    {
        var count = measures.CreateMultiple ? measures.NumberOfStands : 1;
        var step = Forward * measures.DistanceBetweenStands;
        for (var i = 0; i < count; i++) yield return (stand.Position + step * i, i == 0 ? null : stand.Position + step * (i - 1));
    }

    /// <param name="up">Which way its height lies.</param>
    /// <param name="width">If not that of the stand's beams.</param>
    public void Beam(Vector3 from, Vector3 to, Vector3 up, float? width = null, bool hasEnds = false, bool isSolid = false)
    {
        if (from.ApproximatelyEquals(to, 0.001f))
        {
            Log.Error($"Trying to create zero sized cube. Stand '{stand.Name}' has a beam without a length.");
            return;
        }
        var size = width ?? measures.BeamWidth;
        _beams.AddStandBox(from, to, up, size, size, hasEnds, uvScale: 1);
        if (!isSolid) return;

        var box = new SceneObject("Collider", stand);
        box.Transform.SetPose((from + to) / 2, Rotations.Look(to - from, up));
        box.AddComponent<BoxCollider>(c => c.Size = new Vector3(size, size, Vector3.Distance(from, to)));
    }

    public void Finish()
    {
        if (_beams.Vertices.Count > 0) _beams.CreateMesh(stand, "SupportStands");
    }
}
