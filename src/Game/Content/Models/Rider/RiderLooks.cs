/*
 * Holds the riders as a fixed list of looks, which other code reaches by index through Of or by
 * sex through Someone. Each look states only what differs from the defaults of RiderLook and its
 * pieces, so a changed default reaches the riders that leave that value out. The list is filled
 * once, and callers share its records; dressing a rider in other clothes is left to
 * RiderTemplates.
 */
namespace Brackenride;

/// <summary>The five riders, each in what he or she brings along.</summary>
static class RiderLooks
{
    /// <summary>
    /// The order carries meaning: the player's choice is saved as an index and templates are
    /// registered under it, so a new rider belongs at the end. The first also stands in for unknown
    /// numbers, and Someone takes the first that fits.
    /// </summary>
    static readonly RiderLook[] _all = [Gangster, MaleBiker, FemaleBiker, GreenBiker, RedBiker];

    /// <summary>
    /// Bounds both the saved choice and the loop that registers templates, so a rider added to the
    /// list is offered without further changes there.
    /// </summary>
    public static int Count => _all.Length;

    /// <summary>
    /// Only the figure is his own. Helmet, jersey, trousers, gloves and boots are the defaults, the
    /// same pieces that RiderShade takes as the usual ones.
    /// </summary>
    static RiderLook Gangster => new() { Figure = new() { Scarf = 0xE9E2D2 } };

    /// <summary>
    /// Breadth goes into jersey, trousers and thigh plates alike, and is part of the keys of torso
    /// and legs: the same jersey on a rider of another breadth gets its own mesh but shares its
    /// material.
    /// </summary>
    static RiderLook MaleBiker => new()
    {
        Figure = new() { Breadth = 1.07f, Scarf = 0xB3261E },
        Helmet = new() { Name = "old hand", Pattern = HelmetPattern.Stripe, Main = 0x26282D, Light = 0xEFE3C8,
            Accent = 0xC9A24B, Dark = 0x15161A, LensTop = 0xC9D4DA, LensFoot = 0x5A6B78, Number = "66" },
        Jersey = new() { Name = "old hand", Main = 0x33363D, Dark = 0x1B1C21, Light = 0xEFE3C8, Number = "66", Word = "OLD HAND", Looseness = 0.8f },
        Trousers = new() { Name = "old hand", Main = 0x34506F, Stripe = 0x2A415B, Line = 0xC9A24B, Knee = 0x26394F, KneeRim = 0xC9A24B, Word = "" },
        Gloves = 0x3A2A20, GloveTrim = 0xC9A24B, GloveCuff = 0xC9A24B, Boots = 0x2B2019, BootPlates = 0x5A3A26, BootTrim = 0xC9A24B,
    };

    /// <summary>
    /// IsFemale does not change which jersey or trousers mesh is fetched; RiderOutfit sets that cut
    /// on the finished skins. Breadth is left at its default.
    /// </summary>
    static RiderLook FemaleBiker => new()
    {
        Figure = new() { IsFemale = true, Hair = HairStyle.Ponytail, HairColor = 0xD69A45 },
        Helmet = new() { Name = "firefly", Pattern = HelmetPattern.Flames, Main = 0xF6F3EE, Light = 0xFFC23A,
            Accent = 0xE63E8C, Dark = 0x5A1F5C, LensTop = 0x8FE7FF, LensFoot = 0x7B5CFF, Number = "21" },
        Jersey = new() { Name = "firefly", Main = 0xE63E8C, Dark = 0x4A1B52, Light = 0xFFF3E6, Number = "21", Word = "FIREFLY" },
        Trousers = new() { Name = "firefly", Main = 0xF1ECE6, Stripe = 0x4A1B52, Line = 0xE63E8C, Knee = 0x4A1B52, KneeRim = 0xE63E8C, Word = "FLY" },
        Gloves = 0x4A1B52, GloveTrim = 0xFFF3E6, GloveCuff = 0xE63E8C, Boots = 0xF1ECE6, BootPlates = 0x4A1B52, BootTrim = 0xE63E8C,
    };

    /// <summary>
    /// The helmet names no pattern, light, dark or lens colours, so these follow the defaults of
    /// HelmetLook.
    /// </summary>
    static RiderLook GreenBiker => new()
    {
        Figure = new() { Breadth = 0.93f, Scarf = 0xF2B632 },
        Helmet = new() { Name = "meadow", Main = 0x2E9A56, Accent = 0xF2B632, Number = "8" },
        Jersey = new() { Name = "meadow", Main = 0x2E9A56, Dark = 0x163A25, Light = 0xF4E9B8,
            Pattern = GarmentPattern.Hoops, Number = "8", Word = "MEADOW", Looseness = 1.35f },
        Trousers = new() { Name = "meadow", Main = 0x1F3A2C, Stripe = 0xF2B632, Line = 0x2E9A56,
            Knee = 0x2E5C43, KneeRim = 0xF2B632, Word = "MEADOW", Looseness = 1.3f },
        Gloves = 0x1F3A2C, GloveTrim = 0xF2B632, GloveCuff = 0xF2B632, Boots = 0x1F3A2C, BootPlates = 0xF4E9B8, BootTrim = 0xF2B632,
    };

    /// <summary>
    /// Breadth and IsFemale work independently, so both can be set. Someone(false) never gets this
    /// far, as FemaleBiker comes earlier in the list.
    /// </summary>
    static RiderLook RedBiker => new()
    {
        Figure = new() { IsFemale = true, Breadth = 1.03f, Hair = HairStyle.Plaits, HairColor = 0x8A2F14 },
        Helmet = new() { Name = "ember", Pattern = HelmetPattern.Chequers, Main = 0xD81F26, Light = 0xF5F4F0,
            Accent = 0x17181C, Dark = 0x17181C, LensTop = 0xFFE27A, LensFoot = 0xFF7A00, Number = "4" },
        Jersey = new() { Name = "ember", Main = 0xD81F26, Dark = 0x17181C, Light = 0xF5F4F0, Pattern = GarmentPattern.Fade, Number = "4", Word = "EMBER" },
        Trousers = new() { Name = "ember", Main = 0x17181C, Stripe = 0xD81F26, Line = 0xF5F4F0, Knee = 0x2B2D33, KneeRim = 0xD81F26, Word = "EMBER" },
        Gloves = 0xD81F26, GloveTrim = 0x17181C, GloveCuff = 0xF5F4F0, Boots = 0x17181C, BootPlates = 0xD81F26, BootTrim = 0xF5F4F0,
    };

    /// <summary>For riders of whom only that is known.</summary>
    public static RiderLook Someone(bool isMale) => Array.Find(_all, r => r.Figure.IsFemale != isMale)!;

    /// <summary>A number that no rider has stands for the first.</summary>
    public static RiderLook Of(int index) => _all[index >= 0 && index < _all.Length ? index : 0];
}
