/*
 * Merge gathers the visible parts under a bike by material and builds a Piece for each material
 * that several parts share, which hides those parts and draws one joint mesh in their place. Each
 * late update then rewrites the vertices of that mesh from where the hidden parts are now, so they
 * must stay in the scene and go on moving. Part undoes it all, and the list of pieces is empty
 * before and after.
 */
namespace Brackenride;

/// <summary>
/// Draws the hard parts of a bike and its rider as one piece for each material. They still move one by one; but an opponent costs a fraction of the draw calls.
/// </summary>
[RunOrder(RiderOrder.Skin)]
public sealed class MergedParts : Component
{
    readonly List<Piece> _pieces = [];

    /// <summary>To be called when all parts are there.</summary>
    public void Merge(SceneObject bike)
    {
        // What blurs on fast wheels changes its shape.
        var parts = bike.GetComponentsInChildren<MeshRenderer>()
            .Where(static p => p is { Enabled: true, Material: not null, Mesh: not null } && p.GetComponent<RiderSkin>() is null && !IsBlurring(p));
        // Grouping reads all parts before the first group comes out, so the renderers that a Piece
        // disables don't drop out of later groups. A material with a single part is left alone, as
        // joining would save nothing.
        foreach (var group in parts.GroupBy(static p => p.Material!))
            if (group.Skip(1).Any()) _pieces.Add(new Piece(new SceneObject(group.Key.Name, Transform) { Layer = SceneObject.Layer }, group.Key, [.. group]));
    }

    /// <summary>Leaves the parts to themselves: they are about to fly apart.</summary>
    public void Part()
    {
        foreach (var piece in _pieces) piece.Part();
        // Without this the next late update would write to pieces that are gone.
        _pieces.Clear();
    }

    protected override void OnLateUpdate()
    {
        if (_pieces.Count == 0) return;
        // Worked out once, as all pieces are placed relative to this object.
        Matrix4x4.Invert(Transform.LocalToWorld, out var toBike);
        foreach (var piece in _pieces) piece.Follow(toBike);
    }

    static bool IsBlurring(MeshRenderer part) => part.GetComponentInParent<WheelBlur>() is { } wheel && (wheel.Tread == part || wheel.Haze == part);

    sealed class Piece
    {
        readonly MeshRenderer _whole;
        readonly MeshRenderer[] _parts;
        readonly Mesh _mesh;

        public Piece(SceneObject holder, Material material, MeshRenderer[] parts)
        {
            _parts = parts;
            var meshes = Array.ConvertAll(parts, static p => p.Mesh!);
            var triangles = new List<int>();
            var first = 0;
            foreach (var mesh in meshes)
            {
                // Corners count from the start of their own mesh, so they move up by the vertices
                // before it: after a mesh of 24, corner 5 becomes 29.
                foreach (var corner in mesh.Triangles) triangles.Add(first + corner);
                first += mesh.Vertices.Length;
            }
            // Places and normals stay zero until the first Follow; the other lists are final.
            // Where only some parts have colours, the rest are filled with white to keep one entry
            // per vertex.
            _mesh = holder.Own(new Mesh(holder.Name)
            {
                Vertices = new Vector3[first],
                Normals = new Vector3[first],
                Uv = Join(meshes, static m => m.Uv, default),
                Colors = Join(meshes, static m => m.Colors, Vector4.One),
                Surface = Join(meshes, static m => m.Surface, new Vector4(1, 1, 0, 0)),
                Triangles = [.. triangles],
            });
            _whole = holder.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow) = (_mesh, material, parts[0].CastsShadow));
            // Only the renderers go off; the transforms are still read in every Follow.
            foreach (var part in parts) part.Enabled = false;
        }

        public void Follow(in Matrix4x4 toBike)
        {
            // These arrays were sized once, so a part must keep a mesh with the same number of
            // vertices.
            var (places, normals) = (_mesh.Vertices, _mesh.Normals);
            var first = 0;
            foreach (var part in _parts)
            {
                // From the part to the world, then to the bike; the left matrix applies first.
                var matrix = part.Transform.LocalToWorld * toBike;
                var (own, ownNormals) = (part.Mesh!.Vertices, part.Mesh.Normals);
                for (var i = 0; i < own.Length; i++)
                {
                    places[first + i] = Vector3.Transform(own[i], matrix);
                    normals[first + i] = Vector3.TransformNormal(ownNormals[i], matrix);
                }
                first += own.Length;
            }
            // The arrays were changed in place, which the mesh has to be told.
            _mesh.MarkChanged();
        }

        public void Part()
        {
            _whole.SceneObject.Destroy();
            _whole.Enabled = false;
            // Right for all of them, since Merge took only enabled ones.
            foreach (var part in _parts) part.Enabled = true;
        }

        /// <summary>Empty when none of them has any.</summary>
        static T[] Join<T>(Mesh[] meshes, Func<Mesh, T[]> list, T missing) =>
            Array.TrueForAll(meshes, m => list(m).Length == 0)
                ? []
                : [.. meshes.SelectMany(m => list(m).Length > 0 ? list(m) : Enumerable.Repeat(missing, m.Vertices.Length))];
    }
}
