namespace Brackenride;

/// <summary>Puts a rider on the bike: the one that the player chose, unless it is somebody else's.</summary>
public sealed class CharacterCreator : Component
{
    public DriverAnimations driverAnimations = null!;
    public BikeController? bikeController;

    /// <summary>Lets the rider bounce on his seat, where there is one.</summary>
    public BikeBouncer? bouncer;

    /// <summary>The seat.</summary>
    public Transform characterSpot = null!;

    public Transform? leftHandSpot;
    public Transform? rightHandSpot;
    public Transform? leftFootSpot;
    public Transform? rightFootSpot;

    /// <summary>Whose bike it is; absent on the player's own.</summary>
    internal Template? Rider;

    bool isInit;

    /// <summary>Only the first call does anything.</summary>
    public void Init()
    {
        if (isInit) return;
        isInit = true;
        var path = RiderTemplates.Folder + RiderTemplates.Chosen;
        if ((Rider ?? RiderTemplates.Load(path)) is not { } template)
        {
            Log.Error($"There is no rider named {path}.");
            return;
        }

        var rider = template.Instantiate(Transform, active: false);
        rider.Transform.SetPose(characterSpot.Position, characterSpot.Rotation);
        rider.SetLayerOfBranch(SceneObject.Layer);
        var helper = rider.GetComponent<CharacterHelper>()!;
        driverAnimations.Init(helper);
        bikeController?.InitChar(helper);
        if (leftHandSpot is not null) helper.Init(leftFootSpot!, rightFootSpot!, leftHandSpot, rightHandSpot!);
        if (bouncer is not null) (bouncer.bonRenderer, bouncer.ObjectsToBounce) = (helper, [rider.Transform]);
        rider.SetActive(true);
    }

    protected override void OnCreate() => Init();
}
