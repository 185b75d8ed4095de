namespace Brackenride;

/// <summary>
/// The player's rider in the garage. He can show other riders and clothes before the player decides, and steps aside when the bike is worked on.
/// </summary>
public sealed class CharacterMoveMenu : Component
{
    /// <summary>Seconds that he walks, and from when on he turns to where he will look.</summary>
    const float moveTime = 0.7f, turnTime = 0.5f;

    /// <summary>Degrees for a pull from one side of the window to the other, and for a second with the stick.</summary>
    const float TurnByHand = 500, TurnByStick = 160;

    /// <summary>Where he stands, and where he makes room.</summary>
    public Transform DefaultSpot = null!, UpgradeSpot = null!;

    CharacterVisualController? _rider;
    OneAxisGarageCameraHandler _turner = null!;
    Vector3 _startPosition, _endPosition;
    Quaternion _walkTurn, _endTurn;
    float _timeRan;
    bool _isMoving;
    Action? _onArrival;

    /// <summary>Absent where there is no garage.</summary>
    public static CharacterMoveMenu? Instance { get => field.IfExists(); private set; }

    public Transform? CharacterToMove => _rider.IfExists()?.Transform;

    /// <summary>Whether the player can turn him, to see what he wears from all sides.</summary>
    public bool CanBeTurned { get => _turner.Enabled; set => _turner.Enabled = value; }

    /// <summary>The rider that is seen.</summary>
    public int selectIndex { get; private set; } = -1;

    /// <summary>The same, and where nobody is seen the one who rides for the player.</summary>
    internal static int ShownRider => Instance is { selectIndex: >= 0 and var seen } ? seen : RiderTemplates.Chosen;

    /// <summary>After others were looked at and clothes tried on.</summary>
    public void BackToSaveCharacter()
    {
        CreateCharacter(RiderTemplates.Chosen);
        WearOwnItems();
    }

    /// <summary>Shows another rider, in what the player wears.</summary>
    public void CreateCharacter(int index)
    {
        if (index == selectIndex) return;
        selectIndex = index;
        var look = RiderTemplates.OwnLookOf(index);
        if (_rider.Exists()) _rider.SceneObject.Destroy();
        _rider = StageGuests.Stand(Transform, look).GetComponent<CharacterVisualController>()!;
        WearOwnItems();
    }

    public void TryOn(int id, ItemEquipmentSlot slot) => _rider!.EquipItem(id, slot, animateEquip: true);

    /// <summary>Lets him walk where he doesn't stand in the way; in other parts of the menu he stays where he is.</summary>
    /// <param name="callBackOnFinish">Hears that he has arrived.</param>
    public void MoveCharacterFromState(MainMenuState toState, Action? callBackOnFinish = null)
    {
        if (toState switch { MainMenuState.CustomizeBike => DefaultSpot, MainMenuState.UpgradeBike => UpgradeSpot, _ => null } is not { } spot)
        {
            callBackOnFinish?.Invoke();
            return;
        }
        (_startPosition, _endPosition, _endTurn) = (Transform.Position, spot.Position, spot.Rotation);
        (_isMoving, _timeRan, _onArrival) = (true, 0, callBackOnFinish);
        var way = _endPosition - _startPosition;
        _walkTurn = way.Length() > 0.01f ? Rotations.Look(way) : _endTurn;
        _rider?.SetAnimationToSate(CharacterAnimationController.CharacterAnimationState.Walk);
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        ItemDataManager.Instance?.WornItemsSaved += BackToSaveCharacter;
        _turner = SceneObject.AddComponent<OneAxisGarageCameraHandler>(
            t => (t.CameraParent, t.DragTurn, t.RotatingSpeed, t.Enabled) = (Transform, TurnByHand, TurnByStick, false));
    }

    protected override void OnEnable()
    {
        BackToSaveCharacter();
        _isMoving = false;
        Transform.SetPose(DefaultSpot.Position, DefaultSpot.Rotation);
    }

    protected override void OnUpdate()
    {
        if (!_isMoving) return;
        _timeRan += Time.Delta;
        var turned = Math.Clamp((_timeRan - turnTime) / (moveTime - turnTime), 0, 1);
        Transform.Position = Vector3.Lerp(_startPosition, _endPosition, Math.Clamp(_timeRan / moveTime, 0, 1));
        Transform.Rotation = Quaternion.Slerp(_walkTurn, _endTurn, turned);
        if (_timeRan <= moveTime) return;
        _isMoving = false;
        _rider?.SetAnimationToSate(CharacterAnimationController.CharacterAnimationState.Idle);
        _onArrival?.Invoke();
    }

    void WearOwnItems()
    {
        if (ItemDataManager.Instance is { } items) _rider!.ForceWearItems(items.PlayerWornItems);
    }
}
