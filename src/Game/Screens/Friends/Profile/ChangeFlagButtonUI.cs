/*
 * Looks up the flag by the stored country code each time it is enabled. A press queues the popup
 * and hooks SetFlag to its FlagChanged, so a new choice shows at once, without another enable.
 */
namespace Brackenride;

/// <summary>Shows the player's flag, and opens the choice of another.</summary>
public sealed class ChangeFlagButtonUI : Component
{
    public GenericButton flagButton = null!;
    public Image flagImage = null!;

    public void OnFlagButtonPressed() =>
        PopupController.Instance?.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.ChangeFlag,
            OnContentCreated: content => (content as ChangeFlagContentUI)?.FlagChanged += SetFlag));

    public void SetFlag(Sprite flag) => flagImage.Sprite = flag;

    protected override void OnCreate() => flagButton.AddListener(OnFlagButtonPressed);

    protected override void OnEnable() => SetFlag(GameData.Instance.GetFlagSprite(LocalDataManager.Instance.CountryCode));
}
