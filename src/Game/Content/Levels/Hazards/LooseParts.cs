namespace Brackenride;

/// <summary>What hazards are put together from: decks, crates and barrels that don't belong to the track.</summary>
static class LooseParts
{
    public const float DeckWidth = 2;

    public const float DeckThickness = 0.2f;

    static readonly SharedAssets<string, Material> _materials = new();

    public static Material Wood => _materials.Get("Wood", static () => new Material("Loose wood") { MainTexture = TrackTextures.Beams });

    public static Material Rock => _materials.Get("Rock", static () => new Material("Loose rock") { MainTexture = SceneryTextures.Rock });

    public static Material Paint => _materials.Get("Paint", static () => new Material("Loose paint") { Glow = 0.16f });

    /// <summary>Its top lies at the place, its middle on it.</summary>
    public static SceneObject AddDeck(this SceneObject holder, float length, Vector3 place = default, float width = DeckWidth, float thickness = DeckThickness)
    {
        var deck = new SceneObject("Deck", holder.Transform);
        deck.Transform.LocalPosition = place;
        deck.Show($"Loose boards {length} {width}", () => LooseDeckModel.BuildBoards(length, width), Wood);
        deck.ShowPainted($"Loose frame {length} {width}", () => LooseDeckModel.BuildFrame(length, width));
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

    public static void ShowBarrel(this SceneObject holder) => holder.ShowPainted("Barrel", BarrelModel.Build);

    public static void ShowBridgeCables(this SceneObject holder, float length) =>
        holder.ShowPainted($"Bridge cables {length}", () => BridgeCablesModel.Build(length));

    public static void ShowCrate(this SceneObject holder, float size) => holder.Show($"Crate {size}", () => CrateModel.Build(size), Wood);

    /// <summary>Painted steel and timber: what most hazards are made of.</summary>
    public static SceneObject ShowPainted(this SceneObject holder, string name, Func<Mesh> build) => holder.Show(name, build, Paint);

    /// <param name="name">Says all that decides the shape: things of one name share their mesh.</param>
    public static SceneObject Show(this SceneObject holder, string name, Func<Mesh> build, Material material)
    {
        var part = new SceneObject(name, holder.Transform);
        part.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (KeptAssets.Get(name, build), material));
        return part;
    }
}
