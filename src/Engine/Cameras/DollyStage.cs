namespace Brackenride.Engine;

/// <summary>Puts a virtual camera on rails, where it stands until somebody moves it on.</summary>
public sealed class DollyStage
{
    public CameraRail? Rail { get; set; }

    /// <summary>The part of the way that lies behind it: 0 is the start of the rail, 1 its end.</summary>
    public float PathPosition { get; set; }
}
