namespace Brackenride.Engine;

/// <summary>
/// There is one game at a time in a process. Whatever keeps a static reference into it says here how to let go,
/// so that the next game of the same process starts clean.
/// </summary>
public static class Statics
{
    static readonly List<Action> _resets = [];

    /// <summary>Asking again changes nothing.</summary>
    public static void ResetWithHost(Action reset)
    {
        lock (_resets)
            if (!_resets.Contains(reset)) _resets.Add(reset);
    }

    internal static void Reset()
    {
        // Letting go may make somebody ask who hadn't yet.
        for (var i = 0; i < _resets.Count; i++)
        {
            try { _resets[i](); }
            catch (Exception error) { Log.Exception(error, $"{_resets[i].Method.DeclaringType?.Name} could not let go of the game"); }
        }
        _resets.Clear();
    }
}
