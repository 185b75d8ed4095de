/*
 * Lays a box across the track at the first sample, then at each one at least _BeamDivision from
 * the last, so gaps can only be rounded up; forced samples at chunk ends get none.
 */
namespace Brackenride;

sealed class Sleepers(float gauge, TrainCreator.TrackParameters track, Material? material, int chunks) : TrackStructure("TrackBeams", material, chunks)
{
    protected override void Add(in TrackSample at, bool isForced, Polyloom loom)
    {
        if (!IsAway(at, track._BeamDivision)) return;

        var half = at.Right * (gauge / 2 + track._TrackWidth + track._BeamExtraLength);
        var middle = at.Place + Vector3.UnitY * (track.BeamOffset - track._BeamHeight / 2);
        loom.AddStandBox(middle + half, middle - half, Vector3.UnitY, track._BeamWidth, track._BeamHeight, drawEnds: true, uvScale: 1);
        Last = at.Place;
    }
}
