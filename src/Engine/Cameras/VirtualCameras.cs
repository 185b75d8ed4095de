/*
 * Keeps a list that cameras join and leave, and scans it on request, so changed priorities need no
 * re-sorting.
 */
namespace Brackenride.Engine;

/// <summary>The virtual cameras that are switched on.</summary>
static class VirtualCameras
{
    public static readonly List<VirtualCamera> All = [];

    public static void Add(VirtualCamera camera)
    {
        // The host's end empties the list and forgets this wish, so the first camera afterwards
        // must ask again.
        if (All.Count == 0) Statics.ResetWithHost(All.Clear);
        All.Add(camera);
    }

    public static void Remove(VirtualCamera camera) => All.Remove(camera);

    public static VirtualCamera? Highest()
    {
        VirtualCamera? highest = null;
        // Of priorities 10, 20 and 20, the 20 with the larger Raised wins.
        foreach (var camera in All)
            if (highest is null || camera.Priority > highest.Priority || (camera.Priority == highest.Priority && camera.Raised > highest.Raised))
                highest = camera;
        return highest;
    }
}
