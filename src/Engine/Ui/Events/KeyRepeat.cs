namespace Brackenride.Engine;

/// <summary>Lets a key that is held count again and again, and at once whenever another one is.</summary>
struct KeyRepeat<T> where T : struct, IEquatable<T>
{
    /// <summary>Seconds until a held key repeats, and between repeats.</summary>
    const float First = 0.5f, Next = 0.1f;

    T _held;
    float _nextTime;

    /// <summary>Whatever is held now counts no more, until it is pressed anew.</summary>
    public void Drop() => _nextTime = float.PositiveInfinity;

    /// <param name="held">What is held now; the default value stands for nothing.</param>
    public bool IsDue(T held)
    {
        var isNew = !held.Equals(_held);
        _held = held;
        if (held.Equals(default) || (!isNew && Time.RealNow < _nextTime)) return false;
        _nextTime = Time.RealNow + (isNew ? First : Next);
        return true;
    }
}
