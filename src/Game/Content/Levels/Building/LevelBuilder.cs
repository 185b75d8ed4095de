namespace Brackenride;

/// <summary>Builds what a level's recipe describes.</summary>
static class LevelBuilder
{
    const float BottomBelowGround = 2;

    public static void Build(LevelRecipe recipe)
    {
        KeptAssets.KeepFor(recipe);
        var data = DataOf(recipe);
        var course = LevelFault.Locate(recipe.Ride, static () => Course.Latest?.Here.Z ?? 0);
        var country = Countries.Of(data.Theme).At(recipe.Hour);
        LevelAmbience.AddTo(course, data.Theme, country);
        var camera = CameraRig.Build(course.Start);
        var ground = new GroundLine(course, country.Land.IsFlooded);
        var level = new SceneObject(data.LevelName);
        level.AddComponent<LevelMetaData>(m =>
        {
            m.Take(data);
            m.Hour = recipe.Hour;
            m.ShouldUseCoundown = recipe.HasCountdown;
        });
        var path = level.AddComponent<LevelPath>();
        foreach (var turn in course.Route.Turns) AddTurn(level, course, turn);

        Place("Start", level, course.Route, course.Start).AddComponent<StartSpot>();
        // A deck that was begun and not ridden on, such as when two makes follow each other at once, has no length.
        var track = course.Decks.Where(static d => d.Length > 0)
            .Select(d => LevelFault.Locate(() => AddDeck(level, d, course.Route, data.Theme, ground), () => d.Start.Z)).ToArray();
        foreach (var (name, place, build) in course.Objects)
        {
            LevelFault.Locate(() =>
            {
                var thing = Place(name, level, course.Route, place);
                build(thing);
                return thing;
            }, () => place.Z, name);
        }
        AddBottom(level, course, ground);
        Scenes.BuildProgress = 0.1f;
        path.InitializePath();
        // By themselves they would do it when the level is there, while nothing else can go on.
        foreach (var (piece, ramp) in track)
        {
            LevelFault.Locate(() =>
            {
                ramp.CreateRamp(shouldRaycastLegs: false);
                return ramp;
            }, () => piece.Start.Z);
        }
        Scenes.BuildProgress = 0.4f;
        Scenery.Build(data.ID, country, course, track, ground, level, camera);
        Scenes.BuildProgress = 0.9f;
        if (Host.Current is { HasWindow: true }) ModelBike(level);
    }

    /// <summary>A level that has just been begun can be ridden before it has a name, stars and a place on the map.</summary>
    static LevelData DataOf(LevelRecipe recipe)
    {
        var levels = LevelDataManager.Instance;
        if (levels.DoesLevelExist(recipe.Number)) return levels.GetLevelData(recipe.Number);
        var catalogue = $"src/Game/Content/Json/{LevelDataBaker.StandardCatalogue}.json";
        var why = levels.Levels.Length == 0 ? $"{catalogue} can't be read, see above" : $"Level {recipe.Number} has no entry in {catalogue} yet";
        Log.Warning($"{why}. It is ridden without a name, in the forest.");
        return new LevelData { ID = recipe.Number, LevelName = $"Level {recipe.Number}", Theme = Theme.Forest };
    }

    /// <summary>
    /// The first bike of its kind, with the first rider in his clothes, takes long to model.
    /// Made here, all that it consists of is there when the player's comes.
    /// </summary>
    static void ModelBike(SceneObject level)
    {
        var bike = GameData.Instance.GetBikeTemplate(BikeDataManager.Instance.CurrentBike).Instantiate(level.Transform, active: false);
        bike.GetComponentInChildren<CharacterCreator>(includeInactive: true)!.Init();
        foreach (var part in bike.GetComponentsInChildren<MeshRenderer>(includeInactive: true)) WaitForPaint(part.Material);
        foreach (var clothes in bike.GetComponentsInChildren<RiderSkin>(includeInactive: true)) WaitForPaint(clothes.Material);
        bike.DestroyNow();
    }

    static void WaitForPaint(Material? material)
    {
        while (material?.MainTexture is { IsReady: false })
        {
            Scenes.BuildProgress = 0.95f;
            Thread.Sleep(5);
        }
    }

    /// <summary>The level's path goes through the turn's two ends, and by the straight before it.</summary>
    static void AddTurn(SceneObject level, Course course, (float From, float To, float Radius) turn)
    {
        var (from, to, radius) = turn;
        var curve = new SceneObject("Turn", level.Transform).AddComponent<Curve>(c =>
            (c.CurveRadius, c.CurveAngle) = (MathF.Abs(radius), (from - to) / radius * Vectors.DegreesPerRadian));
        foreach (var end in (ReadOnlySpan<float>)[from, to]) Place("End", curve.SceneObject, course.Route, new Vector3(0, course.HeightAt(end), end));
    }

    static (TrackPiece Piece, RampCreator Ramp) AddDeck(SceneObject level, Deck deck, Route route, Theme theme, GroundLine ground)
    {
        var piece = new TrackPiece(deck.Start, deck.Length, deck.Profile)
        {
            Route = route,
            Theme = theme,
            Make = deck.Make,
            GroundAt = ground.At,
        };
        return (piece, TrackBuilder.Build(piece, level.Transform));
    }

    /// <summary>Whoever leaves the level falls no further than a little below it.</summary>
    static void AddBottom(SceneObject level, Course course, GroundLine ground)
    {
        const float around = 200;
        var map = course.Route.BoundsOf(0, course.End);
        var bottom = new SceneObject("Bottom", level.Transform);
        bottom.Transform.LocalPosition = map.Center with { Y = ground.Lowest(0, course.End) - BottomBelowGround };
        Pits.Build(bottom, map.Size.X + 2 * around, map.Size.Z + 2 * around);
    }

    static SceneObject Place(string name, SceneObject level, Route route, Vector3 place)
    {
        var placed = new SceneObject(name, level.Transform);
        placed.Transform.LocalPosition = route.ToWorld(place);
        placed.Transform.LocalRotation = Rotations.Euler(0, route.HeadingAt(place.Z), 0);
        return placed;
    }
}
