namespace Brackenride;

/// <summary>Dresses a rider: in what the player wears, in what an opponent wore, or in what is just being tried on.</summary>
public sealed class CharacterVisualController : Component
{
    static readonly int _slots = Enum.GetValues<ItemEquipmentSlot>().Length;

    /// <summary>What each slot wears; empty until there is a wardrobe.</summary>
    int[] _wornItems = [];

    bool _isGhost;

    /// <summary>Moods and gestures, for riders who have any.</summary>
    public CharacterAnimationController? CharacterAnimationController;

    public bool IsMale = true;
    public bool ShouldInitializeUsingStart = true;
    public bool ShouldReWearPlayerItemsOnEnable;

    /// <summary>Whether this is the player's rider, whose body type is saved.</summary>
    public bool useLocaldata = true;

    internal RiderOutfit Outfit = null!;

    public enum CharacterBodyType { Male = 0, Female = 1 }

    public enum CharacterAnimations { NewHelmet = 0, NewTorso = 1, NewLegs = 2 }

    /// <summary>The rider in what he brings along: what he wears goes on top.</summary>
    public RiderLook OwnLook
    {
        get;
        set
        {
            field = value;
            IsMale = !value.Figure.IsFemale;
            if (_wornItems.Length > 0) ShowWornItems();
        }
    } = new();

    bool IsInitialized => _wornItems.Length > 0;

    public void Initialize()
    {
        if (!_isGhost && useLocaldata && LocalDataManager.Instance.IfExists() is { } data)
            IsMale = !OwnLook.Figure.IsFemale && data.SelectedBodyType == (int)CharacterBodyType.Male;
        if (ItemDataManager.Instance is not { } wardrobe) return;
        if (!_isGhost) _wornItems = [.. wardrobe.PlayerWornItems];
        SetGenderSpecificValues(switchGender: false);
    }

    /// <summary>Shows who rode a drive. He never changes what the player owns.</summary>
    public void SetGhost(TrackData drive)
    {
        _isGhost = true;
        var (isMale, items) = (drive.Profile?.IsMale ?? true, drive.Profile?.Items);
        // Somebody of the other sex is somebody else, with a body of his or her own.
        if (OwnLook.Figure.IsFemale == isMale) OwnLook = RiderLooks.Someone(isMale);
        IsMale = isMale;
        _wornItems = items is { Length: > 0 } ? [.. items.Take(_slots)] : ItemDataManager.GetDefaultCharacter();
        Initialize();
    }

    /// <param name="setGender">Shows the item as this body type wears it.</param>
    public void EquipItem(int id, ItemEquipmentSlot slot, bool saveAsEquipped = false, bool animateEquip = false, CharacterBodyType? setGender = null)
    {
        if ((int)slot >= _wornItems.Length)
        {
            Log.Error("WTF slot is too big!");
            return;
        }
        _wornItems[(int)slot] = id;
        ShowWornItems();
        if (setGender is { } bodyType) Outfit.SetFemaleShape(bodyType == CharacterBodyType.Female);
        if (saveAsEquipped && !_isGhost) ItemDataManager.Instance?.SetWornItemToSlot(id, slot);
        if (animateEquip) AnimateOnEquipping(slot);
    }

    /// <summary>One item for each slot, and none of it for good.</summary>
    public void ForceWearItems(int[] ids)
    {
        if (!IsInitialized) _wornItems = ItemDataManager.GetDefaultCharacter();
        for (var slot = 0; slot < ids.Length; slot++) EquipItem(ids[slot], (ItemEquipmentSlot)slot);
    }

    public void EquipBackToPreviouslyEquippedItem(ItemEquipmentSlot slot)
    {
        if (IsInitialized && ItemDataManager.Instance is { } wardrobe) EquipItem(wardrobe.GetItemIdOfCurrentlyWornItemInSlot(slot), slot);
    }

    public void SetGenderTo(bool isMale) => SetGenderSpecificValues(switchGender: isMale != IsMale);

    public void SetGenderSpecificValues(bool switchGender)
    {
        if (switchGender)
        {
            IsMale = !IsMale;
            if (!_isGhost && useLocaldata)
                LocalDataManager.Instance.IfExists()?.SelectedBodyType = (int)(IsMale ? CharacterBodyType.Male : CharacterBodyType.Female);
        }
        SetMeshesAccordingToWornItems();
        CharacterAnimationController?.SetGenderSpecificValues(IsMale);
    }

    /// <summary>
    /// What was cut for the other body type gives way to the rider's own clothes.
    /// Only the player's rider records that: somebody who is merely shown changes nobody's wardrobe.
    /// </summary>
    public void SetMeshesAccordingToWornItems()
    {
        if (ItemDataManager.Instance is not { } wardrobe) return;
        foreach (var item in wardrobe.GetPlayerWornItemDatas(_wornItems))
            if (!item.Fits(isFemale: !IsMale)) EquipItem(0, item.EquipmentSlot, saveAsEquipped: useLocaldata);
        ShowWornItems();
    }

    public void DisableAllTorsoRenderers() => Hide(RiderSlot.Torso);

    public void DisableHead() => Hide(RiderSlot.Head);

    public void AnimateOnEquipping(ItemEquipmentSlot slot)
    {
        if (slot == ItemEquipmentSlot.Head) StartAnimationOnCharacter(CharacterAnimations.NewHelmet);
        else if (slot == ItemEquipmentSlot.Torso) StartAnimationOnCharacter(CharacterAnimations.NewTorso);
        else if (slot == ItemEquipmentSlot.Legs) StartAnimationOnCharacter(CharacterAnimations.NewLegs);
    }

    public void StartAnimationOnCharacter(CharacterAnimations item) => CharacterAnimationController?.ShowNewItem(item);

    public void SetAnimationToSate(CharacterAnimationController.CharacterAnimationState state) =>
        CharacterAnimationController?.SetAnimationState(state, useRandomPlaySpeed: true);

    public void ForceAnimateClip(AnimationClip clip) => CharacterAnimationController?.ForceAnimateAnimation(clip);

    protected override void OnEnable()
    {
        if (ShouldReWearPlayerItemsOnEnable && IsInitialized) Initialize();
    }

    protected override void OnStart()
    {
        if (ShouldInitializeUsingStart && !IsInitialized) Initialize();
    }

    void Hide(RiderSlot slot)
    {
        foreach (var part in Outfit.PartsOf(slot)) part.SetActive(false);
    }

    void ShowWornItems()
    {
        Outfit.Show(ItemDataManager.Instance?.Dress(OwnLook, _wornItems) ?? OwnLook);
        if (!IsMale) Outfit.SetFemaleShape(true);
    }
}
