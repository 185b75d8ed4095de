namespace Brackenride;

/// <summary>Turns what a picture on a page shows, for hands that begin there.</summary>
public sealed class OneAxisGarageCameraHandlerUI : OneAxisGarageCameraHandler
{
    /// <summary>Without one, a hand can begin anywhere.</summary>
    public RectTransform? rotationTargetRect;

    protected override bool IsOnPicture(Vector3 pointer) => rotationTargetRect.IfExists() is not { } rect || rect.Contains(new Vector2(pointer.X, pointer.Y));
}
