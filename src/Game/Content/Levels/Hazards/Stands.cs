using Kind = Brackenride.SupportStandCreator.SupportStandType;
using Look = Brackenride.SupportStandCreator.MaterialType;

namespace Brackenride;

/// <summary>Things on stands of their own: some to ride over, others that only stand there.</summary>
public static class Stands
{
    /// <summary>Legs end in the ground, however deep that is.</summary>
    const float Depth = 12;

    const float BeamWidth = 0.3f;

    /// <summary>Thick pipes across a gap. Wheels climb over each, and fall between them where they are far apart.</summary>
    /// <param name="spacing">From the middle of one to that of the next.</param>
    public static Course Pipes(this Course course, int count = 4, float spacing = 1.5f, float radius = 0.6f) =>
        course.Row("Pipes", count, spacing, radius, pipes =>
        {
            // The tube is as thick as the square of what it is given.
            (pipes.Type, pipes.Cylinder.Radius, pipes.Cylinder.RibbonWidth, pipes.Cylinder.NumberOfSides) = (Kind.Cylinder, MathF.Sqrt(radius), 0.12f, 25);
            (pipes.Params.Width, pipes.Params.Material, pipes.Cylinder.Material, pipes.Cylinder.OusideRibbonAmount) =
                (2.4f, Look.Steel, Look.RustedSteel1, 0.3f);
        });

    /// <summary>Beams on trestles across a gap.</summary>
    public static Course Beams(this Course course, int count = 8, float spacing = 0.9f) =>
        course.Row("Beams", count, spacing, BeamWidth / 2, static beams =>
        {
            (beams.Type, beams.AStand.VerticalBeamAngle, beams.AStand.DistanceBetweenHorizontalBeams) = (Kind.AStand, 8, 2.5f);
            (beams.Params.Width, beams.Params.BeamWidth, beams.Params.Material) = (2, BeamWidth, Look.Plank);
        });

    /// <summary>A crane of steel lattices right behind the track, whose chains swing in the wind.</summary>
    /// <param name="height">Metres from the track to its beam.</param>
    public static Course Gantry(this Course course, float length = 9, float height = 6, int chains = 3, float aside = 3) =>
        course.Put("Gantry", course.Here + new Vector3(-aside, height, length / 2), gantry =>
        {
            // Stands reach from side to side: this one along the track.
            gantry.Transform.Rotate(new Vector3(0, 90, 0));
            new SceneObject("Frame", gantry.Transform).AddComponent<SupportStandCreator>(s =>
            {
                (s.Type, s.Params.Width, s.Params.Length, s.Params.BeamWidth, s.Params.Material) =
                    (Kind.StraightSteelStructure, length, height + Depth, 0.08f, Look.Steel);
                (s.StraightSteelStructure.Width, s.StraightSteelStructure.BlockWidth, s.StraightSteelStructure.DistanceBetweenHorizontalBeams) =
                    (0.6f, 0.75f, 0.6f);
            });
            gantry.AddComponent<AmbientSound>(static s => (s.Clip, s.Volume, s.MaxDistance) = (SoundLibrary.Get("chain"), 0.35f, 22));
            for (var i = 0; i < chains; i++)
            {
                var (place, longest) = ((i + 1f) / (chains + 1) - 0.5f, height * 0.6f);
                var chain = new SceneObject("Chain", gantry.Transform);
                chain.Transform.LocalPosition = new Vector3(place * length, -0.6f, 0);
                chain.AddComponent<ChainCreator>(c =>
                {
                    (c.ChainParams.Length, c.ChainParams.ChainLength, c.ChainParams.ChainThickness) = (longest * (1 - 0.4f * (i % 2)), 0.45f, 0.07f);
                    (c.AddAnimations, c.amplitude, c.waveSpeed, c.waveLength) = (true, 2.5f, 1.5f + 0.2f * i, 2);
                    c.ChainParams.Material = GameData.Instance?.GetMaterial((int)Look.RustedSteel1);
                    c.Create();
                });
                // Each link is drawn by itself: their shadows would cost more than the whole crane.
                foreach (var link in chain.GetComponentsInChildren<MeshRenderer>(includeInactive: true)) link.CastsShadow = false;
            }
        });

    /// <summary>A scaffold that stands behind the track: something is being built here.</summary>
    /// <param name="aside">Metres behind the track.</param>
    /// <param name="height">Above the track.</param>
    public static Course Scaffold(this Course course, float length = 16, float height = 9, float aside = 14)
    {
        const float width = 3;
        var from = course.Here;
        course.Note<List<OtherGround>>().Add(new OtherGround(from.Z - length, from.Z + length, aside - width, aside + width));
        return course.Put("Scaffold", from + new Vector3(-aside, height, 0), scaffold => scaffold.AddComponent<SupportStandCreator>(s =>
        {
            (s.Type, s.Params.Width, s.Params.Material) = (Kind.ConstructionScaffolding, width, Look.Steel);
            var poles = s.ConstructionScaffolding;
            (poles.Length, poles.Height, poles.ScaffoldingHorizontalDivision, poles.ScaffoldingVerticalDivision) = (length, height + Depth, 2.5f, 2);
            (poles.ScalloldingBasePoleWidth, poles.ScaffoldingSupportPoleWidth, poles.ScaffoldingCornerBrickWidth, poles.ScaffoldingDiagonalPercentage01) =
                (0.12f, 0.06f, 0.17f, 0.45f);
        }));
    }

    /// <summary>What stands in the row reaches up to the track's height.</summary>
    static Course Row(this Course course, string name, int count, float spacing, float below, Action<SupportStandCreator> setUp)
    {
        var from = course.Here;
        course.Gap(count * spacing);
        return course.Put(name, from + new Vector3(0, -below, spacing / 2), row => row.AddComponent<SupportStandCreator>(s =>
        {
            (s.Params.Length, s.Params.CreateMultiple, s.Params.NumberOfStands, s.Params.DistanceBetweenStands) = (Depth, true, count, spacing);
            setUp(s);
        }));
    }
}
