namespace Brackenride.Engine;

/// <summary>Keeps an element over a place in the world, such as a name over its rider. While the place lies behind the camera it is hidden.</summary>
public sealed class WorldAnchor : Component
{
    static readonly List<WorldAnchor> _all = [];

    /// <summary>What it follows; without one, the offset itself is the place.</summary>
    public Transform? Target { get; set; }

    /// <summary>Metres from the target, in the directions of the world.</summary>
    public Vector3 Offset { get; set; }

    /// <summary>The camera that shows the place; the main one where none is named.</summary>
    public Camera? Camera { get; set; }

    protected internal override void OnEnable() => _all.Add(this);

    protected internal override void OnDisable()
    {
        _all.Remove(this);
        this.Rect().IsOutOfSight = false;
    }

    /// <summary>Once the cameras stand where they will be drawn from.</summary>
    internal static void FollowAll()
    {
        foreach (var anchor in _all) anchor.Follow();
    }

    void Follow()
    {
        var rect = this.Rect();
        var camera = Camera.IfExists() ?? Camera.Main;
        var place = camera?.WorldToScreen((Target.IfExists()?.Position ?? Vector3.Zero) + Offset) ?? -Vector3.UnitZ;
        rect.IsOutOfSight = place.Z <= 0;
        place.Z = 0;
        if (!rect.IsOutOfSight && rect.Position != place) rect.Position = place;
    }
}
