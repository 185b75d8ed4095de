using Jitter2.Dynamics.Constraints;

namespace Brackenride.Engine;

/// <summary>Ties the body on its object to another one, or to the place where it is. Destroying it sets them free.</summary>
public abstract class Joint : Component
{
    internal static bool AreJoined(Rigidbody? a, Rigidbody? b) => false;
}
