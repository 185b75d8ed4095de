/*
 * Extrudes the trough's cross-section along the track, adding a section at forced samples and
 * where the track has turned by MaxAngle since the last one.
 */
namespace Brackenride;

/// <summary>A concrete trough with the track on its floor.</summary>
sealed class Viaduct(TrainCreator.ConcreteStandParameters stand, Material? material, int chunks) : TrackStructure("Concrete", material, chunks, stand.UvScale)
{
    const float BelowRails = 0.05f;

    protected override void Add(in TrackSample at, bool isForced, Polyloom loom)
    {
        if (!isForced && !HasTurned(at, stand.MaxAngle)) return;

        Last = at.Place;
        var floor = at.Place - Vector3.UnitY * BelowRails;
        var (outer, inner) = (at.Right * stand.Width, at.Right * (stand.Width - stand.RailingWidth));
        var (top, bottom) = (Vector3.UnitY * stand.RailingHeight, -Vector3.UnitY * stand.Depth);
        // Runs from the right bottom corner round by the left and back to it, which closes the
        // outline. By default the walls reach from 8 to 10 m.
        loom.AddVertices(
        [
            floor + outer + bottom, floor - outer + bottom, floor - outer + top, floor - inner + top, floor - inner,
            floor + inner, floor + inner + top, floor + outer + top, floor + outer + bottom,
        ]);
    }
}
