namespace Brackenride;

/// <summary>One building of a ramp: walks along its line and lets each part of the ramp add to its meshes where one is due.</summary>
sealed class RampBuild
{
    const int Steps = 9999;
    const float DefaultLeastSection = 1, DefaultMostSection = 999;

    /// <summary>Bends are followed degree by degree.</summary>
    const float LeastTurn = 1;

    readonly RampLine _line;
    readonly RampDeck _deck;
    readonly RampPlanks? _planks;
    readonly RampStands _stands;
    readonly RampTruss? _truss;
    Vector3 _lastPoint;
    Vector3 _lastChord;
    Vector3 _right = Vector3.UnitX;

    public RampBuild(RampCreator ramp, RampLine line, bool measuresLegs)
    {
        Ramp = ramp;
        _line = line;
        MeasuresLegs = measuresLegs;
        Beams.Material = ramp.GetSupportBeamMaterial();
        Beams.Shade = new Vector4(1, 1, 1, 0.8f);
        if (ramp.UnderStructureParams.CreateUnderStructure) _truss = new RampTruss(this, line);
        _deck = new RampDeck(this);
        // Every ramp has a place for boards, be it empty.
        var boards = new SceneObject("Planks", ramp.Transform).Transform;
        if (ramp.RampParams.UsePlanks) _planks = new RampPlanks(this, boards);
        _stands = new RampStands(this, line);
    }

    public RampCreator Ramp { get; }

    public bool FollowsPath => Ramp.ShouldFollowLevelPath;

    public bool MeasuresLegs { get; }

    /// <summary>What disappears together when the ramp is small on the screen.</summary>
    public List<Renderer> CulledRenderers { get; } = [];

    /// <summary>All that the ramp stands on: hundreds of beams in one mesh.</summary>
    public Polyloom Beams { get; } = new();

    public void Run()
    {
        _lastPoint = _line.GetPoint(0);
        var start = EndFrame(_line.GetPoint(0), _line.GetPoint(0.001f) - _line.GetPoint(0));
        _lastChord = start.Forward;
        _deck.AddEnd(start);
        RampEnds.Draw(this, start, isStart: true);

        LaySections();

        var end = EndFrame(_line.GetPoint(1), _line.GetPoint(1) - _line.GetPoint(0.99f));
        RampEnds.Draw(this, end, isStart: false);
        _deck.AddEnd(end with { Point = _lastPoint });

        if (_planks is null) _deck.FinishSides();
        else _planks.Finish();
        RampScaffolding.Build(this, _line);
        _deck.FinishSurface();
        CreateMesh(Beams, "SupportStands");
        _truss?.Finish();
    }

    /// <summary>Makes a part of the ramp that disappears with it.</summary>
    public MeshRenderer CreateMesh(Polyloom polyloom, string name)
    {
        polyloom.CreateMesh(Ramp.Transform, name);
        var renderer = polyloom.MeshObject!.GetComponent<MeshRenderer>()!;
        CulledRenderers.Add(renderer);
        return renderer;
    }

    public void SpawnCube(Vector3 start, Vector3 end, Vector3 up, float width, bool drawEnds = false, float uvScale = 1, Polyloom? into = null) =>
        SpawnCube(start, end, up, width, width, drawEnds, uvScale, into);

    public void SpawnCube(Vector3 start, Vector3 end, Vector3 up, float across, float high, bool drawEnds, float uvScale, Polyloom? into = null)
    {
        if (Vector3.Abs(end - start) is { X: < 0.001f, Y: < 0.001f, Z: < 0.001f }) Log.Error($"ERHE: trying to create zero sized cube!!!! ('{Ramp.Name}')");
        (into ?? Beams).AddRampBox(start, end, up, across, high, drawEnds, uvScale, Ramp.BorderParams.FlipUV);
    }

    void LaySections()
    {
        var ramp = Ramp.RampParams;
        var (least, most) = ramp.OverridePresision ? (ramp.TriOptimization_Length, ramp.TriOptimization_MaxLength) : (DefaultLeastSection, DefaultMostSection);
        for (var k = 1; k <= Steps; k++)
        {
            var share = k / (float)Steps;
            var point = _line.GetPoint(share);
            var chord = point - _lastPoint;
            _stands.AddWhenDue(share, (k - 1f) / Steps, point, chord);

            var isPlankDue = _planks?.IsDue(point) == true;
            var isSectionDue = k is 1 or Steps || IsSectionDue(chord, least, most);
            if (!isPlankDue && !isSectionDue) continue;

            // The first step tells only the direction: the deck begins right at its edge, where the ramp before ends.
            var section = SectionAt(k == 1 ? _lastPoint : point, chord);
            if (isPlankDue) _planks!.Add(section);
            if (!isSectionDue) continue;

            _planks?.AddUnderPlanks(section);
            _truss?.Add(section);
            _deck.Add(section, chord, isLast: k == Steps);
            _lastChord = chord;
            _lastPoint = section.Point;
        }
    }

    bool IsSectionDue(Vector3 chord, float least, float most)
    {
        var length = chord.Length();
        return length >= most || (length >= least && Vectors.Angle(_lastChord, chord) >= LeastTurn);
    }

    RampSection SectionAt(Vector3 point, Vector3 chord)
    {
        var forward = chord.Normalised();
        var ahead = forward.Flat().Normalised();
        // Straight up, and past the end of the level's path, the deck keeps the direction that it had.
        if (FollowsPath && ahead != Vector3.Zero) _right = ahead.Turned(90, Vector3.UnitY);
        var up = Ramp.RampParams.CreateSolid || forward == Vector3.Zero ? Vector3.UnitY : forward.Turned(-90, _right);
        return new RampSection(point, forward, up, _right);
    }

    /// <summary>The frame at an outer edge, where the deck closes downwards. On curved levels it runs level.</summary>
    RampSection EndFrame(Vector3 point, Vector3 chord)
    {
        var section = SectionAt(point, chord);
        return FollowsPath ? section with { Forward = section.Forward.Flat().Normalised() } : section;
    }
}
