namespace Brackenride;

/// <summary>Desktops lie still, whatever happens.</summary>
sealed class NoHaptics : IHaptics
{
    public bool IsOn { set { } }

    public void Impact() { }
}
