namespace Brackenride.Engine;

/// <summary>What a component hears when one of its colliders touches something solid. Valid only during the call.</summary>
public sealed class Collision
{
    public Collider Own { get; internal set; } = null!;

    public Collider Other { get; internal set; } = null!;

    public int ContactCount { get; internal set; }

    /// <summary>How hard the other pushed the own one away in this step, in newton seconds: a crate that lands is hit much harder than one that lies.</summary>
    public Vector3 Impulse { get; internal set; }

    internal Contact[] Contacts { get; } = new Contact[10];

    public Contact GetContact(int index) => Contacts[index];
}
