/*
 * Passes an event to the components of a collider's object and of its body's object, if that is
 * another one. Any asks beforehand whether somebody listens, with the same test that Tell applies
 * to each component.
 */
namespace Brackenride.Engine;

/// <summary>Tells components what their object's colliders have met.</summary>
static class Hooks
{
    /// <summary>Speaks to the collider's own object and to that of the body to which it belongs.</summary>
    public static void Tell<T>(Collider own, T what, string hook, Func<Callbacks, bool> isWanted, Action<Component, T> call)
    {
        // Read before the first call, because a listener may change what the collider belongs to.
        var body = own.Body?.SceneObject;
        Tell(own.SceneObject, what, hook, isWanted, call);
        if (body is not null && body != own.SceneObject) Tell(body, what, hook, isWanted, call);
    }

    public static bool Any(Collider own, Func<Callbacks, bool> isWanted) =>
        Any(own.SceneObject, isWanted) || own.Body?.SceneObject is { } body && body != own.SceneObject && Any(body, isWanted);

    public static bool Any(SceneObject target, Func<Callbacks, bool> isWanted)
    {
        var components = target.Components;
        for (var i = 0; i < components.Count; i++)
            if (isWanted(components[i].Callbacks)) return true;
        return false;
    }

    static void Tell<T>(SceneObject target, T what, string hook, Func<Callbacks, bool> isWanted, Action<Component, T> call)
    {
        var components = target.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            // Tested right before each call, so that a component destroyed by an earlier listener
            // hears nothing.
            if (component.IsDestroyed || component.HasFailed || !isWanted(component.Callbacks)) continue;
            // A failing listener is logged and the others still hear.
            try { call(component, what); }
            catch (Exception error) { Log.Exception(error, $"{component.GetType().Name}.{hook} of '{target.Name}' failed"); }
        }
    }
}
