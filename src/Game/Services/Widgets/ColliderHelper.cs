namespace Brackenride;

/// <summary>Says when something with a certain tag comes into its trigger.</summary>
public sealed class ColliderHelper : Component
{
    public string detectTag = "";

    public Listeners Entered { get; } = new();

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == detectTag) Entered.Raise();
    }
}
