namespace Brackenride;

/// <summary>Fills the page: with plain colours until its picture is painted.</summary>
public sealed class LoadingSky : Graphic
{
    public Texture Picture = null!;
    public BoxStyle First;

    protected override void Draw(Rectangle area)
    {
        if (Picture.IsReady) Canvas2D.Image(Picture, area, Color);
        else Canvas2D.Box(area, First);
    }
}
