namespace Brackenride;

/// <summary>Wire fences along the far edge of the track: for places where one rides among houses and machines.</summary>
public static class Fences
{
    /// <summary>From the track's middle to the fence, and how far below its surface that begins.</summary>
    const float Aside = 1.25f, BelowTrack = 0.15f;

    const float LongestPanel = 4, PoleWidth = 0.07f;

    static readonly SharedAssets<string, Material> _materials = new();

    static Material Wire =>
        _materials.Get("Wire",
            static () => new Material("Wire fence") { MainTexture = TrackTextures.WireMesh, CutOff = 0.5f, IsDoubleSided = true, TakesCover = false });

    static Material Poles =>
        _materials.Get("Poles", static () => new Material("Fence poles") { Color = Colors.Rgba(0x8C96A3), Roughness = 0.4f, Metal = 0.5f });

    /// <summary>Along the track from here on, whatever it does. It leaves out the gaps.</summary>
    /// <param name="crosses">Braces instead of posts.</param>
    public static Course Fence(this Course course, float length, float height = 1.8f, bool crosses = false)
    {
        var from = course.Here.Z;
        var count = (int)MathF.Ceiling(length / LongestPanel);
        for (var i = 0; i < count; i++)
        {
            var (start, end) = (from + length * i / count, from + length * (i + 1) / count);
            course.Put("Fence", new Vector3(0, 0, start), fence =>
            {
                // The track is laid only now.
                if (!course.Decks.Any(deck => deck.Covers(start) && deck.Covers(end))) return;
                var (foot, next) = (Beside(start), Beside(end));
                fence.Transform.SetPose(foot, Rotations.Look(next - foot, Vector3.UnitY));
                fence.AddComponent<ChainLinkFence>(f =>
                {
                    (f.Length, f.Height, f.TilingX, f.TilingY) = (Vector3.Distance(foot, next), height, 1, 1);
                    (f.FenceMaterial, f.OverridedMaterial, f.PoleWidth, f.ExtraPoleHeight) = (Wire, Poles, PoleWidth, 0.1f);
                    (f.CreateTopPole, f.CreateBottomPole, f.CreateCrossPoles, f.NumberOfPoles, f.NumberOfCrosses) = (true, true, crosses, 2, 1);
                });
            });
        }
        return course;

        Vector3 Beside(float along) => course.Route.ToWorld(new Vector3(-Aside, course.HeightAt(along) - BelowTrack, along));
    }
}
