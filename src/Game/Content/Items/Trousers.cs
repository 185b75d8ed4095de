/*
 * Lays out the leg garments as recipes, which All reads and Create turns into shop items for the
 * leg slot. Legwear makes a recipe from a rarity and a look: the look gives the item's name and is
 * also held by the function that dresses the rider. That function returns a changed copy of the
 * rider, with the whole look as trousers and three of its colours passed on to the boots, while
 * the first entry returns the rider as he came. Price, unlock needs and gift marks play no part in
 * dressing; they are set on the finished recipe and read by Create.
 */
namespace Brackenride;

static partial class RiderItems
{
    /// <summary>
    /// Counting starts at 0, so Plain Sailing has id 0 and First Light id 10. GiftFor takes the
    /// first gift of a slot, so for legs it answers 10, and a gift put before First Light would
    /// take its place. A price in gems wins over coins: Golden Beetle costs 500 gems. Otherwise a
    /// Price above zero replaces the usual one of the rarity, as the 6000 coins of Low Tide do. The
    /// entry named by LanternOutfit must keep that constant, because NewYearGifts finds its items
    /// by name. Each read builds a new array.
    /// </summary>
    static ItemRecipe[] Trousers =>
    [
        OwnClothes("Plain Sailing"),
        Legwear(ItemRarity.Common, new() { Name = "Garden Shed", Main = 0x17301F, Stripe = 0xF4D35E, Line = 0x3FA34D,
            Knee = 0x2B4A35, KneeRim = 0xF4D35E, Word = "SHED", Pattern = GarmentPattern.Checks }) with { ForAnAd = true },
        Legwear(ItemRarity.Common, new() { Name = "Old Denims", Main = 0x3C5A80, Stripe = 0x9DB4CF, Line = 0xC9A24B, Knee = 0x2C4461,
            KneeRim = 0xC9A24B, Word = "", Looseness = 1.4f, Pattern = GarmentPattern.Patches }) with { ForAnAd = true },
        Legwear(ItemRarity.Common, new() { Name = "Mudlark", Main = 0xCDB88C, Stripe = 0xFFE3B0, Line = 0x5B3A22, Knee = 0x3A1D14, KneeRim = 0xFFE3B0,
            Word = "MUD", Pattern = GarmentPattern.Mud }) with { Needs = (ItemUnlockRequirementType.ExperienceLevel, 5) },
        Legwear(ItemRarity.Rare, new() { Name = "Wasp Sting", Main = 0x1B1B1B, Stripe = 0xF6C915, Line = 0xF6C915,
            Knee = 0x2E2E2E, KneeRim = 0xF6C915, Word = "BUZZ", Pattern = GarmentPattern.Hoops }) with { ForAnAd = true },
        Legwear(ItemRarity.Epic, new() { Name = "Low Tide", Main = 0x0B3954, Stripe = 0xFFF1DC, Line = 0x0093B8, Knee = 0x125375, KneeRim = 0xFF8C42,
            Word = "TIDE", Pattern = GarmentPattern.Waves }) with { Price = 6000, Needs = (ItemUnlockRequirementType.LevelCompleted, 8) },
        Legwear(ItemRarity.Rare, new() { Name = "Peppermint", Main = 0xF4F5F2, Stripe = 0x49C5A5, Line = 0xE63E6D, Knee = 0xD5E8E2, KneeRim = 0x49C5A5,
            Word = "MINT", Looseness = 0.8f, Pattern = GarmentPattern.Spiral }) with { For = ItemEquipExclusivity.FemaleOnly },
        Legwear(ItemRarity.Epic,
            new() { Name = "Hot Coals", Main = 0x2B0F0A, Stripe = 0xFF7A00, Line = 0xFFD23F, Knee = 0x4A1A10,
                KneeRim = 0xFF7A00, Word = "EMBER", Pattern = GarmentPattern.Flames }),
        Legwear(ItemRarity.Epic, new() { Name = "Night Shift", Main = 0x202124, Stripe = 0xE9F3B8, Line = 0xFF7A00, Knee = 0x202124, KneeRim = 0xFF7A00,
            Word = "NIGHT", Pattern = GarmentPattern.Reflectors }) with { Needs = (ItemUnlockRequirementType.HiddenCollectibles, 15) },
        Legwear(ItemRarity.Legendary,
            new() { Name = "Golden Beetle", Main = 0x1C6E5A, Stripe = 0xD9A21B, Line = 0xFFF3C4, Knee = 0x11463A,
                KneeRim = 0xD9A21B, Word = "BEETLE", HasPlates = true }) with { PriceInGems = 500 },
        Legwear(ItemRarity.Legendary, new() { Name = "First Light", Main = 0x2E2558, Stripe = 0xFF9E3D, Line = 0xFFF3DA,
            Knee = 0x43295B, KneeRim = 0xFFF3DA, Word = "DAWN", Pattern = GarmentPattern.Stars }) with { IsGift = true },
        Legwear(ItemRarity.Epic,
            new() { Name = LanternOutfit, Main = 0x6E0F1F, Stripe = 0xFFC845, Line = 0xC8102E, Knee = 0x4A0A14, KneeRim = 0xFFC845, Word = "GLOW" }) with
            { IsGift = true },
        Legwear(ItemRarity.Epic,
            new() { Name = "Harbour Pilot", Main = 0x0B1F36, Stripe = 0xFFC62E, Line = 0xFFFFFF, Knee = 0x14365C, KneeRim = 0xFFC62E, Word = "PILOT" }) with
            { IsGift = true },
        Legwear(ItemRarity.Epic, new() { Name = "Scarecrow", Main = 0x8A6A3A, Stripe = 0xE8C872, Line = 0xC2452D, Knee = 0x6B3F1D,
            KneeRim = 0xE8C872, Word = "STRAW", Looseness = 1.4f, Pattern = GarmentPattern.Patches }) with { IsGift = true },
        Legwear(ItemRarity.Epic,
            new() { Name = "Rivet", Main = 0x3A3D42, Stripe = 0xC8642F, Line = 0xB8BDC4, Knee = 0x2B2B2E,
                KneeRim = 0xFFB000, Word = "SCRAP", HasPlates = true }) with { IsGift = true },
        Legwear(ItemRarity.Epic, new() { Name = "Snow Goose", Main = 0x2B4A63, Stripe = 0xF4F8FB, Line = 0xF08A24,
            Knee = 0x9CC7DE, KneeRim = 0xF4F8FB, Word = "NORTH", Pattern = GarmentPattern.Stars }) with { IsGift = true },
    ];

    /// <summary>The boots go with them.</summary>
    static ItemRecipe Legwear(ItemRarity rarity, TrousersLook look) =>
        new(look.Name, rarity, rider => rider with { Trousers = look, Boots = look.Knee, BootPlates = look.Stripe, BootTrim = look.Line });
}
