/*
 * Ends a level: Finish puts a gate with trigger and camera at the current place, then adds
 * onlookers, a feast and the ground to roll out on.
 */
using Context = Brackenride.LevelPlatformSelector.PlatformContext;
using Size = Brackenride.LevelPlatformSelector.StarPlatformType;

namespace Brackenride;

public static class Goals
{
    /// <summary>
    /// On the other side of the track from the stand, 12 metres past the gate.
    /// </summary>
    static readonly Vector3 _cameraPlace = new(6.5f, 1.6f, 12);

    /// <summary>Ends the run here, with room to roll out.</summary>
    public static Course Finish(this Course course, float rollOut = 30)
    {
        course.Put("Goal", course.Here, Build);
        if (course.Route.IsCurved)
        {
            // A turn that ends exactly at the goal is still allowed.
            if (course.Route.LastTurnEnd > course.Here.Z) throw new ArgumentException("The last turn must be over at the goal, where the level's path ends.");
            course.Cut();
        }
        // Stand and feast come before Flat, so their 9 and 16 metres count from the goal.
        return course.Stand(ahead: 9, Context.Goal, Size.Medium).Feast(ahead: 16).Flat(rollOut).Climb(45, 2.5f, footRadius: 4, crestRadius: 2);
    }

    static void Build(SceneObject goal)
    {
        goal.Tag = "goal";
        goal.AddComponent<Goal>();
        Gate.BuildGoal(goal);
        goal.AddGateTrigger();

        // Stands beside the roll-out and sees the rider come through the gate and by.
        var camera = new SceneObject("Goal camera", goal.Transform, active: false);
        camera.Transform.LocalPosition = _cameraPlace;
        camera.AddComponent<VirtualCamera>(c => c.AimStage = new AimStage { HorizontalDamping = 0.3f, VerticalDamping = 0.3f });
    }
}
