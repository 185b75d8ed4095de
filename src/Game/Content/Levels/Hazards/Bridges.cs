namespace Brackenride;

/// <summary>A bridge that falls apart behind its rider. It does so once: give it a checkpoint behind it, not before.</summary>
public static class Bridges
{
    const float PlankLength = 0.5f;

    /// <summary>So many planks fall for each that is seen and heard to splinter.</summary>
    const int PlanksPerSplinter = 4;

    /// <summary>How they are heard in turn, so that no two that follow each other sound alike.</summary>
    static readonly float[] _pitches = [1, 0.86f, 1.12f, 0.93f, 1.2f, 0.8f, 1.06f];

    const float SecondsToFall = 2;

    /// <param name="speed">Of the break, in km/h: who is slower falls with it.</param>
    public static Course FallingBridge(this Course course, float length, float speed = 30)
    {
        var from = course.Here;
        var count = (int)MathF.Ceiling(length / PlankLength);
        course.Gap(count * PlankLength);
        return course.Put("Falling bridge", from, bridge =>
        {
            bridge.ShowBridgeCables(count * PlankLength);
            var planks = new List<FreeObj>();
            for (var i = 0; i < count; i++) planks.Add(AddPlank(bridge, i));
            var trigger = new SceneObject("Trigger", bridge.Transform);
            trigger.Transform.LocalPosition = new Vector3(0, 0, 2);
            trigger.AddTrigger(new Vector3(LooseParts.DeckWidth, 6, 0.5f), 2);
            trigger.AddComponent<BreakRamp>(b => (b.freeObjects, b.delay) = (planks, PlankLength / (speed / 3.6f)));
        });
    }

    static FreeObj AddPlank(SceneObject bridge, int place)
    {
        var joint = new SceneObject("Joint", bridge.Transform);
        var plank = joint.AddDeck(PlankLength, new Vector3(0, 0, (place + 0.5f) * PlankLength));
        return joint.AddComponent<FreeObj>(p =>
        {
            (p.objectsToFree, p.mass, p.addBoxcollider, p.forceAmount) = ([plank], 12, false, 6);
            (p.addRandomTorque, p.torqueAmount, p.donotremoveself, p.FallsThrough, p.timeToDestroy, p.showParticlesWhenHit) =
                (true, 2, true, true, SecondsToFall, place % PlanksPerSplinter == 0);

            // The first crack is a warning; the others come four times a second and would drown engine and music.
            var splinter = place / PlanksPerSplinter;
            (p.breakPitch, p.breakVolume) = (_pitches[splinter % _pitches.Length], 1 / (1 + 0.4f * splinter));
        });
    }
}
