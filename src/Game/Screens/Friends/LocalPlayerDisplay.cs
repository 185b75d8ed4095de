namespace Brackenride;

/// <summary>Says how the player is called, also when that changes.</summary>
public sealed class LocalPlayerDisplay : Component
{
    public Text nameText = null!;

    protected override void OnCreate() => LocalProfileProvider.NameChanged += OnNameChanged;

    protected override void OnEnable() => OnNameChanged(PlayerPrefsHelper.PlayerName);

    protected override void OnDestroy() => LocalProfileProvider.NameChanged -= OnNameChanged;

    void OnNameChanged(string name) => nameText.Value = name.ShownName();
}
