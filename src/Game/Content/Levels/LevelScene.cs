/*
 * Turns a recipe into the objects of a playable level. Build runs the recipe's ride to get a
 * course, and everything after that reads its places from this course. One GroundLine, made from
 * the decks, serves both the supports under them and the lowest kill zone. Gates, kill zones and
 * wide views are trigger boxes under the level's root, and scenery comes last, as it is given the
 * finished level and the camera.
 */
namespace Brackenride;

/// <summary>Builds what a level's recipe describes.</summary>
static class LevelScene
{
    const float TriggerHeight = 30;
    const float PitTopBelowEdge = 1;
    const float PitDepth = 40;
    const float BottomBelowGround = 2;

    /// <summary>
    /// From the goal: 6.5 m to the side, 1.6 up and 12 further along the track.
    /// </summary>
    static readonly Vector3 _goalCamera = new(6.5f, 1.6f, 12);

    public static void Build(LevelRecipe recipe)
    {
        var course = recipe.Ride();
        var camera = CameraRig.Build(course.Start);
        // Needs the complete list of decks, so it comes after the ride and before the first deck
        // is built.
        var ground = new GroundLine(course.Decks);
        var level = new SceneObject(recipe.Name);
        level.AddComponent<LevelMetaData>(m =>
        {
            m.UniqueLevelID_DONT_TOUCH = recipe.Number;
            m.Name = recipe.Name;
            m.Theme = recipe.Theme;
            m.Difficulty = recipe.Difficulty;
            m.TargetTimeFor3Stars = recipe.ThreeStars;
            m.TargetTimeFor2Stars = recipe.TwoStars;
        });
        level.AddComponent<LevelPath>();

        Place("Start", level, course.Start).AddComponent<StartSpot>();
        foreach (var deck in course.Decks) AddDeck(level, deck, recipe.Theme, ground);
        // Numbers follow the order in the course and begin at 1.
        for (var i = 0; i < course.Checkpoints.Count; i++) AddCheckpoint(level, course.Checkpoints[i], i + 1);
        AddGoal(level, course.Goal);
        AddKillZones(level, course, ground);
        foreach (var (from, to) in course.WideViews) AddWideView(level, from, to);
        Scenery.Build(recipe, course, ground, level, camera);
    }

    static void AddDeck(SceneObject level, Deck deck, Theme theme, GroundLine ground)
    {
        // A deck that was begun and not ridden on, such as when two makes follow each other at once.
        if (deck.Length == 0) return;
        // The ground is passed as a function, so the builder can ask for its height wherever it
        // needs it.
        TrackBuilder.Build(new TrackPiece(deck.Start, deck.Length, deck.Profile)
        {
            Theme = theme,
            Support = deck.Support,
            GroundAt = ground.At,
        }, level.Transform);
    }

    static void AddCheckpoint(SceneObject level, Vector3 place, int number)
    {
        var post = Place("Checkpoint", level, place);
        post.Tag = "checkpoint";
        Gate.BuildCheckpoint(post, number);
        AddGateTrigger(post);
    }

    static void AddGoal(SceneObject level, Vector3 place)
    {
        var goal = Place("Goal", level, place);
        goal.Tag = "goal";
        goal.AddComponent<Goal>();
        Gate.BuildGoal(goal);
        AddGateTrigger(goal);
        AddGoalCamera(goal);
    }

    /// <summary>Stands beside the roll-out and sees the rider come through the gate and by.</summary>
    static void AddGoalCamera(SceneObject goal)
    {
        // Starts inactive, and nothing here switches it on. As a child of the goal it moves with
        // it.
        var place = new SceneObject("Goal camera", goal.Transform, active: false);
        place.Transform.LocalPosition = _goalCamera;
        place.AddComponent<VirtualCamera>(c => c.AimStage = new AimStage { HorizontalDamping = 0.3f, VerticalDamping = 0.3f });
    }

    /// <summary>High enough that nobody flies over it.</summary>
    static void AddGateTrigger(SceneObject gate) => gate.AddComponent<BoxCollider>(c =>
    {
        c.IsTrigger = true;
        c.Size = new Vector3(4, TriggerHeight, 0.5f);
        // Lifts the box so that it reaches from 1 m below the gate's place to 29 above it.
        c.Center = new Vector3(0, TriggerHeight / 2 - 1, 0);
    });

    /// <summary>Between two decks there is no place to sit; and whoever leaves the level falls no further than a little below it.</summary>
    static void AddKillZones(SceneObject level, Course course, GroundLine ground)
    {
        // Measured from the lower edge, so that a deck on that side stays clear of the zone. Edges
        // at 5 and 3 m give a top at 2.
        foreach (var (from, to) in course.Pits)
            AddKillZone(level, from.Z, to.Z, Math.Min(from.Y, to.Y) - PitTopBelowEdge);

        // Needs at least one deck, and the first and last in the list must be the outermost ones.
        // The zone reaches 100 m before the start and 200 past the end.
        var (start, end) = (course.Decks[0].Start.Z, course.Decks[^1].End.Z);
        AddKillZone(level, start - 100, end + 200, ground.Lowest(start, end) - BottomBelowGround);
    }

    static void AddKillZone(SceneObject level, float from, float to, float top)
    {
        // Callers give the top, but a box is placed by its middle: a top at 2 puts the middle at
        // -18 and the bottom at -38.
        var zone = Place("Kill zone", level, new Vector3(0, top - PitDepth / 2, (from + to) / 2));
        zone.Tag = "killzone";
        zone.AddComponent<BoxCollider>(c =>
        {
            c.IsTrigger = true;
            c.Size = new Vector3(40, PitDepth, to - from);
        });
    }

    static void AddWideView(SceneObject level, Vector3 from, Vector3 to)
    {
        // Halfway in height too: between places at 0 and 10 m the box, 60 m high, reaches from -25
        // to 35.
        var zone = Place("Wide view", level, (from + to) / 2);
        zone.AddComponent<CameraOffsetZone>(z =>
        {
            (z.FollowOffsetX, z.FollowOffsetY, z.AimOffsetY) = (2.5f, 0.5f, -0.9f);
            (z.EnterTime, z.ExitTime, z.ShouldOverrideOffsetChangeSpeed) = (1, 1, true);
        });
        zone.AddComponent<BoxCollider>(c =>
        {
            c.IsTrigger = true;
            c.Size = new Vector3(4, 2 * TriggerHeight, to.Z - from.Z);
        });
    }

    /// <summary>
    /// Positions are local to the parent. Course coordinates fit unchanged because the level's root
    /// is not moved here.
    /// </summary>
    static SceneObject Place(string name, SceneObject level, Vector3 position)
    {
        var placed = new SceneObject(name, level.Transform);
        placed.Transform.LocalPosition = position;
        return placed;
    }
}
