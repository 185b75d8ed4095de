/*
 * Turns the visible lines and particle systems into one mesh in world space and lists a range of
 * it for each renderer. Collect empties the packer, lets AddLine and AddParticles append to it,
 * has Note record each range, uploads everything once and only then fills the draw lists. The
 * items share that mesh, and their ranges fit only the data of the same call, so they have to be
 * drawn before Collect runs again.
 */
namespace Brackenride.Engine;

/// <summary>Builds lines and particles anew for each picture, as they turn to the camera.</summary>
sealed class EffectGeometry
{
    readonly VertexPacker _packer = new();
    readonly List<(Renderer Renderer, int First, int Count)> _parts = [];
    GpuMesh? _mesh;

    public void Collect(in View view, PictureQuality quality, DrawList seen, DrawList? casters)
    {
        _packer.Clear();
        _parts.Clear();
        // A band needs two points, since AddLine divides by their number less one.
        foreach (var line in LineRenderer.All)
            if (line.PointCount > 1 && IsSeen(line, view, quality)) Note(line, AddLine(line, view));
        foreach (var system in ParticleSystem.All)
            if (system.ParticleCount > 0 && IsSeen(system, view, quality)) Note(system, AddParticles(system, view));
        if (_parts.Count == 0) return;

        _mesh ??= new GpuMesh();
        _mesh.Upload(_packer.Vertices, _packer.Indices);
        foreach (var (renderer, first, count) in _parts)
        {
            var item = new DrawItem { Mesh = _mesh, First = first, Count = count, Material = renderer.MaterialOf(0)!,
                World = Matrix4x4.Identity, SortingOrder = renderer.SortingOrder, ReceivesShadow = renderer.ReceivesShadow };
            seen.Add(item, Vector3.Distance(view.Eye, renderer.WorldBounds.Center));
            // What IsSeen turned down casts no shadow either. The distance of 0 puts all casters
            // in the same depth step of the sort key.
            if (renderer.CastsShadow && !item.Material.IsBlended) casters?.Add(item, 0);
        }
    }

    static bool IsSeen(Renderer renderer, in View view, PictureQuality quality) =>
        renderer.MaterialOf(0) is not null && renderer.IsShownAt(quality)
            && (view.CullingMask & 1 << renderer.SceneObject.Layer) != 0 && view.Sees(renderer.WorldBounds);

    /// <summary>
    /// Has to run before the next part is added, as the count is whatever the packer gained since
    /// first: 60 indices before and 96 now make 36.
    /// </summary>
    void Note(Renderer renderer, int first) => _parts.Add((renderer, first, _packer.Indices.Length - first));

    int AddLine(LineRenderer line, in View view)
    {
        var start = _packer.Indices.Length;
        var points = line.Points;
        uint left = 0, right = 0;
        for (var i = 0; i < points.Length; i++)
        {
            // The direction runs from the previous point to the next, which mitres the bends; at
            // either end the clamped index leaves just the one segment.
            var along = points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)];
            var toEye = (view.Eye - points[i]).Normalised();
            var side = Vector3.Cross(along, toEye).Normalised();
            var part = i / (points.Length - 1f);
            var reach = side * (line.StartWidth + (line.EndWidth - line.StartWidth) * part) / 2;
            var color = Colors.Pack(Vector4.Lerp(line.StartColor, line.EndColor, part));
            // Normals that lean outwards make the flat band look round.
            var newLeft = Corner(points[i] + reach, new Vector2(part, 0), toEye * 0.4f + side, color);
            var newRight = Corner(points[i] - reach, new Vector2(part, 1), toEye * 0.4f - side, color);
            // Neighbouring segments share their corners: 5 points make 10 corners and 4 quads. The
            // first point has no pair before it to join to.
            if (i > 0) _packer.AddQuad(left, newLeft, newRight, right);
            (left, right) = (newLeft, newRight);
        }
        return start;
    }

    int AddParticles(ParticleSystem system, in View view)
    {
        var start = _packer.Indices.Length;
        foreach (ref readonly var particle in system.Particles)
        {
            var (size, alpha) = system.LookOf(particle);
            var color = particle.Color with { W = alpha };
            if (system.Mesh.IfExists() is { } mesh)
            {
                // The left factor applies first: scale, then turn, then move, and last the
                // system's own transform if the particles live in its space.
                var place = Matrix4x4.CreateScale(system.StartSizePerAxis * size)
                    * Matrix4x4.CreateFromQuaternion(Rotations.Euler(particle.Angle, particle.Angle * 0.7f, 0))
                    * Matrix4x4.CreateTranslation(particle.Position);
                _packer.Add(mesh, 0, system.IsInWorldSpace ? place : place * system.Transform.LocalToWorld, color);
                continue;
            }
            // Only the centre goes through the system's transform, so its scale and rotation leave
            // the size and turn of a flat card alone.
            var center = system.IsInWorldSpace ? particle.Position : system.Transform.TransformPoint(particle.Position);
            var (sin, cos) = MathF.SinCos(particle.Angle * MathF.PI / 180);
            // Half axes of the card, turned by the angle in degrees: at 90, right becomes the
            // view's up and up becomes its left.
            var right = (view.Right * cos + view.Up * sin) * size / 2;
            var up = (view.Up * cos - view.Right * sin) * size / 2;
            var packed = Colors.Pack(color);
            // As with lines, normals that lean outwards make the flat card look round.
            var front = -view.Forward * (size / 2);
            _packer.AddQuad(
                Corner(center - right - up, new Vector2(0, 1), front - right - up, packed),
                Corner(center - right + up, new Vector2(0, 0), front - right + up, packed),
                Corner(center + right + up, new Vector2(1, 0), front + right + up, packed),
                Corner(center + right - up, new Vector2(1, 1), front + right - up, packed));
        }
        return start;
    }

    uint Corner(Vector3 position, Vector2 uv, Vector3 normal, uint color) =>
        _packer.AddVertex(new Vertex { Position = position, Uv = uv, Normal = normal, Color = color, Surface = Vertex.PlainSurface });
}
