/*
 * Lists the helmets as recipes for the rider's wardrobe. Most entries go through Helmet, which
 * joins a look and a rarity to a function that puts the look on a rider; a with clause behind it
 * then says how the helmet is come by, such as for an ad, at a price, after some progress or as a
 * gift. Names are more than labels: Prizes.Piece finds a prize by slot and outfit name, and Events
 * asks in that way for Harbour Pilot, Scarecrow, Rivet and Snow Goose. Rename one of these only
 * together with its other pieces and its event.
 */
namespace Brackenride;

static partial class RiderItems
{
    /// <summary>
    /// Each read builds the array and its recipes anew. What an entry leaves out keeps the default
    /// of ItemRecipe: Comet has no with clause, so its Price stays 0, which means the usual price
    /// for an Epic item, and it needs nothing. Lighthouse, also Epic, sets 6000 coins and asks for
    /// 5 hidden collectibles. Inner braces describe the look, the braces after with describe the
    /// recipe, so a property put in the wrong pair won't compile unless both types have it.
    /// </summary>
    static ItemRecipe[] Helmets =>
    [
        OwnClothes("Open Road"),
        Helmet(ItemRarity.Common, new() { Name = "Puddle Jumper", Pattern = HelmetPattern.Halves, Main = 0x3FA34D,
            Accent = 0xF4D35E, Dark = 0x17301F, Number = "8", Crest = HelmetCrest.FrogEyes }) with { ForAnAd = true },
        Helmet(ItemRarity.Common, new() { Name = "Tin Pot", Pattern = HelmetPattern.Stripe, Main = 0xB8BDC4, Light = 0x7A1F2B, Accent = 0x7A1F2B,
            Dark = 0x2A1715, Number = "1", HasPeak = false, HasGoggles = false, Crest = HelmetCrest.Plume }) with { ForAnAd = true },
        Helmet(ItemRarity.Common,
            new() { Name = "Mudlark", Main = 0x8A5A33, Accent = 0xFFE3B0, Dark = 0x3A1D14, Number = "31", Crest = HelmetCrest.Sprig }) with
            { Needs = (ItemUnlockRequirementType.ExperienceLevel, 3) },
        Helmet(ItemRarity.Rare, new() { Name = "Barn Owl", Main = 0xF3E9D2, Light = 0xC7A876, Accent = 0xC77D30, Dark = 0x4A2E1C,
            LensTop = 0xFFD27A, LensFoot = 0xC77D30, Number = "22", Crest = HelmetCrest.Tufts }) with { ForAnAd = true },
        Helmet(ItemRarity.Epic,
            new() { Name = "Lighthouse", Pattern = HelmetPattern.Stripe, Main = 0xE2231A, Light = 0xFFFFFF, Accent = 0xFFFFFF, Dark = 0x14213D,
                LensTop = 0xFFF7B2, LensFoot = 0xFFD23F, Number = "7", Crest = HelmetCrest.Lantern }) with
                { Price = 6000, Needs = (ItemUnlockRequirementType.HiddenCollectibles, 5), Size = ItemSize.High },
        Helmet(ItemRarity.Rare, new() { Name = "Peppermint", Pattern = HelmetPattern.Stripe, Main = 0x49C5A5, Accent = 0xE63E6D, Dark = 0x3B1230,
            LensTop = 0xB8FFF0, LensFoot = 0x35C6C0, Number = "5", Crest = HelmetCrest.Bow }) with { For = ItemEquipExclusivity.FemaleOnly },
        Helmet(ItemRarity.Epic, new() { Name = "Comet", Pattern = HelmetPattern.Flames, Main = 0x27235C, Light = 0x6FE3FF, Accent = 0x6FE3FF,
            Dark = 0x0F0D26, LensTop = 0x6FE3FF, LensFoot = 0x8A6CFF, Number = "13", Crest = HelmetCrest.Tail }),
        Helmet(ItemRarity.Epic, new() { Name = "Night Shift", Pattern = HelmetPattern.Chequers, Main = 0x202124, Light = 0xFF7A00, Accent = 0xFF7A00,
            Dark = 0x0A0A0B, LensTop = 0x55585E, LensFoot = 0x202124, Number = "99", Crest = HelmetCrest.Beacon }) with
            { Needs = (ItemUnlockRequirementType.ExperienceLevel, 12) },
        Helmet(ItemRarity.Legendary, new() { Name = "Golden Beetle", Pattern = HelmetPattern.Stripe, Main = 0xD9A21B, Light = 0x1C6E5A, Accent = 0x1C6E5A,
            Dark = 0x4B3A07, LensTop = 0xB6FF5C, LensFoot = 0x1C6E5A, Number = "0", Crest = HelmetCrest.Horn }) with
            { PriceInGems = 500, Size = ItemSize.Wide },
        Helmet(ItemRarity.Legendary, new() { Name = "First Light", Pattern = HelmetPattern.Flames, Main = 0xFFF3DA, Light = 0xFF9E3D, Accent = 0xFF5E7A,
            Dark = 0x22303C, LensTop = 0xFFD6A5, LensFoot = 0xFF5E7A, Number = "50", Crest = HelmetCrest.Beams }) with { IsGift = true },
        Helmet(ItemRarity.Epic, new() { Name = LanternOutfit, Pattern = HelmetPattern.Flames, Main = 0xC8102E, Light = 0xFFC845, Accent = 0xFFC845,
            Dark = 0x4A0A14, LensTop = 0xFFE7A3, LensFoot = 0xF08A24, Number = "8", Crest = HelmetCrest.Lantern }) with { IsGift = true },
        Helmet(ItemRarity.Epic, new() { Name = "Harbour Pilot", Main = 0x14365C, Light = 0xFFFFFF, Accent = 0xFFC62E, Dark = 0x0B1F36,
            LensTop = 0xBFE9FF, LensFoot = 0x2E9CC9, Number = "3", Crest = HelmetCrest.Beacon }) with { IsGift = true },
        Helmet(ItemRarity.Epic, new() { Name = "Scarecrow", Pattern = HelmetPattern.Halves, Main = 0xD9A441, Light = 0xF1DDA4, Accent = 0xC2452D,
            Dark = 0x4A3018, LensTop = 0xF1DDA4, LensFoot = 0xC2452D, Number = "10", Crest = HelmetCrest.Sprig }) with { IsGift = true },
        Helmet(ItemRarity.Epic, new() { Name = "Rivet", Pattern = HelmetPattern.Stripe, Main = 0x8C4A2F, Light = 0xB8BDC4, Accent = 0xFFB000,
            Dark = 0x2B2B2E, Number = "44", HasGoggles = false, Crest = HelmetCrest.Horn }) with { IsGift = true },
        Helmet(ItemRarity.Epic, new() { Name = "Snow Goose", Pattern = HelmetPattern.Flames, Main = 0xF4F8FB, Light = 0x9CC7DE, Accent = 0xF08A24,
            Dark = 0x2B4A63, LensTop = 0xE3F4FF, LensFoot = 0x6FA8C9, Number = "2", Crest = HelmetCrest.Plume }) with { IsGift = true },
    ];

    /// <summary>
    /// The recipe takes its name from the look, so the two agree from the start. Wear returns a
    /// copy of the rider in which only Helmet differs; a jersey put on before or after it therefore
    /// stays as it is.
    /// </summary>
    static ItemRecipe Helmet(ItemRarity rarity, HelmetLook look) => new(look.Name, rarity, rider => rider with { Helmet = look });
}
