/*
 * Builds one leaning frame per place in the row, or two joined by a crossbeam, and links each
 * place to the one before it. Build sets out the tops and the beams between them, and AddFrame
 * hangs two legs and their crossed braces below each top. The beams gather in StandBuild and
 * become a mesh only with its Finish.
 */
namespace Brackenride;

/// <summary>Trestles whose legs lean along the track.</summary>
static class AFrames
{
    /// <summary>Keeps crossed braces from lying in each other.</summary>
    const float BraceAside = 0.01f;

    public static void Build(StandBuild build, SupportStandCreator.AStandParameters frame)
    {
        var (measures, up) = (build.Measures, build.Up);
        var side = build.Forward.Flat().Normalised().Turned(90, Vector3.UnitY);
        // A stand that faces straight up or down has no level direction to turn, so the world's
        // axis stands in.
        if (side == Vector3.Zero) side = Vector3.UnitX;
        foreach (var (top, before) in build.Row())
        {
            if (measures.CreateSingle)
            {
                AddFrame(build, frame, top);
                if (before is { } last) build.Beam(top, last, up, hasEnds: true, isSolid: measures.AddCollider);
                continue;
            }

            // Half a beam more at each end covers the beams along the row: Width 4 and BeamWidth
            // 0.2 give a crossbeam of 4.2.
            var (half, beyond) = (side * (measures.Width / 2), side * (measures.BeamWidth / 2));
            build.Beam(top - half - beyond, top + half + beyond, up, hasEnds: true, isSolid: measures.AddCollider);
            foreach (var aside in (ReadOnlySpan<Vector3>)[-half, half])
            {
                AddFrame(build, frame, top + aside);
                if (before is { } last) build.Beam(top + aside, last + aside, up, hasEnds: true);
            }
        }
    }

    static void AddFrame(StandBuild build, SupportStandCreator.AStandParameters frame, Vector3 top)
    {
        var (forward, up, length) = (build.Forward, build.Up, build.Measures.Length);
        var (lean, rise) = (frame.VerticalBeamAngle / Vectors.DegreesPerRadian, frame.HorizontalBeamAngle / Vectors.DegreesPerRadian);
        // Length is measured along the leg, so a lean of 30 degrees at Length 5 reaches 4.33 down
        // and 2.5 ahead.
        var (down, ahead) = (-up * (length * MathF.Cos(lean)), forward * (length * MathF.Sin(lean)));
        build.Beam(top, top + down + ahead, up);
        build.Beam(top, top + down - ahead, up);
        // Without a positive distance the loop below would never end.
        if (!(frame.DistanceBetweenHorizontalBeams > 0)) return;

        // Each brace reaches from leg to leg, farther on the side where it goes down.
        var (falling, rising) = (forward * MathF.Cos(rise) - up * MathF.Sin(rise), forward * MathF.Cos(rise) + up * MathF.Sin(rise));
        for (var depth = frame.DistanceBetweenHorizontalBeams; depth < length; depth += frame.DistanceBetweenHorizontalBeams)
        {
            var middle = top - up * depth;
            var shorter = depth * MathF.Sin(lean) / MathF.Cos(lean - rise);
            // Where the brace's line meets the leg. At depth 2 with both angles 30 degrees,
            // shorter is 1 and longer is 2. The angles must add up to less than 90 degrees, where
            // the cosine reaches 0.
            var longer = depth * MathF.Sin(lean) / MathF.Cos(lean + rise);
            var aside = -build.Right * BraceAside;
            build.Beam(middle - falling * shorter + aside, middle + falling * longer + aside, up);
            build.Beam(middle + rising * shorter + 2 * aside, middle - rising * longer + 2 * aside, up);
        }
    }
}
