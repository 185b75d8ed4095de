namespace Brackenride.Engine;

/// <summary>Draws a mesh where its object stands.</summary>
public sealed class MeshRenderer : Renderer
{
    (int Transform, int Mesh, int MeshVersion, int Materials, int Layer, int Levels) _batchedAs;

    public Mesh? Mesh { get; set; }

    /// <summary>
    /// For scenery and tracks, which stand still once they are built: they are drawn together with their neighbours of the same material.
    /// They may still be moved, hidden and destroyed; that costs more than for others.
    /// </summary>
    public bool IsStatic
    {
        get;
        set
        {
            field = value;
            if (!value) StandAlone();
        }
    }

    /// <summary>Shows the mesh elsewhere than where its object is. Not for static ones.</summary>
    public DrawnShift? Shift { get; set; }

    public override Bounds WorldBounds =>
        Mesh.IfExists() is { } mesh ? mesh.Bounds.Transformed(DrawnAt) : new Bounds(Transform.Position, Transform.Position);

    internal Matrix4x4 DrawnAt => Shift is null ? Transform.LocalToWorld : Transform.LocalToWorld * Shift.Matrix;

    internal static List<MeshRenderer> All { get; } = [];

    internal List<StaticBatch> Batches { get; } = [];

    protected internal override void OnEnable() => All.Add(this);

    protected internal override void OnDisable()
    {
        All.Remove(this);
        StandAlone();
    }

    internal bool HasChangedSinceBatched()
    {
        var mesh = Mesh.IfExists();
        var now = (Transform.Version, mesh?.InstanceId ?? 0, mesh?.Version ?? 0, MaterialsVersion, SceneObject.Layer, LodLevels);
        if (now == _batchedAs) return false;
        _batchedAs = now;
        return true;
    }

    internal void LeaveBatches()
    {
        foreach (var batch in Batches) batch.Remove(this);
        Batches.Clear();
    }

    void StandAlone()
    {
        LeaveBatches();
        _batchedAs = default;
    }
}
