namespace Brackenride;

/// <summary>Gives a control its sound.</summary>
public sealed class PlayUiSound : Component
{
    public UiSound SFX = UiSound.Button;

    public void PlaySound() => SoundController.Instance?.PlayUiSound(SFX);
}
