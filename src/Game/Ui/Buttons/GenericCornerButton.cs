namespace Brackenride;

/// <summary>A button at a corner of the page, which leads on or back. It leaves the keys to the page's own buttons.</summary>
public sealed class GenericCornerButton : GenericButton
{
    public GenericCornerButton() => AutoSetInputListener = false;
}
