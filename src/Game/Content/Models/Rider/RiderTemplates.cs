namespace Brackenride;

/// <summary>The riders that players can choose, by the names under which bikes ask for them.</summary>
public static class RiderTemplates
{
    public const string Folder = "Characters/PlayerCharacter";

    const string ChosenKey = "Index_Char";

    /// <summary>The number of the rider that the player has chosen. One that no rider has stands for the first.</summary>
    public static int Chosen
    {
        get => Preferences.GetInt(ChosenKey) is >= 0 and var rider && rider < RiderLooks.Count ? rider : 0;
        set => Preferences.SetInt(ChosenKey, value);
    }

    /// <summary>A rider in the clothes that the player has chosen. A number that no rider has stands for the first.</summary>
    internal static RiderLook LookOf(int index) => Dressed(OwnLookOf(index));

    /// <summary>The same rider in what he brings along.</summary>
    internal static RiderLook OwnLookOf(int index) => RiderLooks.Of(index);

    /// <summary>Null when there is no rider of that name.</summary>
    internal static Template? Load(string path)
    {
        if (Resources.Load<Template>(Folder + 0) is null)
            for (var i = 0; i < RiderLooks.Count; i++)
            {
                var look = RiderLooks.Of(i);
                Resources.Register(Folder + i, () => Create(() => Dressed(look), ModelQuality.Full));
            }
        return Resources.Load<Template>(path);
    }

    /// <summary>Somebody else in his own clothes.</summary>
    internal static Template Create(RiderLook look, ModelQuality quality) => Create(() => look, quality);

    static Template Create(Func<RiderLook> look, ModelQuality quality) => new("Rider", root =>
    {
        var rig = RiderModel.Build(root, look(), quality);
        var clips = AddAnimator(root);
        var lean = new SceneObject("AnimationHelper", root.Transform).Transform;
        AddLeanClips(clips, lean.Name);

        rig.Hips = new SceneObject("HipConstraint", root.Transform).AddComponent<PositionConstraint>();
        rig.Back = [AddAim("LowerBackAim", RiderJoint.Stomach), AddAim("ChestAim", RiderJoint.Torso)];
        RiderLimbs.Add(rig);
        root.AddComponent<RiderBalance>();
        root.AddComponent<RiderCheer>();

        // The last four children are what hands and feet reach for: copies of the rider do without them.
        root.AddComponent<CharacterHelper>(h =>
        {
            (h.animator, h.HipRigs, h.HipConstraint, h.animationHelper) = (clips, rig.Back, rig.Hips, lean);
            h.leftLeg = new SceneObject("LeftLegTarget", root.Transform).Transform;
            h.rightLeg = new SceneObject("RightLegTarget", root.Transform).Transform;
            h.leftArm = new SceneObject("LeftArmTarget", root.Transform).Transform;
            h.rightArm = new SceneObject("RightArmTarget", root.Transform).Transform;
        });

        AimConstraint AddAim(string name, RiderJoint joint)
        {
            var aim = new SceneObject(name, root.Transform).AddComponent<AimConstraint>(a => a.ConstrainedObject = rig[joint]);
            new SceneObject("Target", aim.Transform).Transform.LocalPosition = RiderSeat.AimPoint(joint);
            return aim;
        }
    });

    /// <summary>In the clothes that the player has chosen.</summary>
    static RiderLook Dressed(RiderLook rider) => ItemDataManager.Instance is { } wardrobe ? wardrobe.Dress(rider, wardrobe.PlayerWornItems) : rider;

    static Animator AddAnimator(SceneObject root) => root.AddComponent<Animator>();

    /// <summary>The helper's z tells the lean: the body follows it by itself.</summary>
    static void AddLeanClips(Animator clips, string helper)
    {
        const float leanSeconds = 0.32f, returnSeconds = 0.38f;
        clips.AddClips(
            new AnimationClip("Idle").Part(helper).Place((0, Vector3.Zero)),
            new AnimationClip("LeanForward").Part(helper).Place((0, Vector3.UnitZ)),
            new AnimationClip("LeanBack").Part(helper).Place((0, -Vector3.UnitZ)));
        clips.AddChange(null, "Right", "LeanForward", leanSeconds);
        clips.AddChange(null, "Left", "LeanBack", leanSeconds);
        clips.AddChange("LeanForward", "FromRight", "Idle", returnSeconds);
        clips.AddChange("LeanBack", "FromLeft", "Idle", returnSeconds);
    }
}
