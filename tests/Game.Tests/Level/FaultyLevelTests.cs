/*
 * Builds levels with mistakes in them and checks what reaches the log and SceneController.Fault,
 * and that the game can go on afterwards. The tests call GameStart.PlayLevel first and then
 * register a scene of their own under the name "0", which the host builds as its frames run. Two
 * further cases cover a level that the catalogue lacks and a level number that nobody knows.
 */
namespace Brackenride.Tests;

/// <summary>A level's designer makes mistakes, and should see them in the log instead of a loading screen that never ends.</summary>
public sealed class FaultyLevelTests
{
    /// <summary>
    /// Each key is at once the name of the test case and a piece of the message that the mistake
    /// has to cause, so it must match the wording of that message, capitals included. The action
    /// spoils the level just after it was built.
    /// </summary>
    static readonly Dictionary<string, Action> _mistakes = new()
    {
        ["no start spot"] = static () => Find<StartSpot>().DestroyNow(),
        ["no goal"] = static () => Find<Goal>().DestroyNow(),
        ["not ahead"] = static () => Find<Goal>().Transform.Position = new Vector3(0, 0, -20),
        ["needs a child"] = static () => new SceneObject("Turn", Find<LevelMetaData>().Transform).AddComponent<Curve>(),
        ["No LevelMetaData"] = static () => Find<LevelMetaData>().DestroyNow(),
    };

    public static TheoryData<string> Mistakes => [.. _mistakes.Keys];

    [Theory]
    [MemberData(nameof(Mistakes))]
    public void A_faulty_level_says_so_once_and_gets_its_bike_when_it_is_mended_and_restarted(string mistake)
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();
        GameStart.PlayLevel(0);
        Scenes.Register("0", () =>
        {
            LevelBuilder.Build(Levels.All[0]);
            _mistakes[mistake]();
        });

        Assert.True(host.RunUntil(static () => SceneController.Instance.IsReady, seconds: 5));
        // Gives a message that comes again with each frame the time to do so, since the check
        // below wants exactly one.
        host.RunFrames(50);
        // Without its LevelMetaData the level is reported in other words, hence the two
        // beginnings.
        Assert.Single(log.Errors, error => error.StartsWith("Level 0 can't be ridden") || error.StartsWith("No LevelMetaData"));
        Assert.True(log.Has(mistake));
        Assert.Null(LevelController.Instance.PlayerBike);
        Assert.False(log.Has("The level is ready."));
        Assert.Contains(mistake, SceneController.Instance.Fault);

        // Puts the regular scenes back in place of the spoilt one, so that the restart builds a
        // level that can be ridden.
        LevelScenes.Register();
        SceneController.Instance.RestartGame();
        Assert.True(host.RunUntil(static () => LevelController.Instance.PlayerBike is not null, seconds: 5));
    }

    [Theory]
    [InlineData("50 m along the level: No track can stand at 95°.")]
    [InlineData("50 m along the level: Crane. no more steel")]
    public void A_mistake_in_a_recipe_names_its_place(string sentence)
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();
        GameStart.PlayLevel(0);
        Scenes.Register("0", () => LevelBuilder.Build(new LevelRecipe(0)
        {
            Ride = () =>
            {
                // Both sentences name 50 m although Flat adds 42 m, so the place that is reported
                // includes 8 m that lie before this piece.
                var course = new Course(TrackSupport.Trestles).Flat(42);
                // The row with 95 fails in Climb and never gets to the crane. The other row skips
                // the climb and fails in the crane's builder, whose message follows the name of
                // the piece.
                if (sentence.Contains("95")) course.Climb(angle: 95, rise: 3);
                return course.Put("Crane", course.Here, static _ => throw new InvalidOperationException("no more steel")).Finish(rollOut: 40);
            },
        }));

        Assert.True(host.RunUntil(static () => SceneController.Instance.Fault is not null, seconds: 5));

        Assert.Equal(sentence, SceneController.Instance.Fault);
        Assert.True(log.Has(sentence));
    }

    [Fact]
    public void A_new_level_is_ridden_before_it_stands_in_the_catalogue()
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();
        GameStart.PlayLevel(0);
        Assert.True(host.RunUntil(static () => LevelDataManager.Instance.Exists(), seconds: 5));
        // The list is emptied only once the manager exists and before the bike does, so the level
        // has to come up without its entry.
        LevelDataManager.Instance.List([]);

        Assert.True(host.RunUntil(static () => LevelController.Instance.PlayerBike is not null && !Curtain.IsDown, seconds: 5));
        InputSystem.Keyboard!["w"] = 1;
        host.RunFrames(200);

        Assert.True(LevelController.Instance.GameTime > 1);
        // The missing entry must be mentioned with the name of the catalogue's file, but not as an
        // error, as the next line checks.
        Assert.True(log.Has("Levels_Zelph.json"));
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void A_wall_that_leans_over_is_refused_where_the_level_asks_for_it() =>
        Assert.Throws<ArgumentException>(static () => new Course(TrackSupport.Trestles).Climb(angle: 95, rise: 3));

    [Fact]
    public void A_level_that_only_a_friend_has_leaves_the_player_where_he_is()
    {
        using var game = TestGame.Level(0);
        var bike = game.Bike;

        SceneController.Instance.LoadLevel(999);
        game.RunFor(0.5f);

        // The unknown number leaves one error and nothing else: the scene stays ready, and the
        // bike is the same object as before.
        Assert.Equal(["There is no level 999."], game.Errors);
        Assert.True(SceneController.Instance.IsReady);
        Assert.Same(bike, game.Run.PlayerBike);
    }

    /// <summary>Also while the scene is being built and nothing in it is awake.</summary>
    static SceneObject Find<T>() where T : Component => Scenes.FindAll<T>(includeInactive: true)[0].SceneObject;
}
