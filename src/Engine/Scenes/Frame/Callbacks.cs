/*
 * Finds by reflection which hooks a component type overrides, and keeps the answer for later
 * components of that type. Component.Attach fetches it; FrameLoop.Enter and Leave then read the
 * same unchanging flags, so a component leaves just the lists it joined.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Brackenride.Engine;

/// <summary>Which hooks a type of component overrides, so that the frame visits only those who listen.</summary>
sealed class Callbacks
{
    static readonly ConcurrentDictionary<Type, Callbacks> _known = [];

    public readonly int Order;
    public readonly bool PhysicsStep, Update, Animate, LateUpdate, TriggerStay, Collision, Visibility, Quit;

    Callbacks(Type type)
    {
        Order = type.GetCustomAttribute<RunOrderAttribute>()?.Order ?? 0;
        PhysicsStep = Overrides(type, nameof(Component.OnPhysicsStep));
        Update = Overrides(type, nameof(Component.OnUpdate));
        Animate = Overrides(type, nameof(Component.OnAnimate));
        LateUpdate = Overrides(type, nameof(Component.OnLateUpdate));
        TriggerStay = Overrides(type, nameof(Component.OnTriggerStay));
        Collision = Overrides(type, nameof(Component.OnCollisionStay)) || Overrides(type, nameof(Component.OnCollisionEnter));
        Visibility = Overrides(type, nameof(Component.OnBecameVisible)) || Overrides(type, nameof(Component.OnBecameInvisible));
        Quit = Overrides(type, nameof(Component.OnQuit));
    }

    /// <summary>
    /// Threads that ask at the same moment may each build an instance, but all get the one that was
    /// stored.
    /// </summary>
    public static Callbacks Of(Type type) => _known.GetOrAdd(type, static t => new Callbacks(t));

    /// <summary>
    /// An override inherited from a class between counts too. Hook names must stay free of
    /// overloads, or GetMethod throws for ambiguity.
    /// </summary>
    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType != typeof(Component);
}
