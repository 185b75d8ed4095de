namespace Brackenride;

/// <summary>While it is there, all cameras take its upright for theirs: on a tilted track the picture leans along with it.</summary>
public sealed class OverrideWorldUp : Component
{
    static CameraBrain? Brain => CameraController.Instance?.GetComponent<CameraBrain>() ?? Scenes.FindFirst<CameraBrain>();

    protected override void OnEnable() => Brain?.WorldUpOverride = Transform;

    protected override void OnDisable() => Brain?.WorldUpOverride = null;
}
