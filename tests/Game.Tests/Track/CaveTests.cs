/*
 * Builds cave walls, hills, hanging stones and strewn stones with CaveCreator and judges the
 * meshes and places that come out. Each test opens its own headless host before it makes the first
 * scene object, and Walls gathers the renderers found below the creator.
 */
namespace Brackenride.Tests;

public sealed class CaveTests
{
    [Fact]
    public void A_new_wall_replaces_the_old_one()
    {
        using var host = new HeadlessHost();
        var cave = new SceneObject("cave").AddComponent<CaveCreator>();
        cave.Create();
        cave.Create();

        var wall = Assert.Single(Walls(cave));
        // Vertices that share a place count once here, so the number checked is that of the grid,
        // 50 by 29, however many vertices the mesh stores.
        Assert.Equal(50 * 29, wall.Mesh!.Vertices.Distinct().Count());
        Assert.InRange(wall.WorldBounds.Size.X, 0, 2 * cave.MaxDelta);
        wall.Mesh.AssertSound();
    }

    [Fact]
    public void A_hill_and_a_hanging_stone_are_seen_from_outside()
    {
        using var host = new HeadlessHost();
        var cave = new SceneObject("cave")
            .AddComponent<CaveCreator>(static c => (c.Height, c.Width, c.MaxDelta, c.Scale, c.Resolution) = (6, 4, 0.3f, 3000, 2));
        cave.Lol = AnimationCurve.Linear(0, 1, 1, 0.1f);
        cave.CreateHill();
        cave.Lol = AnimationCurve.Linear(0, 0.1f, 1, 1);
        cave.CreateDripStone();

        Assert.Equal(2, Walls(cave).Count);
        // The volume has to be positive, which it is only while the triangles face outwards.
        Assert.All(Walls(cave), static w => Assert.True(w.Mesh!.Volume() > 20, $"{w.Mesh!.Volume()}"));
    }

    [Fact]
    public void A_hill_whose_profile_dips_below_nothing_ends_in_a_tip()
    {
        using var host = new HeadlessHost();
        var cave = new SceneObject("cave").AddComponent<CaveCreator>(static c => (c.Height, c.Width, c.Lol) = (9, 5, AnimationCurve.Linear(0, 1, 1, -0.5f)));
        cave.CreateHill();

        var hill = Assert.Single(Walls(cave)).Mesh!;
        hill.AssertSound();
        // The profile is 1 - 1.5t and reaches zero at t = 2/3, which is 6 of the 9 in height.
        // Above that the radius has to stay closed instead of opening again with a negative value.
        Assert.All(hill.Vertices.Where(static v => v.Y > 6), static v => Assert.InRange(v.Flat().Length(), 0, 0.1f));
    }

    [Fact]
    public void Strewn_stones_keep_their_distance_and_stop_where_there_is_no_room()
    {
        using var host = new HeadlessHost();
        var cave = new SceneObject("cave").AddComponent<CaveCreator>();
        cave.CreateCave();
        Assert.Equal(20, Stones().Count);
        for (var i = 0; i < 20; i++)
            for (var k = 0; k < i; k++)
                Assert.True(Vector3.Distance(Stones()[i].Position, Stones()[k].Position)
                    > Stones()[i].GetComponent<CaveCreator>()!.Width + Stones()[k].GetComponent<CaveCreator>()!.Width);

        // No frame runs before the next cave, so the old stones must be gone at once; otherwise
        // GetChild(0) would still be their parent, with 20 children.
        cave.AbortChildren();
        (cave.X, cave.Y) = (1, 1);
        cave.CreateCave();
        Assert.Single(Stones());

        List<Transform> Stones() => [.. Enumerable.Range(0, cave.Transform.GetChild(0).ChildCount).Select(i => cave.Transform.GetChild(0).GetChild(i))];
    }

    static List<MeshRenderer> Walls(CaveCreator cave) => cave.SceneObject.GetComponentsInChildren<MeshRenderer>();
}
