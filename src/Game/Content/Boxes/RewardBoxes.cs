namespace Brackenride;

/// <summary>What reward boxes hold, and how they look.</summary>
static class RewardBoxes
{
    /// <summary>By <see cref="BoxRarity"/>. The numbers in front are weights.</summary>
    public static readonly ChestRarityData[] Contents =
    [
        new(
            (60, Item(ItemRarity.Rare)),
            (30, Item(ItemRarity.Common)),
            (10, Item(ItemRarity.Epic))),
        new(
            (50, Coins(1000, 2501)),
            (20, Coins(2000, 3501)),
            (14, Item(ItemRarity.Rare)),
            (14, Item(ItemRarity.Epic)),
            (2, new RewardData { storeItemType = RewardData.Type.Bike, bike = Bike.Monkey })),
        new(
            (48, Coins(3000, 6001)),
            (22, Coins(5000, 8001)),
            (18, Item(ItemRarity.Epic)),
            // Legendary items aren't drawn at random: whoever has them all would get 500 gems for it.
            (3, Prizes.Piece("Golden Beetle", ItemEquipmentSlot.Head)),
            (3, Prizes.Piece("Golden Beetle", ItemEquipmentSlot.Torso)),
            (3, Prizes.Piece("Golden Beetle", ItemEquipmentSlot.Legs)),
            (3, new RewardData { storeItemType = RewardData.Type.Bike, bike = Bike.Phantom })),
    ];

    static readonly (int Body, int Band, int Trim)[] _colors = [(0x3D78B8, 0xB9C2CC, 0xDCE5EE), (0x7B3FA0, 0xD9A441, 0xF4D78A), (0xC4281C, 0xE8B021, 0xFFE27A)];

    /// <summary>Boxes are opened on a spot from now on, as soon as one is won.</summary>
    public static BoxCeremonyManager CreateCeremony(Transform spot)
    {
        var box = new SceneObject("Box", spot, active: false);
        var models = Enum.GetValues<BoxRarity>().Select(rarity => BuildModel(box.Transform, rarity)).ToArray();
        var moves = box.AddComponent<RewardBox>(b => (b.Boxes, b.Lids, b.Stage) =
            ([.. models.Select(static m => m.Box)], [.. models.Select(static m => m.Lid)], RewardBoxScenery.Build(spot)));
        // The place may be hidden, but boxes are won anywhere.
        return new SceneObject("Box ceremony").AddComponent<BoxCeremonyManager>(m => (m.chestRarities, m.Model) = (Contents, moves));
    }

    public static (SceneObject Box, Transform Lid) BuildModel(Transform parent, BoxRarity rarity)
    {
        var (body, band, trim) = _colors[(int)rarity];
        return RewardBoxModel.Build(parent, rarity.ToString(), body, band, trim);
    }

    static RewardData Coins(int from, int below) =>
        new() { storeItemType = RewardData.Type.Currency, currency = Currency.Coins, amount = from, amountMax = below };

    static RewardData Item(ItemRarity rarity) => new() { storeItemType = RewardData.Type.RandomItem, rarity = rarity };
}
