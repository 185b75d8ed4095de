/*
 * Holds the unfinished routines in one shared list. Start runs a routine to its first wait at once
 * and lists it only if it is still going; Resume then offers it each turn. Stopped routines stay
 * listed until Resume or Reset clears them out.
 */
namespace Brackenride.Engine;

/// <summary>All routines that are under way, in the order in which they were started.</summary>
static class Routines
{
    static readonly List<Routine> _running = [];

    public static Routine Start(Component owner, IEnumerator<Wait?> steps)
    {
        var routine = new Routine(owner, steps);
        if (!owner.Exists() || !owner.SceneObject.IsActive)
        {
            Log.Error($"A routine could not start because '{owner.SceneObject?.Name}' is not active.");
            routine.Stop();
            return routine;
        }
        routine.Advance();
        if (!routine.IsOver) _running.Add(routine);
        return routine;
    }

    public static void StopAllOf(Component owner)
    {
        for (var i = 0; i < _running.Count; i++)
            if (_running[i].Owner == owner) _running[i].Stop();
    }

    public static void Resume(Wait.Turn turn)
    {
        // A resumed routine may start others, which lengthens the list and would break a foreach.
        // Removal waits until after the loop, so indices hold.
        for (var i = 0; i < _running.Count; i++) _running[i].Resume(turn);
        _running.RemoveAll(static r => r.IsOver);
    }

    public static void Reset()
    {
        foreach (var routine in _running) routine.Stop();
        _running.Clear();
    }
}
