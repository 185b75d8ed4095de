using System.Globalization;

namespace Brackenride;

/// <summary>One of the riders who ride for the player. Whoever chooses him sees him in the garage, and a locked one can be earned.</summary>
public sealed class CharacterButton : Component
{
    static readonly string[] _names = ["Gangster", "Male Biker", "Female Biker", "Green Biker", "Red Biker"];

    public int id;

    /// <summary>On a rider who is locked, and on the one who rides.</summary>
    public SceneObject lockView = null!, selectView = null!;

    public CustomizePlayerUI controller = null!;

    internal GenericButton Button = null!;
    internal Image Portrait = null!;

    public static int Count => _names.Length;

    public string charName => _names[id];

    public bool isLock { get; private set; }

    string UnlockedKey => "Char_" + id.ToString(CultureInfo.InvariantCulture);

    public void OnClick() => CallAdsManager.ShowInter(ConstAds.Character_Select, OnSelectChar);

    public void OnSelectChar()
    {
        var isMeant = controller.ItemInfoBox.selectChar == this;
        CharacterMoveMenu.Instance?.CreateCharacter(id);
        if (!isLock) Choose();
        controller.OnRiderShown(this);
        TrackingControl.instance?.SendShopPreviewEvent("character", "ads", charName);
        if (isMeant) controller.ItemInfoBox.OnAdsUnlock();
    }

    public void OnUnlockCharacter()
    {
        Preferences.SetInt(UnlockedKey, 1);
        ShowLock(false);
        Choose();
        TrackingControl.instance?.SendShopUnlockEvent("character", "ads", charName);
    }

    protected override void OnCreate() => Button.AddListener(OnClick);

    protected override void OnEnable()
    {
        Portrait.Sprite ??= Pictures.Of(RiderTemplates.OwnLookOf(id));
        ShowLock(id != 0 && Preferences.GetInt(UnlockedKey) == 0);
        selectView.SetActive(RiderTemplates.Chosen == id);
    }

    void ShowLock(bool isLocked)
    {
        isLock = isLocked;
        lockView.SetActive(isLocked);
        Portrait.Color = isLocked ? Palette.OutOfReach : Vector4.One;
    }

    void Choose()
    {
        RiderTemplates.Chosen = id;
        var isFemale = RiderTemplates.OwnLookOf(id).Figure.IsFemale;
        LocalDataManager.Instance.SelectedBodyType = (int)(isFemale ? CharacterVisualController.CharacterBodyType.Female : CharacterVisualController.CharacterBodyType.Male);
        ItemDataManager.Instance.TakeOffWhatIsNotFor(isFemale);
        controller.ActiveButtons(this);
    }
}
