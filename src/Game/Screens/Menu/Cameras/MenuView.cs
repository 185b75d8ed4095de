namespace Brackenride;

/// <summary>One view of the menu: a virtual camera in one of its places.</summary>
public sealed class MenuView : Component
{
    internal StagePose Pose = null!;
    internal MenuPlace Place = null!;

    /// <summary>Learns where the picture comes from.</summary>
    internal MenuLens Lens = null!;

    /// <summary>The picture glides within a place, and jumps to another.</summary>
    protected override void OnEnable() => GetComponent<VirtualCamera>()!.BlendTime = Lens.Place == Place ? null : 0;
}
