namespace Brackenride;

/// <summary>
/// The one stage for prizes that pages show as things, not as pictures: a bike, a box, or a rider who wears them.
/// Its camera draws into the page's window, or fills the whole picture.
/// </summary>
public sealed class WorldSpacePreview : Singleton<WorldSpacePreview>
{
    const float FieldOfView = 22;

    /// <summary>Degrees by which the camera looks down, and by which a bike stands askew.</summary>
    const float Height = 7, BikeTurn = -62;

    /// <summary>Away from all that any other camera sees.</summary>
    static readonly Vector3 _place = new(0, 2600, 0);

    /// <summary>Metres that each kind of prize takes, and the height of its middle. Who wears one jumps for joy.</summary>
    static readonly (float Width, float Height, float Middle)[] _rooms =
        [(1.2f, 2.3f, 1.08f), (2.15f, 1.3f, 0.56f), (2.9f, 2, 0.92f), (1.1f, 2, 0.95f), (1.15f, 1.15f, 0.38f)];

    /// <summary>Where a bike and a rider stand who share the stage.</summary>
    static readonly Vector3 _besideRider = new(0.45f, 0, 0), _besideBike = new(-0.85f, 0, 0);

    readonly Dictionary<int, (BikeLook Look, SceneObject Bike)> _spawnedBikes = [];
    readonly SceneObject?[] _boxes = new SceneObject?[Enum.GetValues<BoxRarity>().Length];

    Transform _bikeSpot = null!, _boxParent = null!, _characterSpot = null!;
    CharacterVisualController? _character;
    OneAxisGarageCameraHandlerUI _rotator = null!;

    public enum ObjectWorldState { Character, Bike, Both, Profile, Box }

    /// <summary>Hidden when nothing is shown.</summary>
    public SceneObject ObjectParent { get; private set; } = null!;

    /// <summary>Draws as long as something is shown.</summary>
    internal Camera Camera { get; private set; } = null!;

    /// <summary>Dresses the stage for the first reward; of things to wear, the rider wears them all.</summary>
    public void SetAccordingToRewardData(IReadOnlyList<RewardData> rewards, bool isThreeD = false)
    {
        OnClosed();
        var first = rewards[0];
        switch (first.storeItemType)
        {
            case RewardData.Type.Bike:
                SetBike((int)first.bike, ItemDataManager.Instance.GetDefaultBikeItemForBike(first.bike));
                SetWorldObjectState(ObjectWorldState.Bike, isThreeD);
                break;
            case RewardData.Type.BikeItem:
                SetBike((int)first.bike, first.id);
                SetWorldObjectState(ObjectWorldState.Bike, isThreeD);
                break;
            case RewardData.Type.Box:
                SetBox(first.boxRarity);
                SetWorldObjectState(ObjectWorldState.Box, isThreeD);
                break;
            case RewardData.Type.Character:
                var ids = ItemDataManager.GetDefaultCharacter();
                foreach (var reward in rewards) ids[(int)reward.equipSlot] = reward.id;
                SetCharacterItems(ids);
                SetWorldObjectState(ObjectWorldState.Character, isThreeD);
                _character!.SetAnimationToSate(CharacterAnimationController.CharacterAnimationState.Win);
                break;
            default:
                Log.Error("Not supported type: " + first.storeItemType);
                break;
        }
    }

    /// <summary>Shows somebody else's rider, in his own clothes.</summary>
    public void SetAccordingToPlayerProfile(PlayerProfileExtended profile, bool isThreeD = false)
    {
        OnClosed();
        Dress(RiderLooks.Someone(profile.IsMale), profile.Items ?? ItemDataManager.GetDefaultCharacter());
        SetWorldObjectState(ObjectWorldState.Profile, isThreeD);
    }

    /// <summary>Shows what was put on the stage before.</summary>
    /// <param name="isThreeD">It fills the picture, and the menu makes room. Whoever wants that leads the player back.</param>
    /// <param name="canBeRotated2D">The player can turn it in the page's window.</param>
    public void SetWorldObjectState(ObjectWorldState state, bool isThreeD = false, bool canBeRotated2D = true)
    {
        _bikeSpot.SceneObject.SetActive(state is ObjectWorldState.Bike or ObjectWorldState.Both);
        _characterSpot.SceneObject.SetActive(state is not (ObjectWorldState.Bike or ObjectWorldState.Box));
        _boxParent.SceneObject.SetActive(state == ObjectWorldState.Box);
        (_bikeSpot.LocalPosition, _characterSpot.LocalPosition) = state == ObjectWorldState.Both ? (_besideRider, _besideBike) : default;
        if (isThreeD)
        {
            MainMenuUI.Instance?.SetMainMenuState(MainMenuState.WorldSpacePreview);
            Camera.Target = null;
        }
        (Camera.HasSky, Camera.Enabled, _rotator.Enabled) = (isThreeD, isThreeD || Camera.Target is not null, isThreeD || canBeRotated2D);
        Aim(_rooms[(int)state]);
        ObjectParent.SetActive(true);
        // Only who wears a prize jumps for joy.
        if (state is ObjectWorldState.Both or ObjectWorldState.Profile)
            _character?.SetAnimationToSate(CharacterAnimationController.CharacterAnimationState.Idle);
    }

    /// <param name="rotationTarget">Where the player can turn it.</param>
    public void SetRotationTarget(RectTransform? rotationTarget) => _rotator.rotationTargetRect = rotationTarget;

    /// <summary>By <see cref="ItemEquipmentSlot"/>.</summary>
    public void SetCharacterItems(int[] ids) => Dress(RiderTemplates.OwnLookOf(RiderTemplates.Chosen), ids);

    /// <summary>A bike that was shown before is there at once.</summary>
    public void SetBike(int bikeID, int skinID)
    {
        var look = ItemDataManager.Instance.GetWornSkinForBike((Bike)bikeID, skinID).Look;
        if (_spawnedBikes.TryGetValue(bikeID, out var known) && known.Look != look) known.Bike.Destroy();
        if (known.Look != look)
        {
            var spot = new SceneObject(look.Name, _bikeSpot);
            StageGuests.Park(spot.Transform, look, steering: 16);
            known = _spawnedBikes[bikeID] = (look, spot);
        }
        known.Bike.SetActive(true);
    }

    /// <summary>Nobody looks any more.</summary>
    public void OnClosed()
    {
        foreach (var (_, bike) in _spawnedBikes.Values) bike.SetActive(false);
        foreach (var box in _boxes) box?.SetActive(false);
        ObjectParent.SetActive(false);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Transform.Position = _place;
        ObjectParent = new SceneObject("Prizes", Transform, active: false);
        var table = new SceneObject("Turntable", ObjectParent.Transform).Transform;
        (_bikeSpot, _boxParent, _characterSpot) = (AddSpot("Bike", BikeTurn), AddSpot("Box", 180), AddSpot("Character", 0));
        // Any other camera that is on goes first.
        Camera = new SceneObject("Camera", ObjectParent.Transform)
            .AddComponent<Camera>(static c => (c.FieldOfView, c.Depth, c.Atmosphere) = (FieldOfView, -1, PhotoStudio.Light));
        _rotator = table.SceneObject.AddComponent<OneAxisGarageCameraHandlerUI>(r => (r.CameraParent, r.DragTurn) = (table, 360));

        Transform AddSpot(string name, float turn)
        {
            var spot = new SceneObject(name, table).Transform;
            spot.LocalRotation = Rotations.Euler(0, turn, 0);
            return spot;
        }
    }

    void Dress(RiderLook look, int[] ids)
    {
        _character ??= StandingRiders.Build(new SceneObject("Rider", _characterSpot), look);
        _character.OwnLook = look;
        _character.ForceWearItems(ids);
    }

    void SetBox(BoxRarity rarity)
    {
        ref var box = ref _boxes[(int)rarity];
        if (box is null)
        {
            box = new SceneObject(rarity.ToString(), _boxParent);
            RewardBoxes.BuildModel(box.Transform, rarity);
        }
        box.SetActive(true);
    }

    /// <summary>From as near as the window's shape allows.</summary>
    void Aim((float Width, float Height, float Middle) room)
    {
        var reach = MathF.Tan(FieldOfView / 2 / Vectors.DegreesPerRadian);
        var aspect = Camera.Target is { } window ? window.Width / (float)window.Height : Screen.Aspect;
        var distance = Math.Max(room.Height, room.Width / aspect) / 2 / reach + room.Width / 2;
        var middle = new Vector3(0, room.Middle, 0);
        Camera.Transform.LocalPosition = middle + Vector3.Transform(Vector3.UnitZ, Rotations.Euler(-Height, 0, 0)) * distance;
        Camera.Transform.LookAt(ObjectParent.Transform.TransformPoint(middle));
        Camera.FocusDistance = distance;
    }
}
