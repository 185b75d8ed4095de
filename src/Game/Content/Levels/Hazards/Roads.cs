namespace Brackenride;

/// <summary>Stretches on a country road, for speed between the stunts.</summary>
public static class Roads
{
    const float Width = 4.5f, Spacing = 2, BankLength = 9;

    /// <summary>Where the boards begin, the road breaks off steeply into the ground.</summary>
    const float EndSlope = 1.2f, EndDepth = 6;

    static readonly SharedAssets<string, Material> _materials = new();

    static Material Asphalt => _materials.Get("Asphalt", static () => new Material("Asphalt") { MainTexture = TrackTextures.Asphalt });

    /// <summary>The road bends as the level does, and ends as high as it begins.</summary>
    /// <param name="dip">Metres by which its middle lies lower; less than 0 is a hill.</param>
    public static Course Road(this Course course, float length = 40, float dip = 1)
    {
        var from = course.Here;
        course.Leap(length, rise: 0);
        return course.Put("Road", from, place => place.AddComponent<Road>(road =>
        {
            var count = (int)MathF.Ceiling(length / Spacing);
            AddPair(-EndSlope, -EndDepth);
            for (var i = 0; i <= count; i++) AddPair(length * i / count, -dip * (0.5f - 0.5f * MathF.Cos(MathF.Tau * i / count)));
            AddPair(length + EndSlope, -EndDepth);

            var country = Countries.Round(place);
            road.DONT_TOUCH_RoadCreationData.RoadBankSeed = 1 + (long)from.Z;
            road.RoadParams.Material = Asphalt;
            (road.BankParams.Height, road.BankParams.Angle, road.BankParams.TriCount, road.BankParams.MaxRandomTriangleDeltaSize) = (BankLength, 50, 5, 1);
            (road.BankParams.UvScale, road.BankParams.Material) = (country.Soil is Soil.Slabs or Soil.Cobbles ? 0.22f : 0.4f,
                place.Own(new Material("Road bank") { MainTexture = SceneryTextures.Of(country.Soil), Color = new Vector4(Colors.Rgb(country.Grass[0]), 1) }));

            void AddPair(float ahead, float height)
            {
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                    road.RoadPoints.Add(course.Route.ToWorld(from + new Vector3(side * Width / 2, height, ahead)));
            }
        }));
    }
}
