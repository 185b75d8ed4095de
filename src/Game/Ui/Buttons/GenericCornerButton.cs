namespace Brackenride;

/// <summary>
/// A button at a corner of the page, which leads on or back. It can be as high as the page has room for, and leaves the keys to the page's own buttons.
/// </summary>
public sealed class GenericCornerButton : GenericButton
{
    public GenericCornerButton() => AutoSetInputListener = false;

    /// <summary>Gives it the corners that belong to its height.</summary>
    public void SetButtonSlant()
    {
        var radius = PushButton.RadiusOf(this.Rect().Size.Y);
        Face?.Style = Face.Style with { Radius = radius };
        Lip?.Style = Lip.Style with { Radius = radius };
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(FitCorners());
    }

    /// <summary>The page has to lay it out first.</summary>
    IEnumerator<Wait?> FitCorners()
    {
        yield return null;
        SetButtonSlant();
    }
}
