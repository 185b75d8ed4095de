namespace Brackenride.Engine;

/// <summary>
/// How fast game time runs. Whoever wants it slower asks in his own name, and the slowest wish holds:
/// so a slow-motion zone cannot end the pause that the player asked for.
/// </summary>
public static class TimeScale
{
    static readonly List<(object Owner, float Scale)> _wishes = [];

    public static float Current { get; private set; } = 1;

    public static void Set(object owner, float scale)
    {
        Forget(owner);
        if (scale != 1) _wishes.Add((owner, scale));
        Combine();
    }

    public static void Release(object owner)
    {
        Forget(owner);
        Combine();
    }

    /// <summary>A zone that goes with its level must not leave the next one in slow motion.</summary>
    internal static void ForgetDestroyedOwners()
    {
        if (_wishes.RemoveAll(static w => w.Owner is EngineObject { IsDestroyed: true }) > 0) Combine();
    }

    internal static void Reset()
    {
        _wishes.Clear();
        Current = 1;
    }

    static void Forget(object owner)
    {
        for (var i = _wishes.Count - 1; i >= 0; i--)
            if (ReferenceEquals(_wishes[i].Owner, owner)) _wishes.RemoveAt(i);
    }

    static void Combine()
    {
        var slowest = _wishes.Count == 0 ? 1 : float.MaxValue;
        foreach (var (_, scale) in _wishes) slowest = Math.Min(slowest, Math.Max(0, scale));
        Current = slowest;
    }
}
