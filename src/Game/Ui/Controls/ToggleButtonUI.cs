/*
 * Ties a toggle to the one setting that OwnType names. GetIsToggled copies the stored setting into
 * the toggle whenever the component is enabled, and SetToggleStatus writes the toggle's changes
 * back. Sound and music are stored as muted, so both directions negate them, while ghosts and
 * notifications are copied as they are.
 */
namespace Brackenride;

/// <summary>A switch for one of the player's settings.</summary>
public sealed class ToggleButtonUI : Component
{
    public enum ToggleButtonType { SFX = 0, Music = 1, Ghost = 2, Notification = 3 }

    public ToggleButtonType OwnType;

    /// <summary>Shows it, and is clicked.</summary>
    public Toggle Toggle = null!;

    /// <summary>Takes the setting as it is now, whoever changed it.</summary>
    public void GetIsToggled()
    {
        // Without a sound controller, the two sound cases don't match and their toggles keep the
        // state they have.
        var isMuteKnown = SoundController.Instance is not null;
        switch (OwnType)
        {
            case ToggleButtonType.SFX when isMuteKnown:
                Toggle.SetSilently(!SoundController.GetSoundFxIsMutedFromPlayerPrefs());
                break;
            case ToggleButtonType.Music when isMuteKnown:
                Toggle.SetSilently(!SoundController.GetMusicIsMutedFromPlayerPrefs());
                break;
            case ToggleButtonType.Ghost:
                Toggle.SetSilently(PlayerPrefsHelper.UseGhosts);
                break;
            case ToggleButtonType.Notification:
                Toggle.SetSilently(PlayerPrefsHelper.NotificationsEnabled);
                break;
            // Sound and music come this far only when there is no controller, which is no error.
            // The pattern lets them pass without a message, so just a type that this switch
            // doesn't know is logged.
            case not (ToggleButtonType.SFX or ToggleButtonType.Music):
                Log.Error("This toggle type is not supported! " + OwnType);
                break;
        }
    }

    protected override void OnCreate() => Toggle.Changed.Add(SetToggleStatus);

    protected override void OnEnable() => GetIsToggled();

    void SetToggleStatus(bool isOn)
    {
        switch (OwnType)
        {
            case ToggleButtonType.SFX:
                SoundController.Instance?.MuteSoundFx(!isOn);
                break;
            case ToggleButtonType.Music:
                SoundController.Instance?.MuteMusic(!isOn);
                break;
            case ToggleButtonType.Ghost:
                PlayerPrefsHelper.UseGhosts = isOn;
                break;
            case ToggleButtonType.Notification:
                PlayerPrefsHelper.NotificationsEnabled = isOn;
                break;
        }
    }
}
