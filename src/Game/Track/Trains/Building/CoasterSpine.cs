/*
 * Adds a square cross-section where the track has turned enough or a sample is forced, so straight
 * track needs few. The fifth point repeats the first to close the tube, which hangs below the
 * track's line by the given distance.
 */
namespace Brackenride;

/// <summary>The square tube below a roller coaster's sleepers.</summary>
sealed class CoasterSpine(float below, TrainCreator.RollerCoasterParameters coaster,
    Material? material, int chunks) : TrackStructure("RollerCoaster", material, chunks)
{
    protected override void Add(in TrackSample at, bool isForced, Polyloom loom)
    {
        if (!isForced && !HasTurned(at, coaster.MaxAngle)) return;

        Last = at.Place;
        var size = coaster.BottomBeamWidht;
        var top = at.Place - Vector3.UnitY * (size / 2 + below);
        var (aside, down) = (at.Right * (size / 2), -Vector3.UnitY * size);
        loom.AddVertices([top + aside, top + aside + down, top - aside + down, top - aside, top + aside]);
    }
}
