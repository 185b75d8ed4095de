/*
 * Stands a round pillar at the first sample and then wherever StandDivision metres, measured
 * straight, lie between.
 */
namespace Brackenride;

sealed class ViaductPillars(TrainCreator.ConcreteStandParameters stand, Material? material,
    int chunks) : TrackStructure("ConcreteStands", material, chunks, stand.UvScale)
{
    protected override void Add(in TrackSample at, bool isForced, Polyloom loom)
    {
        if (!IsAway(at, stand.StandDivision)) return;

        Last = at.Place;
        loom.AddVertices(Ring(at.Place, at.Forward, stand.StandWidth / 2, stand.StandFaces));
        // Hangs a fixed StandHeihgt below the upper ring, whatever the ground does, with equally
        // many points.
        loom.AddVertices(Ring(at.Place - Vector3.UnitY * stand.StandHeihgt, at.Forward, stand.StandWidth / 2, stand.StandFaces), dontAddTris: true);
    }
}
