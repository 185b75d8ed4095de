/*
 * Look hangs in the frame loop's layout phase only while there are listeners. It tests a
 * listener's renderer against the main camera's view and calls the listener just when the answer
 * differs from what _seen remembers.
 */
namespace Brackenride.Engine;

/// <summary>Tells components when their object comes into the main camera's picture and when it leaves, with or without a window.</summary>
static class VisibilityWatch
{
    static readonly List<Component> _listeners = [];
    static readonly HashSet<Component> _seen = [];

    public static void Add(Component listener)
    {
        if (_listeners.Count == 0) FrameLoop.Add(FramePhase.Layout, Look);
        _listeners.Add(listener);
    }

    public static void Remove(Component listener)
    {
        _listeners.Remove(listener);
        // Forgotten without a call to OnBecameInvisible; if added again, it starts as unseen.
        _seen.Remove(listener);
        if (_listeners.Count == 0) FrameLoop.Remove(FramePhase.Layout, Look);
    }

    static void Look()
    {
        var camera = Camera.Main;
        var view = camera is null ? default : new View(camera, camera.Aspect);
        for (var i = _listeners.Count - 1; i >= 0; i--)
        {
            // Whoever was told before may have taken others along.
            if (i >= _listeners.Count) continue;
            var listener = _listeners[i];
            var renderer = listener.GetComponent<Renderer>();
            // With no camera or no active renderer the answer is no, so a listener seen before is
            // told that it left.
            var isSeen = camera is not null && renderer is { IsActiveAndEnabled: true } && view.Sees(renderer.WorldBounds);
            if (isSeen == _seen.Contains(listener)) continue;
            if (isSeen)
            {
                // Noted before the call, so that a listener removing itself there leaves no entry
                // behind.
                _seen.Add(listener);
                listener.Call(static c => c.OnBecameVisible(), nameof(Component.OnBecameVisible));
            }
            else
            {
                _seen.Remove(listener);
                listener.Call(static c => c.OnBecameInvisible(), nameof(Component.OnBecameInvisible));
            }
        }
    }
}
