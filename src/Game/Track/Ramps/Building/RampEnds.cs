namespace Brackenride;

/// <summary>The strips that finish a ramp at its first and last edge. They stay visible however far away the ramp is.</summary>
static class RampEnds
{
    /// <summary>Keeps a strip's faces out of those of the deck, and by less its upper and lower ones: those lie level with the kerbs.</summary>
    const float Overhang = 0.01f, Rim = 0.002f;

    public static void Draw(RampBuild build, RampSection edge, bool isStart)
    {
        var (strip, ramp) = (build.Ramp.RampEndParams, build.Ramp.RampParams);
        if (!strip.DrawRampEnds) return;

        var loom = new Polyloom
        {
            Material = build.Ramp.GetMaterial(strip.Material, strip.OverridedMaterial), UvScale = strip.UVScale, InvertUV = strip.FlipUV,
        };
        var inwards = edge.Forward * ((isStart ? 1 : -1) * (strip.Length / 2 - Overhang));
        var middle = edge.Point - edge.Up * (ramp.Thickness / 2 - strip.StepHeight / 2) + inwards;
        var side = edge.Right * (ramp.Width / 2 + Overhang);
        build.SpawnCube(middle - side, middle + side, edge.Up, strip.Length, ramp.Thickness + strip.StepHeight + 2 * Rim, drawEnds: true, strip.UVScale, loom);
        loom.CreateMesh(build.Ramp.Transform, "RampEnd");
    }
}
