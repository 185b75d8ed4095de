namespace Brackenride;

static partial class RiderItems
{
    static ItemRecipe[] Jerseys =>
    [
        OwnClothes("Plain Sailing"),
        Jersey(ItemRarity.Common, new() { Name = "Rugby Sunday", Main = 0x274B8F, Dark = 0x14213D, Light = 0xF4F5F2, Pattern = GarmentPattern.Hoops, Number = "4", Word = "SUNDAY" }) with { ForAnAd = true },
        Jersey(ItemRarity.Common, new() { Name = "Garden Shed", Main = 0x3FA34D, Dark = 0x17301F, Light = 0xF4D35E, Number = "8", Word = "SHED" }),
        Jersey(ItemRarity.Common, new() { Name = "Work Shirt", Main = 0x8F9BA8, Dark = 0x3B4450, Light = 0xFFFFFF, Number = "1", Word = "CREW", Looseness = 1.4f }) with { Needs = (ItemUnlockRequirementType.LevelCompleted, 3) },
        Jersey(ItemRarity.Rare, new() { Name = "Wasp Waist", Main = 0xF6C915, Dark = 0x1B1B1B, Light = 0x1B1B1B, Pattern = GarmentPattern.Hoops, Number = "99", Word = "BUZZ" }) with { ForAnAd = true },
        Jersey(ItemRarity.Rare, new() { Name = "Low Tide", Main = 0x0093B8, Dark = 0x0B3954, Light = 0xFFF1DC, Pattern = GarmentPattern.Fade, Number = "12", Word = "TIDE" }) with { Needs = (ItemUnlockRequirementType.HiddenCollectibles, 8) },
        Jersey(ItemRarity.Rare, new() { Name = "Barrel Chest", Main = 0x7A1F2B, Dark = 0x2A1715, Light = 0xC9A24B, Number = "52", Word = "OAK", Looseness = 0.8f }) with { For = ItemEquipExclusivity.MaleOnly },
        Jersey(ItemRarity.Epic, new() { Name = "Hot Coals", Main = 0xFF7A00, Dark = 0x2B0F0A, Light = 0xFFD23F, Pattern = GarmentPattern.Fade, Number = "66", Word = "EMBER" }) with { ForAnAd = true },
        Jersey(ItemRarity.Epic, new() { Name = "Night Shift", Main = 0x202124, Dark = 0x0A0A0B, Light = 0xFF7A00, Number = "99", Word = "NIGHT" }) with { Needs = (ItemUnlockRequirementType.ExperienceLevel, 14) },
        Jersey(ItemRarity.Legendary, new() { Name = "Golden Beetle", Main = 0xD9A21B, Dark = 0x1C6E5A, Light = 0xFFF3C4, Number = "0", Word = "BEETLE" }) with { PriceInGems = 120 },
        Jersey(ItemRarity.Legendary, new() { Name = "First Light", Main = 0xFF9E3D, Dark = 0x5B3A78, Light = 0xFFF3DA, Pattern = GarmentPattern.Fade, Number = "50", Word = "DAWN" }) with { IsGift = true },
        Jersey(ItemRarity.Epic, new() { Name = LanternOutfit, Main = 0xC8102E, Dark = 0x6E0F1F, Light = 0xFFC845, Pattern = GarmentPattern.Hoops, Number = "8", Word = "GLOW" }) with { IsGift = true },
    ];

    static ItemRecipe Jersey(ItemRarity rarity, JerseyLook look) => new(look.Name, rarity, rider => rider with { Jersey = look });
}
