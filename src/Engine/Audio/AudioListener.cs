namespace Brackenride.Engine;

/// <summary>The ears of the player. It sits on the camera; without one, every sound is heard from nearby.</summary>
public sealed class AudioListener : Component
{
    static readonly List<AudioListener> _listeners = [];

    /// <summary>The one that hears: the last that was switched on.</summary>
    public static AudioListener? Current => _listeners.Count > 0 ? _listeners[^1] : null;

    protected internal override void OnEnable() => _listeners.Add(this);

    protected internal override void OnDisable() => _listeners.Remove(this);
}
