namespace Brackenride;

/// <summary>The pictures of all that a player can own.</summary>
static class Pictures
{
    /// <summary>From its right and a little from the front, as bikes are sold.</summary>
    static readonly Vector3 _bikeSide = new(1, 0.18f, 0.38f);

    static readonly Vector3 _boxSide = new(0.35f, 0.45f, -1);

    static readonly Vector3 _face = new(0.35f, 0.05f, 1);

    static readonly Vector3 _heapSide = new(0.2f, 0.5f, 1), _cupSide = new(0.1f, 0.26f, 1), _pigSide = new(1, 0.3f, 0.8f);

    /// <summary>Their part of a picture of the whole rider.</summary>
    static readonly Rectangle _headAndShoulders = new(0.31f, 0.02f, 0.38f, 0.38f);

    /// <summary>The share of the height that a bike fills.</summary>
    const float BikeHeight = 0.66f;

    public static Sprite Of(BikeLook look)
    {
        var photo = PhotoStudio.instance.Take("bike " + look.Name, _bikeSide,
            root => BikeModel.Build(root, look, livery: BikeMaterials.ForPhoto(look, root.SceneObject)));
        return new Sprite(photo.Texture, new Rectangle(0, (1 - BikeHeight) / 2, 1, BikeHeight));
    }

    /// <summary>Head and shoulders.</summary>
    public static Sprite Of(RiderLook look)
    {
        var photo = PhotoStudio.instance.Take($"rider {look.Helmet.Name} {look.Jersey.Name}",
            _face, root => StageGuests.Pose(root, look), () => RiderModel.Prepare(look));
        return new Sprite(photo.Texture, _headAndShoulders);
    }

    public static Sprite Of(BoxRarity rarity) => PhotoStudio.instance.Take("box " + rarity, _boxSide, root => RewardBoxes.BuildModel(root, rarity));

    public static Sprite FewCoins => OfCoins("coins-few", 0);
    public static Sprite SomeCoins => OfCoins("coins-some", 1);
    public static Sprite ManyCoins => OfCoins("coins-many", 2);

    /// <summary>The winner of a tournament lifts it.</summary>
    public static Sprite Cup => PhotoStudio.instance.Take("cup", _cupSide, static root =>
    {
        var cup = new MeshBuilder();
        cup.AddCup(Matrix4x4.Identity);
        Show(root, cup.ToMesh("Cup"));
    });

    /// <summary>As they hang along the tracks.</summary>
    public static Sprite MoneyBox => PhotoStudio.instance.Take("money box", _pigSide, static root =>
    {
        Show(root, MoneyBoxModel.BuildPig(), shade: 0.72f);
        Show(root, MoneyBoxModel.BuildCoin(), new Vector3(0, 1.2f, -0.05f));
    });

    static Sprite OfCoins(string name, int size)
    {
        var heap = new Lazy<MeshBuilder>(() => CoinHeapModel.Build(size));
        return PhotoStudio.instance.Take(name, _heapSide, root => Show(root, heap.Value.ToMesh("Coins")), () => _ = heap.Value);
    }

    /// <param name="shade">Less than 1 for what the studio's light would bleach.</param>
    static void Show(Transform root, Mesh mesh, Vector3 place = default, float shade = 1)
    {
        var thing = new SceneObject(mesh.Name, root);
        thing.Transform.LocalPosition = place;
        thing.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) =
            (thing.Own(mesh), thing.Own(new Material("prize") { Color = new Vector4(shade, shade, shade, 1), TakesCover = false })));
    }
}
