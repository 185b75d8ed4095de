/*
 * Draws one rail as a square profile beside the gauge, adding a section only after a turn of
 * MaxAngle or when forced.
 */
namespace Brackenride;

sealed class Rail(string name, bool isLeft, float gauge, TrainCreator.TrackParameters track,
    Material? material, int chunks) : TrackStructure(name, material, chunks)
{
    const float MaxAngle = 1;

    protected override void Add(in TrackSample at, bool isForced, Polyloom loom)
    {
        if (!isForced && !HasTurned(at, MaxAngle)) return;

        var (left, right) = isLeft ? (-gauge / 2 - track._TrackWidth, -gauge / 2) : (gauge / 2, gauge / 2 + track._TrackWidth);
        var (from, to, up) = (at.Place + at.Right * left, at.Place + at.Right * right, Vector3.UnitY * track._TrackWidth);
        ReadOnlySpan<Vector3> section = [from, from + up, to + up, to, from];
        // Four points leave the underside open; the fifth returns to the start and closes it.
        loom.AddVertices(track.DrawTrackBotton ? section : section[..4]);
        Last = at.Place;
    }
}
