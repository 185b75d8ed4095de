/*
 * Puts together the kit that two kinds of train are built from. Data asks a shared store for it
 * under one key and hands over Make to build it. The templates in it hold functions that fill a
 * car object given to them later: these go through BuildCargoCar or BuildCoasterCar, which hang
 * meshes under the car with Show, add a collider and finish with Mark. The track's materials are
 * Lazy, so each is made only when it is first read.
 */
namespace Brackenride;

/// <summary>The stock that railways are built from: a goods train whose roofs can be ridden on, and a roller coaster.</summary>
static class RailwayStock
{
    /// <summary>From the rails' foot to the decks on the roofs of goods trains.</summary>
    public const float RoofHeight = 3.3f;

    const string Tag = "Train";

    static readonly SharedAssets<string, TrainData> _made = new();
    static readonly SharedAssets<string, Material> _materials = new();

    /// <summary>
    /// Each colour becomes a container wagon of its own among the goods cars in Make, so two
    /// colours give two templates.
    /// </summary>
    static readonly int[] _containers = [0x2F7FB5, 0xE08A2C];

    public static TrainData Data => _made.Get("All", Make);

    static Material Paint => _materials.Get("Paint", static () => new Material("Train paint"));

    static Material Boards =>
        _materials.Get("Boards", static () => new Material("Wagon boards") { MainTexture = TrackTextures.Beams, Color = Colors.Rgba(0xC07858) });

    /// <summary>
    /// TrainWidths, Veturit and Cars share one order, goods train first and coaster second; keep
    /// them in step when adding a kind of train.
    /// </summary>
    static TrainData Make() => new()
    {
        DefaultTrackParameters = new TrainCreator.TrackParameters
        {
            _TrackWidth = RunningGear.RailSize, _BeamWidth = 0.26f, _BeamHeight = 0.2f, _BeamDivision = 0.7f, _BeamExtraLength = 0.35f, DrawTrackBotton = true,
            BeamMaterial = TrainData.MaterialType.Wood,
        },
        TrainWidths = [RunningGear.Gauge, CoasterCarModel.Gauge],
        Veturit =
        [
            new Template("Locomotive",
                static car => BuildCargoCar(car, LocomotiveModel.Length, ("Locomotive", static () => LocomotiveModel.Build(RoofHeight), Paint))),
            new Template("First coaster car", static car => BuildCoasterCar(car, isFirst: true)),
        ],
        Cars =
        [
            [
                new Template("Box wagon", static car => BuildCargoCar(car, BoxWagonModel.Length,
                    ("Wagon frame", static () => BoxWagonModel.BuildFrame(RoofHeight), Paint),
                    ("Wagon boards", static () => BoxWagonModel.BuildBoards(RoofHeight), Boards))),
                .. _containers.Select(static color => new Template("Container wagon", car => BuildCargoCar(car, ContainerWagonModel.Length,
                    ($"Container wagon {color:X6}", () => ContainerWagonModel.Build(RoofHeight, color), Paint)))),
            ],
            [new Template("Coaster car", static car => BuildCoasterCar(car, isFirst: false))],
        ],
        Materials = [Plain("Rails", 0x9AA0A8, metal: 0.8f), Textured("Sleepers of stone", static () => TrackTextures.Stone, 0xD8D4CC),
            Textured("Sleepers", static () => TrackTextures.Beams, 0x9A7A62),
            Plain("Concrete", 0xD8D0C2, roughness: 0.95f), Plain("Red steel", 0xD8402B), Plain("White steel", 0xF4EBDC)],
        DitchMaterials = [null, Ballast("Desert bank", 0xD8B98A), Ballast("Forest bank", 0x9C9484), Ballast("Rocky bank", 0xB4B2B0)],
        TrainAudioClips = [SoundLibrary.Get("train-horn"), SoundLibrary.Get("train-rolling")],
    };

    /// <summary>
    /// A car reaches from z = 0 back to -length, which is why collider and deck are centred at
    /// -length / 2.
    /// </summary>
    static void BuildCargoCar(SceneObject car, float length, params ReadOnlySpan<(string Name, Func<Mesh> Build, Material Material)> parts)
    {
        // Taken off the deck's length, so each deck ends 0.03 short of either end of its car.
        const float playBetweenDecks = 0.06f;
        foreach (var (name, build, material) in parts) Show(car, name, build, material);
        // With a roof height of 3.3 the box is 2.7 high around 1.65, so it spans 0.3 to 3.0 and
        // stays below the deck. Lengthwise it stops 0.4 short of each end.
        car.AddComponent<BoxCollider>(
            c => (c.Size, c.Center) = (new Vector3(2, RoofHeight - 0.6f, length - 0.8f), new Vector3(0, RoofHeight / 2, -length / 2)));
        var deck = car.AddDeck(length - playBetweenDecks, new Vector3(0, RoofHeight, -length / 2));
        deck.AddCarrier(length);
        Mark(car);
    }

    static void BuildCoasterCar(SceneObject car, bool isFirst)
    {
        Show(car, isFirst ? "First coaster car" : "Coaster car", () => CoasterCarModel.Build(isFirst ? 0xF7B32B : 0x2F7FB5, isFirst), Paint);
        car.AddComponent<BoxCollider>(static c => (c.Size, c.Center) =
            (new Vector3(1.4f, 0.8f, CoasterCarModel.Length), new Vector3(0, 0.6f, -CoasterCarModel.Length / 2)));
        Mark(car);
    }

    /// <summary>
    /// The mesh is looked up by name, so each shape and colour needs a name of its own: the
    /// container in 0x2F7FB5 goes by "Container wagon 2F7FB5".
    /// </summary>
    static void Show(SceneObject car, string name, Func<Mesh> build, Material material) =>
        new SceneObject(name, car.Transform).AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (KeptAssets.Get(name, build), material));

    /// <summary>
    /// Has to run last: it reaches only the parts that hang under the car by then, inactive ones
    /// included.
    /// </summary>
    static void Mark(SceneObject car)
    {
        car.SetLayerOfBranch(Layers.Trains);
        foreach (var part in car.GetComponentsInChildren<Transform>(includeInactive: true)) part.SceneObject.Tag = Tag;
    }

    static Lazy<Material> Plain(string name, int color, float roughness = 0.45f, float metal = 0) =>
        new(() => new Material(name) { Color = Colors.Rgba(color), Roughness = roughness, Metal = metal });

    /// <summary>
    /// Takes the texture as a function, so that it is fetched only once the material itself is
    /// first read.
    /// </summary>
    static Lazy<Material> Textured(string name, Func<Texture> texture, int color) =>
        new(() => new Material(name) { MainTexture = texture(), Color = Colors.Rgba(color) });

    static Lazy<Material> Ballast(string name, int color) =>
        new(() => new Material(name) { MainTexture = TrackTextures.Stone, Color = Colors.Rgba(color), Tiling = new Vector2(8, 8) });
}
