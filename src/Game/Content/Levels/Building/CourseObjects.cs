namespace Brackenride;

/// <summary>Makes an object that a course puts somewhere into what the rider meets there.</summary>
static class CourseObjects
{
    const float TriggerHeight = 30;
    const float KillZoneDepth = 40;

    static readonly Vector3 _goalCamera = new(6.5f, 1.6f, 12);

    public static void Checkpoint(SceneObject post, int number)
    {
        post.Tag = "checkpoint";
        var theme = post.Transform.GetComponentInParent<LevelMetaData>(includeInactive: true)!.Theme;
        Gate.BuildCheckpoint(post, number, TrackColors.Of(theme).Boards);
        AddGateTrigger(post);
    }

    public static void Goal(SceneObject goal)
    {
        goal.Tag = "goal";
        goal.AddComponent<Goal>();
        Gate.BuildGoal(goal);
        AddGateTrigger(goal);

        // Stands beside the roll-out and sees the rider come through the gate and by.
        var camera = new SceneObject("Goal camera", goal.Transform, active: false);
        camera.Transform.LocalPosition = _goalCamera;
        camera.AddComponent<VirtualCamera>(c => c.AimStage = new AimStage { HorizontalDamping = 0.3f, VerticalDamping = 0.3f });
    }

    /// <summary>Reaches down from the object's place.</summary>
    public static void KillZone(SceneObject zone, float length)
    {
        zone.Tag = "killzone";
        AddTrigger(zone, new Vector3(40, KillZoneDepth, length), -KillZoneDepth / 2);
    }

    public static void WideView(SceneObject zone, float length, float lookDown)
    {
        zone.AddComponent<CameraOffsetZone>(z =>
        {
            (z.FollowOffsetX, z.FollowOffsetY, z.AimOffsetY, z.AimOffsetZ) = (5, 1, -lookDown, 2);
            (z.EnterTime, z.ExitTime, z.ShouldOverrideOffsetChangeSpeed) = (1, 1, true);
        });
        AddTrigger(zone, new Vector3(4, 2 * TriggerHeight, length), 0);
    }

    /// <summary>High enough that nobody flies over it.</summary>
    static void AddGateTrigger(SceneObject gate) => AddTrigger(gate, new Vector3(4, TriggerHeight, 0.5f), TriggerHeight / 2 - 1);

    static void AddTrigger(SceneObject holder, Vector3 size, float height) =>
        holder.AddComponent<BoxCollider>(c => (c.IsTrigger, c.Size, c.Center) = (true, size, new Vector3(0, height, 0)));
}
