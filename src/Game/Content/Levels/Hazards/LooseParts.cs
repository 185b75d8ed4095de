namespace Brackenride;

/// <summary>What hazards are put together from: decks, crates and barrels that don't belong to the track.</summary>
static class LooseParts
{
    public const float DeckWidth = 2;

    public const float DeckThickness = 0.2f;

    static readonly SharedAssets<string, Material> _materials = new();

    static Material Wood => _materials.Get("Wood", static () => new Material("Loose wood") { MainTexture = TrackTextures.Beams });

    static Material Rock => _materials.Get("Rock", static () => new Material("Loose rock") { MainTexture = SceneryTextures.Rock });

    /// <summary>Ribs across, one to the metre.</summary>
    static Material Belt => _materials.Get("Belt", static () => new Material("Belt")
    {
        MainTexture = Texture.Paint("conveyor belt", 32, 128, static (_, v) => new Texel(new Vector3(v * 4 % 1 < 0.16f ? 0.36f : 0.2f), 0.9f), relief: 0),
    });

    static Material Paint => _materials.Get("Paint", static () => new Material("Loose paint") { Glow = 0.16f });

    /// <summary>Its top lies at the place, its middle on it.</summary>
    public static SceneObject AddDeck(this SceneObject holder, float length, Vector3 place = default, float width = DeckWidth, float thickness = DeckThickness)
    {
        var deck = new SceneObject("Deck", holder.Transform);
        deck.Transform.LocalPosition = place;
        Show(deck, $"Loose boards {length} {width}", () => LooseDeckModel.BuildBoards(length, width), Wood);
        Show(deck, $"Loose frame {length} {width}", () => LooseDeckModel.BuildFrame(length, width), Paint);
        deck.AddComponent<BoxCollider>(c => (c.Size, c.Center) = (new Vector3(width, thickness, length), new Vector3(0, -thickness / 2, 0)));
        return deck;
    }

    /// <summary>Takes the bike along with a deck that moves.</summary>
    public static void AddCarrier(this SceneObject deck, float length)
    {
        var zone = new SceneObject("Carrier", deck.Transform);
        zone.AddTrigger(new Vector3(DeckWidth, 2.4f, length), 1);
        zone.AddComponent<ParentBikeZone>();
    }

    public static void ShowBarrel(this SceneObject holder) => Show(holder, "Barrel", BarrelModel.Build, Paint);

    public static void ShowCone(this SceneObject holder) => Show(holder, "Cone", ConeModel.Build, Paint);

    public static void ShowGallows(this SceneObject holder, float foot) => Show(holder, $"Gallows {foot}", () => GallowsModel.Build(foot), Paint);

    public static void ShowSeeSawStand(this SceneObject holder, float height) => Show(holder, $"See-saw stand {height}", () => SeeSawStandModel.Build(height), Paint);

    /// <summary>What lifts run on, behind the track.</summary>
    public static void ShowLiftMast(this SceneObject holder, float length, float rise) => Show(holder, $"Lift mast {length} {rise}", () => LiftModel.BuildMast(length, rise), Paint);

    public static void ShowFerryRail(this SceneObject holder, float length, float travel) => Show(holder, $"Ferry rail {length} {travel}", () => LiftModel.BuildRail(length, travel), Paint);

    /// <summary>Holds a deck to its mast or rail.</summary>
    public static void ShowCarriage(this SceneObject deck, float length) => Show(deck, $"Carriage {length}", () => LiftModel.BuildCarriage(length), Paint);

    public static void ShowBlinkFrame(this SceneObject holder, float length, bool isBehind) =>
        Show(holder, $"Blink frame {length} {isBehind}", () => BlinkFrameModel.Build(length, DeckWidth, isBehind), Paint);

    public static void ShowLoopArc(this SceneObject holder, float radius, float from, float to, Vector3 hinge) =>
        Show(holder, $"Loop boards {radius} {from}", () => LoopModel.BuildArc(radius, from, to, hinge), Paint);

    public static void ShowLoopFrame(this SceneObject holder, float radius, float from, float to) => Show(holder, $"Loop frame {radius}", () => LoopModel.BuildFrame(radius, from, to), Paint);

    public static void ShowBridgeCables(this SceneObject holder, float length) => Show(holder, $"Bridge cables {length}", () => BridgeCablesModel.Build(length), Paint);

    public static void ShowCrate(this SceneObject holder, float size) => Show(holder, $"Crate {size}", () => CrateModel.Build(size), Wood);

    public static void ShowCannon(this SceneObject holder, float elevation) => Show(holder, $"Cannon {elevation}", () => CannonModel.Build(elevation), Paint);

    public static void ShowCannonball(this SceneObject holder) => Show(holder, "Cannonball", CannonModel.BuildBall, Paint);

    public static void ShowBoulder(this SceneObject holder, float size, int kind)
    {
        var part = Show(holder, $"Boulder {kind}", () => StoneModel.Build(kind + 1, 12), Rock);
        part.Transform.LocalScale = new Vector3(size);
    }

    public static void ShowLedge(this SceneObject holder, float height, float width) => Show(holder, $"Ledge {height} {width}", () => LedgeModel.Build(height, width), Rock);

    public static void ShowShelter(this SceneObject holder, float length) => Show(holder, $"Shelter {length}", () => ShelterModel.Build(length), Wood);

    public static void ShowVent(this SceneObject holder, float radius) => Show(holder, $"Vent {radius}", () => VentModel.Build(radius), Paint);

    public static void ShowConveyor(this SceneObject holder, float length)
    {
        Show(holder, $"Conveyor frame {length}", () => ConveyorModel.BuildFrame(length), Paint);
        Show(holder, $"Belt {length}", () => ConveyorModel.BuildBelt(length), Belt).AddComponent<RiverFlow>(static f => (f.speedY, f.MaximumScale) = (-1.3f / 60, 1));
    }

    public static void ShowWindMast(this SceneObject holder, float height) => Show(holder, $"Wind mast {height}", () => WindWheelModel.BuildMast(height), Paint);

    public static void ShowWindWheel(this SceneObject holder) => Show(holder, "Wind wheel", WindWheelModel.BuildWheel, Paint);

    public static void ShowBoostPad(this SceneObject holder) => Show(holder, "Boost pad", BoostPadModel.Build, Paint);

    public static void ShowRollingBoulder(this SceneObject holder) => Show(holder, "Rolling boulder", BoulderModel.Build, Paint);

    public static void ShowBoulderFrame(this SceneObject holder, float height) => Show(holder, $"Boulder frame {height}", () => BoulderFrameModel.Build(height), Paint);

    static SceneObject Show(SceneObject holder, string name, Func<Mesh> build, Material material)
    {
        var part = new SceneObject(name, holder.Transform);
        part.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (KeptAssets.Get(name, build), material));
        return part;
    }
}
