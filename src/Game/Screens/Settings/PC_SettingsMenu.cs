namespace Brackenride;

/// <summary>The page for picture, sound and controls.</summary>
public sealed partial class PC_SettingsMenu : Component
{
    /// <summary>A screen's width and height in pixels.</summary>
    public sealed class ResolutionValue
    {
        public int w;
        public int h;
    }
}
