namespace Brackenride;

/// <summary>Builds what a level's recipe describes.</summary>
static class LevelBuilder
{
    const float BottomBelowGround = 2;

    public static void Build(LevelRecipe recipe)
    {
        KeptAssets.KeepFor(recipe);
        var data = LevelDataManager.Instance.GetLevelData(recipe.Number);
        var course = recipe.Ride();
        var camera = CameraRig.Build(course.Start);
        var ground = new GroundLine(course.Decks);
        var level = new SceneObject(data.LevelName);
        level.AddComponent<LevelMetaData>(m => m.Take(data));
        level.AddComponent<LevelPath>();

        Place("Start", level, course.Start).AddComponent<StartSpot>();
        // A deck that was begun and not ridden on, such as when two makes follow each other at once, has no length.
        var track = course.Decks.Where(static d => d.Length > 0).Select(d => AddDeck(level, d, data.Theme, ground)).ToArray();
        foreach (var (name, place, build) in course.Objects) build(Place(name, level, place));
        AddBottom(level, course.Decks[0].Start.Z, course.Decks[^1].End.Z, ground);
        Scenery.Build(data, course, track, ground, level, camera);
    }

    static (TrackPiece Piece, RampCreator Ramp) AddDeck(SceneObject level, Deck deck, Theme theme, GroundLine ground)
    {
        var piece = new TrackPiece(deck.Start, deck.Length, deck.Profile)
        {
            Theme = theme,
            Support = deck.Support,
            GroundAt = ground.At,
        };
        return (piece, TrackBuilder.Build(piece, level.Transform));
    }

    /// <summary>Whoever leaves the level falls no further than a little below it.</summary>
    static void AddBottom(SceneObject level, float start, float end, GroundLine ground)
    {
        const float before = 100, behind = 200;
        var top = new Vector3(0, ground.Lowest(start, end) - BottomBelowGround, (start - before + end + behind) / 2);
        Pits.Build(Place("Bottom", level, top), end + behind - (start - before));
    }

    static SceneObject Place(string name, SceneObject level, Vector3 position)
    {
        var placed = new SceneObject(name, level.Transform);
        placed.Transform.LocalPosition = position;
        return placed;
    }
}
