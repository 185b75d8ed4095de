/*
 * Sets a running belt beside the track. Conveyor notes the ground it takes up, then puts one
 * object there whose builder hangs frame, belt, freight and sound on it. Speed drives the belt's
 * ribs as well as the loads, and length shapes frame and belt and sets how far a load travels, so
 * these stay in step.
 */
namespace Brackenride;

/// <summary>Belts behind the track on which crates and drums go by all day.</summary>
public static class Conveyors
{
    const float Aside = 3.8f, Height = 0.4f, Spacing = 2.6f, Speed = 1.3f;

    static readonly SharedAssets<string, Material> _materials = new();

    /// <summary>
    /// The crate model is centred on its holder, so it is lifted by half its size, 0.7 / 2 = 0.35,
    /// to stand on the belt. The drum gets no lift.
    /// </summary>
    static readonly Template[] _freight =
    [
        new("Crate", static load => Lift(load, 0.35f).ShowCrate(0.7f)), new("Drum", static load => load.ShowBarrel()),
        new("Small crate", static load => Lift(load, 0.25f).ShowCrate(0.5f)),
    ];

    /// <summary>Ribs across, one to the metre.</summary>
    static Material Belt => _materials.Get("Belt", static () => new Material("Belt")
    {
        MainTexture = Texture.Paint("conveyor belt", 32, 128, static (_, v) => new Texel(new Vector3(v * 4 % 1 < 0.16f ? 0.36f : 0.2f), 0.9f), relief: 0),
    });

    public static Course Conveyor(this Course course, float length = 18)
    {
        var from = course.Here;
        // Takes a metre more at both ends, and 3.8 + 2 = 5.8 metres aside: 18 metres of belt need
        // 20 along the track.
        course.Note<List<OtherGround>>().Add(new OtherGround(from.Z - 1, from.Z + length + 1, Nearest: 0, Aside + 2));
        return course.Put("Conveyor", from + new Vector3(-Aside, Height, 0), belt =>
        {
            belt.ShowPainted($"Conveyor frame {length}", () => ConveyorModel.BuildFrame(length));
            belt.Show($"Belt {length}", () => ConveyorModel.BuildBelt(length), Belt)
                .AddComponent<RiverFlow>(static f => (f.speedY, f.MaximumScale) = (-Speed / 60, 1));
            belt.AddComponent<ObjectSpawner>(s => (s.objectTemplates, s.spawnDistance, s.spawnDistanceRandomness, s.moveSpeed, s.moveDistance, s.prewarm) =
                (_freight, Spacing, 0.4f, Speed, length, true));
            belt.AddComponent<AmbientSound>(static s => (s.Clip, s.Volume, s.MaxDistance) = (SoundLibrary.Get("platform-move"), 0.6f, 28));
        });
    }

    static SceneObject Lift(SceneObject load, float height)
    {
        var raised = new SceneObject("Load", load.Transform);
        raised.Transform.LocalPosition = new Vector3(0, height, 0);
        return raised;
    }
}
