/*
 * Lists the jerseys as recipes, built like the helmets: Jersey joins a look and a rarity to a
 * function that dresses a rider, and a with clause adds the terms on which the piece can be had.
 * Wearing one also recolours the gloves from the same look: Dark for the glove, Light for its
 * trim, Main for its cuff. Rugby Sunday thus brings gloves of 0x14213D with trim of 0xF4F5F2 and
 * cuffs of 0x274B8F. A change to a jersey's colours therefore changes the hands too, and where
 * Dark equals Light, as in Wasp Waist, the trim can't be told from the glove by colour.
 */
namespace Brackenride;

static partial class RiderItems
{
    /// <summary>
    /// Built anew at each read. Several names also stand in the helmet list, among them Night
    /// Shift, Golden Beetle and First Light, because a piece is matched to its outfit by name;
    /// LanternOutfit is shared as one symbol, so it can't drift apart. Pieces of one outfit may
    /// still have different terms: the Night Shift jersey needs experience level 14, its helmet 12.
    /// The jerseys of the four outfits that Events gives away are marked IsGift, which keeps them
    /// from being sold; a new event outfit needs a jersey here under exactly the event's outfit
    /// name.
    /// </summary>
    static ItemRecipe[] Jerseys =>
    [
        OwnClothes("Plain Sailing"),
        Jersey(ItemRarity.Common, new() { Name = "Rugby Sunday", Main = 0x274B8F, Dark = 0x14213D, Light = 0xF4F5F2,
            Pattern = GarmentPattern.Hoops, Number = "4", Word = "SUNDAY", Extra = JerseyExtra.Collar }) with { ForAnAd = true },
        Jersey(ItemRarity.Common,
            new() { Name = "Garden Shed", Main = 0x3E7A52, Dark = 0x17301F, Light = 0xF4D35E, Number = "8",
                Word = "SHED", Pattern = GarmentPattern.Dungarees }) with { ForAnAd = true },
        Jersey(ItemRarity.Common, new() { Name = "Work Shirt", Main = 0xC24A34, Dark = 0x4E1B18, Light = 0xF0E2C8, Number = "1", Word = "CREW",
            Looseness = 1.4f, Pattern = GarmentPattern.Checks, Extra = JerseyExtra.Collar }) with { Needs = (ItemUnlockRequirementType.LevelCompleted, 3) },
        Jersey(ItemRarity.Rare, new() { Name = "Wasp Waist", Main = 0xF6C915, Dark = 0x1B1B1B, Light = 0x1B1B1B,
            Pattern = GarmentPattern.Hoops, Number = "99", Word = "BUZZ", Extra = JerseyExtra.Wings }) with { ForAnAd = true },
        Jersey(ItemRarity.Epic,
            new() { Name = "Low Tide", Main = 0x0093B8, Dark = 0x0B3954, Light = 0xFFF1DC, Pattern = GarmentPattern.Waves, Number = "12", Word = "TIDE" }) with
            { Price = 6000, Needs = (ItemUnlockRequirementType.HiddenCollectibles, 8) },
        Jersey(ItemRarity.Rare, new() { Name = "Barrel Chest", Main = 0xB9803F, Dark = 0x54301A, Light = 0xA6ACB4, Number = "52",
            Word = "OAK", Looseness = 0.8f, Pattern = GarmentPattern.Staves }) with { For = ItemEquipExclusivity.MaleOnly },
        Jersey(ItemRarity.Epic,
            new() { Name = "Hot Coals", Main = 0xFF7A00, Dark = 0x2B0F0A, Light = 0xFFD23F, Pattern = GarmentPattern.Coals, Number = "66", Word = "EMBER" }),
        Jersey(ItemRarity.Epic,
            new() { Name = "Night Shift", Main = 0xFF7A00, Dark = 0x202124, Light = 0xE9F3B8, Number = "99", Word = "NIGHT",
                Pattern = GarmentPattern.Reflectors }) with { Needs = (ItemUnlockRequirementType.ExperienceLevel, 14) },
        Jersey(ItemRarity.Legendary,
            new() { Name = "Golden Beetle", Main = 0xD9A21B, Dark = 0x1C6E5A, Light = 0xFFF3C4, Number = "0",
                Word = "BEETLE", Extra = JerseyExtra.Shell }) with { PriceInGems = 500 },
        Jersey(ItemRarity.Legendary,
            new() { Name = "First Light", Main = 0xFF9E3D, Dark = 0x5B3A78, Light = 0xFFF3DA,
                Pattern = GarmentPattern.Sunrise, Number = "50", Word = "DAWN" }) with { IsGift = true },
        Jersey(ItemRarity.Epic,
            new() { Name = LanternOutfit, Main = 0xC8102E, Dark = 0x6E0F1F, Light = 0xFFC845,
                Pattern = GarmentPattern.Hoops, Number = "8", Word = "GLOW" }) with { IsGift = true },
        Jersey(ItemRarity.Epic, new() { Name = "Harbour Pilot", Main = 0x14365C, Dark = 0x0B1F36, Light = 0xFFFFFF,
            Pattern = GarmentPattern.Hoops, Number = "3", Word = "PILOT", Extra = JerseyExtra.Collar }) with { IsGift = true },
        Jersey(ItemRarity.Epic, new() { Name = "Scarecrow", Main = 0xC2452D, Dark = 0x6B3F1D, Light = 0xE8C872,
            Pattern = GarmentPattern.Checks, Number = "10", Word = "STRAW", Looseness = 1.4f }) with { IsGift = true },
        Jersey(ItemRarity.Epic,
            new() { Name = "Rivet", Main = 0x6E757D, Dark = 0x2B2B2E, Light = 0xC8642F, Pattern = GarmentPattern.Staves, Number = "44", Word = "SCRAP" }) with
            { IsGift = true },
        Jersey(ItemRarity.Epic, new() { Name = "Snow Goose", Main = 0xF4F8FB, Dark = 0x2B4A63, Light = 0x9CC7DE,
            Pattern = GarmentPattern.Fade, Number = "2", Word = "NORTH", Extra = JerseyExtra.Wings }) with { IsGift = true },
    ];

    /// <summary>The gloves go with it.</summary>
    static ItemRecipe Jersey(ItemRarity rarity, JerseyLook look) =>
        new(look.Name, rarity, rider => rider with { Jersey = look, Gloves = look.Dark, GloveTrim = look.Light, GloveCuff = look.Main });
}
