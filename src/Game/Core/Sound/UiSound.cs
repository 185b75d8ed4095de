namespace Brackenride;

/// <summary>The sounds of controls; each is an index into <see cref="SoundController.UiSoundClips"/>.</summary>
public enum UiSound
{
    Null = 0,
    Button = 1,
    ReceiveCoins = 2,
    ReceiveGems = 3,
    PopupOpen = 4,
    PopupClose = 5,
    Denied = 6,
}
