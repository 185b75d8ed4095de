namespace Brackenride.Engine;

/// <summary>A box: decks, walls, crates, trigger volumes.</summary>
public sealed class BoxCollider : Collider
{
    public Vector3 Size { get; set; } = Vector3.One;
}
