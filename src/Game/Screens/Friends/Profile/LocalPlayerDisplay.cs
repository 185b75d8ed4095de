/*
 * Takes name and flag from storage when enabled and from LocalProfileProvider's events after that.
 * The subscriptions last from creation to destruction, so changes arrive even while it is
 * disabled.
 */
namespace Brackenride;

/// <summary>Says how the player is called and what flag he rides under, also when that changes.</summary>
public sealed class LocalPlayerDisplay : Component
{
    public Text nameText = null!;

    internal Image? Flag;

    protected override void OnCreate()
    {
        LocalProfileProvider.NameChanged += OnNameChanged;
        LocalProfileProvider.FlagChanged += OnFlagChanged;
    }

    protected override void OnEnable()
    {
        OnNameChanged(PlayerPrefsHelper.PlayerName);
        OnFlagChanged(LocalDataManager.Instance.CountryCode);
    }

    protected override void OnDestroy()
    {
        LocalProfileProvider.NameChanged -= OnNameChanged;
        LocalProfileProvider.FlagChanged -= OnFlagChanged;
    }

    void OnNameChanged(string name) => nameText.Value = name.ShownName();

    /// <summary>
    /// Without an image the sprite isn't even looked up.
    /// </summary>
    void OnFlagChanged(string? flag) => Flag?.Sprite = GameData.Instance.GetFlagSprite(flag);
}
