namespace Brackenride;

/// <summary>For what a page of the menu has along its lower edge.</summary>
public sealed class BottomBar : FadingBar
{
    public void Show() => Appear();
}
