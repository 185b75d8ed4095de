/*
 * Draws a straight line between two transforms: the line renderer is found or added once at the
 * start, while its two points are set anew in each frame.
 */
namespace Brackenride;

/// <summary>A straight rope between two things that move.</summary>
public sealed class BungeeRope : Component
{
    public Transform StartPos = null!, EndPos = null!;
    public float Width = 0.15f;
    public Material? Material;

    LineRenderer _line = null!;

    protected override void OnStart()
    {
        _line = GetComponent<LineRenderer>() ?? SceneObject.AddComponent<LineRenderer>();
        (_line.StartWidth, _line.EndWidth, _line.Material) = (Width, Width, Material);
    }

    protected override void OnUpdate() => _line.SetPoints([StartPos.Position, EndPos.Position]);
}
