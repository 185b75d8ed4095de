namespace Brackenride;

/// <summary>Gives its element the proportions of a picture, as large as another element allows.</summary>
public sealed class KeepRatio : Component
{
    /// <summary>Covers all of the other element, fits into it, or takes one of its sides.</summary>
    public enum Mode { FullSample, FullObject, FullWidth, FullHeight }

    public RectTransform SampleRect { get; set; } = null!;

    public Mode Mode1 { get; set; }

    /// <summary>Width and height.</summary>
    public Vector2 SampleRatio { get; set; } = Vector2.One;

    public bool PlayOnCreate { get; set; } = true;

    public void Resize()
    {
        var (room, ratio) = (SampleRect.Size, SampleRatio.X / SampleRatio.Y);
        var takesWidth = Mode1 switch
        {
            Mode.FullSample => ratio < room.X / room.Y,
            Mode.FullObject => ratio > room.X / room.Y,
            _ => Mode1 == Mode.FullWidth,
        };
        var rect = this.Rect();
        rect.AnchorMin = rect.AnchorMax = new Vector2(0.5f);
        rect.SizeDelta = takesWidth ? new Vector2(room.X, room.X / ratio) : new Vector2(room.Y * ratio, room.Y);
    }

    protected override void OnStart()
    {
        if (PlayOnCreate) Resize();
    }
}
