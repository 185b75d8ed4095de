/*
 * Compares what LevelGround finds beside the track of whole levels, and checks that strewn props
 * hold their place there. BesideTrack walks the path of the loaded level, so the game has to be
 * running before it or a LevelGround is used.
 */
namespace Brackenride.Tests;

public sealed class LevelGroundTests
{
    /// <summary>A straight level, one that turns, one in a gorge.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(227)]
    public void The_country_is_found_as_high_as_its_solid_ground_beside_the_track_and_goes_on_from_there(int level)
    {
        using var game = TestGame.Level(level);
        var (land, compared) = (new LevelGround(), 0);
        foreach (var (near, far) in BesideTrack())
        {
            // Places without ground, or with something other than scenery on top, say nothing
            // about the country and are passed over. The count at the end keeps the test from
            // succeeding because everything was skipped.
            if (!land.Find(near, out var solid) || solid.SceneObject.Name != "Scenery") continue;
            compared++;
            Assert.True(land.FindCountry(near, out var country) && MathF.Abs(solid.Point.Y - country.Point.Y) < 0.5f, $"{solid.Point} and {country.Point}");
            Assert.True(land.Find(far, out _), $"Nothing at {far}.");
        }
        Assert.True(compared > 5, $"{compared}");
    }

    [Fact]
    public void The_bed_of_the_sea_is_no_ground()
    {
        using var game = TestGame.Level(25);
        var land = new LevelGround();
        // The && binds first: near the track there may be ground as long as it is not scenery,
        // while farther out there may be none at all.
        Assert.All(BesideTrack(), place => Assert.False(land.Find(place.Near, out var ground) && ground.SceneObject.Name == "Scenery" || land.Find(place.Far, out _)));
    }

    [Fact]
    public void Strewn_props_stay_there_where_no_ground_would_hold_them()
    {
        using var game = TestGame.Level(0);
        var crate = new Template("Crate", static crate =>
        {
            var mesh = new MeshBuilder();
            // The box is raised by half its height so that the crate's origin is at its foot, and
            // the collider is moved with it.
            mesh.Box(Vector3.One, 0, Poses.At(new Vector3(0, 0.5f, 0)));
            crate.AddComponent<MeshRenderer>(r => r.Mesh = crate.Own(mesh.ToMesh("Crate")));
            crate.AddComponent<BoxCollider>(static c => c.Center = new Vector3(0, 0.5f, 0));
            crate.AddComponent<Rigidbody>();
        });
        var spawner = new SceneObject("crates").AddComponent<DecorationSpawner>(s =>
            (s.Decorations, s.SpawnDistanceAtStart, s.SpawnDistanceAtGoal) = ([new() { Template = crate, MinX = 12 }], 0, 0));
        spawner.Create();
        spawner.Refresh();
        var heights = Heights();
        game.RunFor(1);
        Assert.InRange(heights.Length, 50, 100);
        // The heights are compared exactly, so even a little sinking within the second would be
        // noticed.
        Assert.Equal(heights, Heights());

        float[] Heights() => [.. Enumerable.Range(0, spawner.Transform.ChildCount).Select(i => spawner.Transform.GetChild(i).Position.Y)];
    }

    /// <summary>Behind it, where the ground is still solid and where it no longer is.</summary>
    static IEnumerable<(Vector3 Near, Vector3 Far)> BesideTrack()
    {
        // Goes along the path in steps of 7 and turns both offsets with its heading, so that they
        // stay square to the track in bends too.
        var walk = new PathWalk();
        for (var along = 0f; along < walk.Length; along += 7)
        {
            var (place, heading) = walk.At(along);
            yield return (place + Vector3.Transform(new Vector3(-8, 0, 0), heading), place + Vector3.Transform(new Vector3(-14, 0, 0), heading));
        }
    }
}
