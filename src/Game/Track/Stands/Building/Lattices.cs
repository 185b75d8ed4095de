/*
 * Builds legs and beams as square lattices: four rails along the edges, with crossed braces on the
 * four faces between them. Build places the lattices for each stand in the row, and AddLattice
 * makes any of them from one corner line and two side vectors. A lattice therefore lies beside its
 * start line, not around it, and callers shift the start to centre it. What is solid gets a box
 * collider for each beam.
 */
namespace Brackenride;

/// <summary>Legs and beams of steel lattices, with a block on each leg.</summary>
sealed class Lattices(StandBuild build, SupportStandCreator.StraightSteelStructureParameters steel)
{
    public void Build()
    {
        var (measures, right, up, forward) = (build.Measures, build.Right, build.Up, build.Forward);
        var (size, down) = (steel.Width, -build.Up * build.Measures.Length);
        foreach (var (top, before) in build.Row())
        {
            // Half a width back, so that a lattice reaching forward by its size is centred on the
            // top.
            var start = top - forward * (size / 2);
            if (measures.CreateSingle)
            {
                var leg = start + (right - up) * (size / 2);
                AddLattice(leg, leg + down, -right * size, forward * size, up, isSolid: false);
                AddBlock(top - up * (size / 2), up, right, measures.AddCollider);
                // Starts a whole size below and reaches up by as much, so the beam's upper side is
                // level with the stand's top.
                if (before is { } last)
                    AddLattice(top + right * (size / 2) - up * size, last + right * (size / 2) - up * size,
                        -right * size, up * size, forward, measures.AddCollider);
                continue;
            }

            var half = right * (measures.Width / 2);
            AddLattice(start - half - up * (size / 2), start + half - up * (size / 2), up * size, forward * size, -right, measures.AddCollider);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                // The legs grow outwards from the width and leave it free between them: Width 4
                // and size 0.5 put them from 2 to 2.5 on either side.
                var (aside, outwards) = (half * side, right * (side * size));
                AddLattice(start + aside, start + aside + down, outwards, forward * size, up, isSolid: false);
                AddBlock(top + aside + outwards / 2, up, right, isSolid: false);
                if (before is { } last) AddLattice(top + aside - up * (size / 2), last + aside - up * (size / 2), outwards, up * size, forward, isSolid: false);
            }
        }
    }

    void AddBlock(Vector3 middle, Vector3 along, Vector3 up, bool isSolid) =>
        build.Beam(middle - along * (steel.BlockWidth / 2), middle + along * (steel.BlockWidth / 2), up, steel.BlockWidth, hasEnds: true, isSolid);

    /// <param name="z">One side of the lattice, whose corner runs from start to end.</param>
    /// <param name="l">The other side.</param>
    void AddLattice(Vector3 start, Vector3 end, Vector3 z, Vector3 l, Vector3 up, bool isSolid)
    {
        foreach (var corner in (ReadOnlySpan<Vector3>)[Vector3.Zero, l, z, z + l]) build.Beam(start + corner, end + corner, up, isSolid: isSolid);
        // A distance of 0 would keep the loop below from ending.
        if (!(steel.DistanceBetweenHorizontalBeams > 0)) return;

        var (length, way) = (Vector3.Distance(start, end), (end - start).Normalised());
        // Half the climb of a brace across one face: 45 degrees at Width 0.5 gives 0.25, so its
        // ends lie 0.5 apart. For this, up has to run along the lattice.
        var lean = up * (MathF.Tan(steel.HorizontalBeamAngle / Vectors.DegreesPerRadian) * steel.Width / 2);
        for (var along = steel.DistanceBetweenHorizontalBeams; along < length; along += steel.DistanceBetweenHorizontalBeams)
        {
            var at = start + way * along;
            // Two opposite faces span z and two span l, and each gets a crossed pair.
            foreach (var (from, side) in (ReadOnlySpan<(Vector3, Vector3)>)[(at, z), (at + l, z), (at, l), (at + z, l)])
            {
                build.Beam(from - lean, from + side + lean, up, steel.HorizontalBeamWidht, isSolid: isSolid);
                build.Beam(from + lean, from + side - lean, up, steel.HorizontalBeamWidht, isSolid: isSolid);
            }
        }
    }
}
