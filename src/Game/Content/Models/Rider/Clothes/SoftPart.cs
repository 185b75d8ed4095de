namespace Brackenride;

/// <summary>
/// A tube of cloth through sections on several joints. It is drawn anew from where the joints are, so that no elbow or knee collapses,
/// and creases on the inside of whatever bends.
/// </summary>
sealed class SoftPart
{
    readonly SkinSection[] _sections;
    readonly int _steps, _points, _rings;
    readonly bool _runsUp;
    readonly Vector2[] _unit;
    readonly float[] _folds;
    readonly float[] _creases;

    /// <param name="runsUp">Whether the sections are listed from below.</param>
    /// <param name="uvArea">The part of the texture (x, y, width, height) that the tube wears:
    /// u goes round it from its right over its front, v from the first section to the last.</param>
    /// <param name="looseness">How deep the folds are, 1 for usual cloth.</param>
    /// <param name="breadth">How stout the wearer is, 1 for the usual build.</param>
    public SoftPart(SkinSection[] sections, int steps, int points, float squareness, bool runsUp, Vector4 uvArea, float looseness, int seed, float breadth = 1)
    {
        _sections = [.. sections.Select(s => s with { Offset = s.Offset * RiderBuild.Scale, HalfWidth = s.HalfWidth * breadth * RiderBuild.Scale,
            HalfDepth = s.HalfDepth * breadth * RiderBuild.Scale })];
        _steps = steps;
        _points = points;
        _rings = (sections.Length - 1) * steps + 1;
        _runsUp = runsUp;
        _unit = new Vector2[points + 1];
        Uv = new Vector2[VertexCount];
        _folds = new float[VertexCount];
        _creases = new float[VertexCount];

        for (var j = 0; j <= points; j++)
        {
            var (sin, cos) = MathF.SinCos(j % points * MathF.Tau / points);
            _unit[j] = new Vector2(Outlines.Squared(cos, squareness), Outlines.Squared(sin, squareness));
        }
        for (var i = 0; i < _rings; i++)
            for (var j = 0; j <= points; j++)
            {
                var share = i / (_rings - 1f);
                var angle = j % points * MathF.Tau / points;
                var index = i * (points + 1) + j;
                Uv[index] = new Vector2(uvArea.X + uvArea.Z * j / points, uvArea.Y + uvArea.W * share);
                // Hems and cuffs lie flat.
                _folds[index] = looseness * Fold(share, angle, seed) * Math.Clamp(MathF.Min(share, 1 - share) * 8, 0, 1);
                _creases[index] = looseness * 0.16f * MathF.Sin(share * 95 + 1.6f * MathF.Sin(angle * 2 + seed));
            }
    }

    public int VertexCount => _rings * (_points + 1);

    public Vector2[] Uv { get; }

    public void AddTriangles(List<int> triangles, int firstVertex)
    {
        for (var i = 0; i < _rings - 1; i++)
            for (var j = 0; j < _points; j++)
            {
                int a = firstVertex + i * (_points + 1) + j, b = a + 1, c = b + _points + 1, d = c - 1;
                if (_runsUp) (b, d) = (d, b);
                triangles.AddRange([a, b, c, a, c, d]);
            }
    }

    /// <summary>Draws the tube through the joints as they are.</summary>
    public void Shape(ReadOnlySpan<JointPose> joints, float female, Span<Vector3> vertices, Span<Vector3> normals)
    {
        // Several riders may wear it, and one of them may just be made beside the game.
        Span<Vector3> centers = stackalloc Vector3[_rings], rights = stackalloc Vector3[_rings];
        LayCenterLine(joints, centers, rights);
        for (var i = 0; i < _rings; i++) ShapeRing(i, female, centers, rights[i], vertices.Slice(i * (_points + 1), _points + 1));
        Light(vertices, normals);
    }

    void LayCenterLine(ReadOnlySpan<JointPose> joints, Span<Vector3> centers, Span<Vector3> rights)
    {
        for (var section = 0; section < _sections.Length - 1; section++)
        {
            Vector3 from = Center(joints, section), to = Center(joints, section + 1);
            var before = section > 0 ? Center(joints, section - 1) : from * 2 - to;
            var after = section + 2 < _sections.Length ? Center(joints, section + 2) : to * 2 - from;
            Vector3 right = Right(joints, section), nextRight = Right(joints, section + 1);
            var steps = section == _sections.Length - 2 ? _steps + 1 : _steps;
            for (var k = 0; k < steps; k++)
            {
                var t = k / (float)_steps;
                float t2 = t * t, t3 = t2 * t;
                centers[section * _steps + k] = from
                    + ((to - before) * t + (before * 2 - from * 5 + to * 4 - after) * t2 + (from * 3 - before - to * 3 + after) * t3) / 2;
                rights[section * _steps + k] = Vector3.Lerp(right, nextRight, t);
            }
        }
    }

    Vector3 Center(ReadOnlySpan<JointPose> joints, int section) =>
        joints[(int)(_sections[section].Anchor ?? _sections[section].Joint)].At(_sections[section].Offset);

    Vector3 Right(ReadOnlySpan<JointPose> joints, int section) => Vector3.Transform(Vector3.UnitX, joints[(int)_sections[section].Joint].Rotation);

    void ShapeRing(int ring, float female, ReadOnlySpan<Vector3> centers, Vector3 alongRight, Span<Vector3> vertices)
    {
        var section = Math.Min(ring / _steps, _sections.Length - 2);
        var share = ring / (float)_steps - section;
        share = share * share * (3 - 2 * share);
        ref var from = ref _sections[section];
        ref var to = ref _sections[section + 1];
        var width = Mix(from.HalfWidth * Mix(1, from.FemaleWidth, female), to.HalfWidth * Mix(1, to.FemaleWidth, female), share);
        var depth = Mix(from.HalfDepth * Mix(1, from.FemaleDepth, female), to.HalfDepth * Mix(1, to.FemaleDepth, female), share);

        var center = centers[ring];
        var before = center - centers[Math.Max(ring - 1, 0)];
        var after = centers[Math.Min(ring + 1, _rings - 1)] - center;
        var up = (before + after) * (_runsUp ? 1 : -1);
        var right = Vector3.Normalize(Vectors.ProjectOnPlane(alongRight, up));
        var forward = Vector3.Normalize(Vector3.Cross(right, up));

        // The way from the middle of a bend to its inside, as long as the bend is sharp.
        var inside = ring == 0 || ring == _rings - 1 ? default : after / (after.Length() + 1e-6f) - before / (before.Length() + 1e-6f);
        var insideRight = Vector3.Dot(inside, right);
        var insideForward = Vector3.Dot(inside, forward);
        for (var j = 0; j < vertices.Length; j++)
        {
            var unit = _unit[j];
            var index = ring * (_points + 1) + j;
            var bend = MathF.Max(0, unit.X * insideRight + unit.Y * insideForward);
            var size = 1 + MathF.Min(bend, 0.6f) * (_creases[index] * 2 - 0.25f);
            vertices[j] = center + right * (unit.X * (width * size + _folds[index])) + forward * (unit.Y * (depth * size + _folds[index]));
        }
    }

    /// <summary>Normals from the neighbours on the tube, so that every fold catches the light.</summary>
    void Light(ReadOnlySpan<Vector3> vertices, Span<Vector3> normals)
    {
        var row = _points + 1;
        for (var i = 0; i < _rings; i++)
        {
            int above = Math.Max(i - 1, 0) * row, below = Math.Min(i + 1, _rings - 1) * row;
            for (var j = 0; j < _points; j++)
            {
                var round = vertices[i * row + j + 1] - vertices[i * row + (j == 0 ? _points - 1 : j - 1)];
                var along = vertices[below + j] - vertices[above + j];
                var normal = _runsUp ? Vector3.Cross(along, round) : Vector3.Cross(round, along);
                normals[i * row + j] = normal / (normal.Length() + 1e-12f);
            }
            normals[i * row + _points] = normals[i * row];
        }
    }

    /// <summary>Long soft folds that run aslant, with sharper crests than valleys, and the unevenness of worn cloth.</summary>
    static float Fold(float share, float angle, int seed)
    {
        var wave = MathF.Sin(share * 42 + 2.2f * MathF.Sin(angle + seed) + 1.1f * MathF.Sin(angle * 2 + share * 5));
        var crest = wave > 0 ? wave * wave : wave * 0.5f;
        return 0.0052f * crest + 0.0055f * Noise.Fractal(share * 6, MathF.Cos(angle) * 1.6f + 3, 2, seed: seed)
            + 0.003f * Noise.Gradient(share * 9, MathF.Sin(angle) * 2 + 7, seed: seed);
    }

    static float Mix(float from, float to, float share) => from + (to - from) * share;
}
