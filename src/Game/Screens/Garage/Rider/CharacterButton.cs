using System.Globalization;

namespace Brackenride;

/// <summary>
/// One of the riders who ride for the player. Whoever chooses him sees him in the garage. A locked one is earned by an ad, and where there are none by
/// the player's level.
/// </summary>
public sealed class CharacterButton : Component
{
    const int LevelsPerRider = 2;

    static readonly string[] _names = ["Gangster", "Male Biker", "Female Biker", "Green Biker", "Red Biker"];

    public int id;

    /// <summary>On a rider who is locked, and on the one who rides.</summary>
    public SceneObject lockView = null!, selectView = null!;

    public CustomizePlayerUI controller = null!;

    internal GenericButton Button = null!;
    internal Image Portrait = null!;

    /// <summary>What a locked one asks for.</summary>
    internal Text Requirement = null!;

    /// <summary>On one whom a level has brought and who hasn't ridden yet.</summary>
    internal SceneObject NotificationIndicator = null!;

    public static int Count => _names.Length;

    public string charName => _names[id];

    public bool isLock { get; private set; }

    /// <summary>The player level that brings him.</summary>
    internal int NeededLevel => LevelsPerRider * id;

    string UnlockedKey => "Char_" + id.ToString(CultureInfo.InvariantCulture);

    public void OnClick() => CallAdsManager.ShowInter(ConstAds.Character_Select, OnSelectChar);

    public void OnSelectChar()
    {
        var isMeant = controller.ItemInfoBox.selectChar == this;
        CharacterMoveMenu.Instance?.CreateCharacter(id);
        if (!isLock) Choose();
        controller.OnRiderShown(this);
        TrackingControl.instance?.SendShopPreviewEvent("character", "ads", charName);
        if (isMeant && CallAdsManager.HasRewards) controller.ItemInfoBox.OnAdsUnlock();
    }

    public void OnUnlockCharacter()
    {
        ShowLock(false);
        Choose();
        TrackingControl.instance?.SendShopUnlockEvent("character", "ads", charName);
    }

    protected override void OnCreate() => Button.AddListener(OnClick);

    protected override void OnEnable()
    {
        Portrait.Sprite ??= Pictures.Of(RiderTemplates.OwnLookOf(id));
        var isNew = id != 0 && Preferences.GetInt(UnlockedKey) == 0;
        ShowLock(isNew && (CallAdsManager.HasRewards || LocalDataManager.Instance.PlayerLevel < NeededLevel));
        NotificationIndicator.SetActive(isNew && !isLock);
        selectView.SetActive(RiderTemplates.Chosen == id);
    }

    void ShowLock(bool isLocked)
    {
        isLock = isLocked;
        lockView.SetActive(isLocked);
        Requirement.Value = CallAdsManager.HasRewards ? "Ad" : $"LVL {NeededLevel}";
        Portrait.Color = isLocked ? Palette.OutOfReach : Vector4.One;
    }

    /// <summary>A rider who has ridden for the player stays his, also when other ways to earn him come.</summary>
    void Choose()
    {
        Preferences.SetInt(UnlockedKey, 1);
        NotificationIndicator.SetActive(false);
        RiderTemplates.Chosen = id;
        var isFemale = RiderTemplates.OwnLookOf(id).Figure.IsFemale;
        LocalDataManager.Instance.SelectedBodyType = (int)(isFemale
            ? CharacterVisualController.CharacterBodyType.Female
            : CharacterVisualController.CharacterBodyType.Male);
        ItemDataManager.Instance.TakeOffWhatIsNotFor(isFemale);
        controller.ActiveButtons(this);
    }
}
