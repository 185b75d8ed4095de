namespace Brackenride;

/// <summary>Brings back at the start what the player had muted: the sound manager itself only restores volumes.</summary>
public sealed class StoredMutes : Component
{
    protected override void OnStart()
    {
        if (SoundController.Instance is not { } sounds) return;
        if (SoundController.GetSoundFxIsMutedFromPlayerPrefs()) sounds.MuteSoundFx(true);
        if (SoundController.GetMusicIsMutedFromPlayerPrefs()) sounds.MuteMusic(true);
    }
}
