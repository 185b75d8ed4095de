/*
 * Sets posts at each place of the row and ties them to the place before with beams, which
 * StandBuild gathers until Finish makes the mesh.
 */
namespace Brackenride;

/// <summary>Upright posts: one, or two with a beam across them.</summary>
static class Posts
{
    public static void Build(StandBuild build)
    {
        var (measures, up, forward) = (build.Measures, build.Up, build.Forward);
        foreach (var (top, before) in build.Row())
        {
            if (measures.CreateSingle)
            {
                build.Beam(top, top - up * measures.Length, forward, hasEnds: true);
                if (before is { } last) build.Beam(top, last, up, hasEnds: true, isSolid: measures.AddCollider);
                continue;
            }

            var (half, beyond) = (build.Right * (measures.Width / 2), build.Right * (measures.BeamWidth / 2));
            // Of a double stand only this crossbeam can be solid.
            build.Beam(top - half - beyond, top + half + beyond, up, hasEnds: true, isSolid: measures.AddCollider);
            foreach (var aside in (ReadOnlySpan<Vector3>)[-half, half])
            {
                // Starts at the crossbeam's underside, as that beam is centred on the top: Length
                // 3 and BeamWidth 0.2 give a post of 2.9.
                build.Beam(top + aside - up * (measures.BeamWidth / 2), top + aside - up * measures.Length, forward);
                if (before is { } last) build.Beam(top + aside, last + aside, up, hasEnds: true);
            }
        }
    }
}
