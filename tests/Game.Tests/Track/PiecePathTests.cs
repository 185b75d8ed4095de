/*
 * Checks how a path of straight and circular pieces turns a share of its length into a position,
 * and a moving object back into a share. Path sets the pieces while the component is being added,
 * and the tests then query it. xUnit makes a new instance for each test, so no test sees another's
 * host.
 */
namespace Brackenride.Tests;

public sealed class PiecePathTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    static PathPiece Straight(float length) => new() { Length = length };

    static PathPiece Arc(float radius, float angle) => new() { Type = PathPiece.PieceType.Circle, Radius = radius, Angle = angle };

    static PiecePath Path(params PathPiece[] pieces) => new SceneObject("path").AddComponent<PiecePath>(p => p.PathPieces = [.. pieces]);

    [Fact]
    public void Pieces_are_laid_end_to_end_and_positive_arcs_turn_right()
    {
        // 20 ahead and a quarter turn of radius 10 lead to (10, 0, 30), facing X, and the last 5
        // add to X. The arc is 10 * π / 2 = 15.708 long.
        var path = Path(Straight(20), Arc(10, 90), Straight(5));

        Assert.True(path.EndPosition.IsNearly(new Vector3(15, 0, 30), 1e-3f));
        Assert.True(path.EndDirection.IsNearly(Vector3.UnitX, 1e-3f));
        Assert.Equal(20 + 15.708f + 5, path.TotalLength, 3);
    }

    [Theory]
    [InlineData(0, 1.2f, 0, 20)]
    [InlineData(90, 1.5f, 17.07f, 7.07f)]
    public void Beyond_its_end_a_straight_stops_and_an_arc_goes_on_round(float angle, float share, float x, float z)
    {
        // At 1.5 the arc has turned 135 degrees about (10, 0, 0), which gives x = 10 + 7.07 and z
        // = 7.07. The straight stays at 20 instead of reaching 24.
        var path = Path(angle == 0 ? Straight(20) : Arc(10, angle));

        Assert.True(path.GetPathPosition(share).Position.IsNearly(new Vector3(x, 0, z), 0.01f));
    }

    [Fact]
    public void A_moving_object_is_followed_through_all_pieces_and_back()
    {
        var path = Path(Straight(20), Arc(10, 90), Arc(10, -90), Straight(20));
        var mover = new SceneObject("mover").Transform;

        // Shares climb from 0 to 0.99 and fall from 1 to 0.01 in steps of 0.01, with one transform
        // throughout.
        foreach (var share in Enumerable.Range(0, 200).Select(static i => i < 100 ? i / 100f : 2 - i / 100f))
        {
            var expected = path.GetPathPosition(share);
            mover.Position = expected.Position + Vector3.UnitY * 2;

            var found = path.GetPathPosition(mover);

            // The mover's height of 2 above the path has to come back in the found position.
            Assert.True(found.Position.IsNearly(mover.Position, 0.02f), $"{share}: {found.Position} {mover.Position}");
            Assert.InRange(found.Percentage01, share - 0.005f, share + 0.005f);
            Assert.InRange(found.Angle, expected.Angle - 1, expected.Angle + 1);
        }
    }
}
