namespace Brackenride;

/// <summary>A part of a bike that moves as one: what wears the livery, and what has a colour of its own.</summary>
sealed class BikePiece
{
    /// <param name="pivot">The point of the drawing about which the piece turns.</param>
    /// <param name="along">Where its local z points, for pieces that are stretched; the drawing's own axes by default.</param>
    public BikePiece(float detail, Vector3 pivot, Vector3? along = null)
    {
        Pivot = BikeDrawing.InBody(pivot);
        Rotation = along is { } way ? Rotations.Look(way) : Quaternion.Identity;
        Painted = new MeshBuilder { Detail = detail };
        Plain = new MeshBuilder { Detail = detail };
    }

    public MeshBuilder Painted { get; }

    public MeshBuilder Plain { get; }

    /// <summary>In the frame of the bike's body.</summary>
    public Vector3 Pivot { get; }

    public Quaternion Rotation { get; }

    /// <summary>Bolts, chain links and the like, which nobody misses from afar.</summary>
    public bool HasSmallParts => Plain.IsFine;

    /// <summary>Brings what was drawn for every bike to the build of this one.</summary>
    public void Bend(Coachwork coachwork)
    {
        foreach (ref var corner in Painted.From(0)) corner.Position = coachwork.Bend(corner.Position);
        foreach (ref var corner in Plain.From(0)) corner.Position = coachwork.Bend(corner.Position);
    }

    /// <summary>From the drawing into the frame of the bike's body.</summary>
    public void Place()
    {
        Painted.Move(0, BikeDrawing.ToBody);
        Plain.Move(0, BikeDrawing.ToBody);
    }

    /// <summary>From the frame of the bike's body to the piece's own.</summary>
    public Matrix4x4 ToPiece
    {
        get
        {
            var pose = Matrix4x4.CreateFromQuaternion(Rotation);
            pose.Translation = Pivot;
            Matrix4x4.Invert(pose, out var inverse);
            return inverse;
        }
    }
}
