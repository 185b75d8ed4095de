namespace Brackenride;

/// <summary>Lays a thin ribbon on the ground along the level's path, to show where one rides.</summary>
public sealed class LevelTrailCreator : Component
{
    /// <summary>Metres and degrees by which points differ that are handed in one by one.</summary>
    const float LeastStep = 1, LeastTurn = 2;

    /// <summary>Metres up or down to a metre ahead. Where the ground is steeper, as at the edge of a deck, the ribbon ends and begins again.</summary>
    const float Steepest = 2;

    /// <summary>Metres.</summary>
    public float Width = 0.2f, AboveGroundAmount = 0.01f;

    /// <summary>Metres from one section to the next: the least on uneven ground, the most on even ground.</summary>
    public float MinLengthBetweenPoints = 0.5f, MaxLengthBetweenPoints = 5;

    /// <summary>Degrees by which ground or path may bend from one to the next and still count as even.</summary>
    public float MaxAngle = 2;

    public bool DontDrawOnRamps = true, DrawOnlyOnTerrain;

    public bool IsOnAtStart = true;

    /// <summary>Shares of the level, in ascending order, at which it ends or begins again.</summary>
    public float[] TogglePositions01 = [];

    public Transform CreatedStuffParent = null!;
    public Material? Material;

    Polyloom? _ribbon;
    Vector3 _prevPoint = new(99999), _prevRight = Vector3.UnitZ;

    /// <summary>Replaces what was laid before.</summary>
    public void Create()
    {
        ClearChildren();
        _ribbon = null;
        var (walk, land, stretch) = (new PathWalk(), new LevelGround(), new List<Section>());
        for (var along = 0f; along <= walk.Length; along += Math.Max(MinLengthBetweenPoints, 0.1f))
        {
            var (place, heading) = walk.At(along);
            if (IsPathOn(along / walk.Length) && land.Find(place, out var ground) && CanLieOn(ground.Collider))
            {
                var right = Vectors.ProjectOnPlane(Vector3.Transform(Vector3.UnitX, heading), ground.Normal).Normalised();
                if (stretch.Count > 0 && IsEdge(stretch[^1].Point, ground.Point)) Lay(stretch);
                stretch.Add(new Section(ground.Point, ground.Normal, right * (Width / 2)));
            }
            else Lay(stretch);
        }
        Lay(stretch);
    }

    public void ClearChildren() => CreatedStuffParent.DestroyAllChildrenImmediate();

    /// <summary>Leads the ribbon on by hand. It gets a section only where it has gone on and turned.</summary>
    /// <param name="right">As long as half of its width.</param>
    public void UpdateMesh(Vector3 point, Vector3 up, Vector3 right)
    {
        if (Vector3.Distance(point, _prevPoint) < LeastStep || Vectors.Angle(_prevRight, right) < LeastTurn) return;
        (_prevPoint, _prevRight) = (point, right);
        Add(new Section(point, up, right));
    }

    /// <summary>Ends the ribbon. The next section begins another one.</summary>
    public void CreateMesh()
    {
        if (_ribbon is { Vertices.Count: > 3 } ribbon) ribbon.CreateMesh(CreatedStuffParent, "Polku", smooth: false);
        _ribbon = null;
    }

    public bool IsRamp(Collider collider) => collider.GetComponentInParent<RampCreator>() is not null;

    public bool IsPathOn(float value01)
    {
        var isOn = IsOnAtStart;
        foreach (var toggle in TogglePositions01)
        {
            if (toggle >= value01) break;
            isOn = !isOn;
        }
        return isOn;
    }

    static bool IsEdge(Vector3 from, Vector3 to) => MathF.Abs(to.Y - from.Y) > Steepest * (to - from).Flat().Length();

    bool CanLieOn(Collider ground) => !(DontDrawOnRamps && IsRamp(ground)) && (!DrawOnlyOnTerrain || ground.SceneObject.Tag == "terrain");

    /// <summary>Leaves out what lies in line with its neighbours.</summary>
    void Lay(List<Section> stretch)
    {
        for (var (i, last) = (0, 0); i < stretch.Count; i++)
        {
            var (from, point) = (stretch[last].Point, stretch[i].Point);
            if (i > 0 && i + 1 < stretch.Count && Vector3.Distance(from, stretch[i + 1].Point) <= MaxLengthBetweenPoints
                && Vectors.Angle(point - from, stretch[i + 1].Point - point) <= MaxAngle && !WouldSink(stretch, last, i + 1)) continue;
            Add(stretch[i]);
            last = i;
        }
        CreateMesh();
        stretch.Clear();
    }

    /// <summary>Over a round hill a straight piece would run through the ground.</summary>
    bool WouldSink(List<Section> stretch, int from, int to)
    {
        for (var i = from + 1; i < to; i++)
        {
            var height = float.Lerp(stretch[from].Point.Y, stretch[to].Point.Y, (i - from) / (float)(to - from));
            if (stretch[i].Point.Y - height > AboveGroundAmount / 2) return true;
        }
        return false;
    }

    void Add(Section section)
    {
        _ribbon ??= new Polyloom { Material = Material };
        var middle = section.Point + section.Up * AboveGroundAmount;
        _ribbon.AddVertices([middle - section.Right, middle + section.Right]);
        _ribbon.Normals.AddRange([section.Up, section.Up]);
    }

    readonly record struct Section(Vector3 Point, Vector3 Up, Vector3 Right);
}
