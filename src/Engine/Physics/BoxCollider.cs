using Jitter2.Collision.Shapes;

namespace Brackenride.Engine;

/// <summary>A box: decks, walls, crates, trigger volumes.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set { field = value; Reshape(); } } = Vector3.One;

    /// <summary>Takes the place and size of what is seen.</summary>
    public void FitTo(Mesh mesh) => (Center, Size) = (mesh.Bounds.Center, mesh.Bounds.Size);

    private protected override RigidBodyShape CreateCore(Vector3 scale)
    {
        var size = Vector3.Abs(Size) * scale;
        return new BoxShape(AtLeastSomething(size.X), AtLeastSomething(size.Y), AtLeastSomething(size.Z));
    }
}
