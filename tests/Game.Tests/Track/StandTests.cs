/*
 * Checks the supports that stand under track: their size, the direction of their faces, the beams
 * to a second row and how they handle bad settings. A SupportStandCreator builds itself while it
 * is being added, so its settings go into the AddComponent callback and no frame has to run. The
 * tests then measure the world bounds of its renderers. One test rides a bike over a row of pipes
 * in a course instead.
 */
using Kind = Brackenride.SupportStandCreator.SupportStandType;

namespace Brackenride.Tests;

public sealed class StandTests
{
    /// <summary>
    /// Holds the least and the greatest corner of each kind in the world. The slanted legs of
    /// AStand reach 18.84 down and 6.9 out, a slope about 20 long, which matches the 20 that
    /// SingleStand goes straight down.
    /// </summary>
    public static TheoryData<string, Vector3, Vector3> Shapes => new()
    {
        { nameof(Kind.AStand), new(-2.55f, -18.84f, -6.9f), new(2.55f, 0.06f, 6.9f) },
        { nameof(Kind.SingleStand), new(-2.55f, -20, -0.05f), new(2.55f, 0.05f, 0.05f) },
        { nameof(Kind.Cylinder), new(-3, -20, -0.63f), new(3, 0.63f, 0.63f) },
        { nameof(Kind.StraightSteelStructure), new(-3.6f, -20.05f, -0.6f), new(3.6f, 0.6f, 0.6f) },
        { nameof(Kind.ConstructionScaffolding), new(-2.7f, -30, -0.2f), new(2.7f, 0.01f, 35.2f) },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void Every_kind_of_stand_reaches_from_its_top_to_the_ground_and_looks_outwards(string kind, Vector3 least, Vector3 most)
    {
        using var host = new HeadlessHost();
        var stand = new SceneObject("stand").AddComponent<SupportStandCreator>(s => s.Type = Enum.Parse<Kind>(kind));

        Assert.True(stand.IsCreated);
        var parts = stand.SceneObject.GetComponentsInChildren<MeshRenderer>();
        // Joins the bounds of the parts into one box. Without a seed, Aggregate throws when there
        // are no parts, so a stand that built nothing fails here.
        var bounds = parts.Select(static p => p.WorldBounds).Aggregate(static (all, one) => all.Including(one.Min).Including(one.Max));
        Assert.True(Vector3.Distance(least, bounds.Min) < 0.3f && Vector3.Distance(most, bounds.Max) < 0.3f, $"{bounds.Min} to {bounds.Max}");
        Assert.All(parts, static p => p.Mesh!.AssertSound());
        // The volumes are added over the parts, and faces turned inwards would pull the sum below
        // 0.
        Assert.True(parts.Sum(static p => p.Mesh!.Volume()) > 0, "It is turned inside out.");
    }

    [Fact]
    public void The_poles_of_a_trimmed_scaffolding_end_in_couplers()
    {
        using var host = new HeadlessHost();
        var stand = new SceneObject("stand").AddComponent<SupportStandCreator>(static s =>
            (s.Type, s.ConstructionScaffolding.ScaffoldingTrimAboveStructure) = (Kind.ConstructionScaffolding, true));
        // The couplers on top of the poles reach 0.175 above the stand's own position. Single also
        // demands that the whole stand is one mesh.
        Assert.Equal(0.175f, stand.SceneObject.GetComponentsInChildren<MeshRenderer>().Single().WorldBounds.Max.Y, 3);
    }

    [Fact]
    public void A_bike_rides_over_a_row_of_pipes()
    {
        var course = new Course(TrackSupport.Trestles).Pipes();
        var (near, far) = (course.Start.Z, course.Here.Z);
        using var ride = TestRide.Over(course);
        ride.Spawn(z: near - 6).Begin();
        ride.Run(1.5f);
        ride.Hold(gas: true);

        ride.RunUntil(() => ride.Bike.Position.Z > far + 3, 6);

        // Passing means being alive and 3 beyond the last pipe, whatever made RunUntil stop.
        Assert.True(ride.Bike.IsAlive && ride.Bike.Position.Z > far + 3, $"It ends at {ride.Bike.Position}.");
        Assert.Empty(ride.Errors);
    }

    [Fact]
    public void A_second_row_is_joined_by_two_beams()
    {
        using var host = new HeadlessHost();
        // The far stand comes first, because the near one needs it as soon as it is added.
        var far = Add("far", 12, null);
        var near = Add("near", 0, far);

        // The near stand is at 0 but reaches to 12, so the beams belong to its mesh. The far one
        // begins at about 12, so it builds none back.
        Assert.InRange(BoundsOf(near).Max.Z, 11.9f, 12.1f);
        Assert.InRange(BoundsOf(far).Min.Z, 11.9f, 12.1f);

        static Bounds BoundsOf(SupportStandCreator stand) => stand.SceneObject.GetComponentsInChildren<MeshRenderer>().Single().WorldBounds;

        static SupportStandCreator Add(string name, float z, SupportStandCreator? other) => new SceneObject(name)
            { Transform = { Position = new Vector3(0, 0, z) } }
            .AddComponent<SupportStandCreator>(s => (s.Type, s.ConnectedStand) = (Kind.SingleStand, other));
    }

    [Fact]
    public void Scaffolding_that_cannot_stand_says_so_and_lets_the_level_load()
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();

        // A division of 0 leaves nothing to build with. The stand logs one error with its object's
        // name and still counts as created.
        var stand = new SceneObject("Old mill")
            .AddComponent<SupportStandCreator>(static s => (s.Type, s.ConstructionScaffolding.ScaffoldingVerticalDivision) = (Kind.ConstructionScaffolding, 0));

        Assert.True(stand.IsCreated);
        Assert.Contains("'Old mill'", Assert.Single(log.Errors));
    }
}
