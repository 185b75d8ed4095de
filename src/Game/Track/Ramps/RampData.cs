/*
 * Serves ramp building with materials looked up by enum member, and translates the names of older
 * levels into the present ones. The getters cast the member to an index and go through Entry,
 * which creates a material on first use and hands out the same one afterwards. RM, BM, SSM and PM
 * go through Find, which searches pairs of old and new names. The tables start out empty and must
 * be filled before a lookup can succeed. Both helpers log a missing entry and return a fallback
 * instead of throwing.
 */
namespace Brackenride;

/// <summary>
/// The stock that ramps are built from: materials by name, the grip of their decks, and example profiles.
/// Entry 0 of every table stands for a material that the ramp brings along itself.
/// </summary>
public sealed class RampData
{
    /// <summary>
    /// The order of members is the order of the tables, here and in the enums below. The numbers
    /// don't carry over from one enum to another: Steel is 2 here, 8 in RampMaterial, 4 in
    /// BorderMaterial and 5 in SupportStandMaterial. OverrideMaterial must stay first, since
    /// RampCreator compares with default to choose the ramp's own material.
    /// </summary>
    public enum MaterialType { OverrideMaterial, Plank, Steel, WoodRailing, RustedSteel1, RustedSteel2, RustedSteel3, White, Plywood, ParticleBoard }

    public enum RampMaterial { OverrideMaterial, Wood, WoodSnowy, WoodMossy, Duckboard, Bamboo, Plywood, ParticleBoard, Steel, MetalRusty }

    public enum BorderMaterial { OverrideMaterial, Wood, WoodSnowy, WoodMossy, Steel, MetalRusty }

    public enum SupportStandMaterial { OverrideMaterial, Wood, WoodSnowy, WoodMossy, Bamboo, Steel, MetalRusty }

    public enum PlankMaterial { OverrideMaterial, Wood, WoodSnowy, WoodMossy }

    public enum RampCurve { EsimerkkiCurve, EsimerkkiCurve2 }

    public AnimationCurve[] Curves = [];

    // Levels once knew a single list of materials; these tables translate it for whoever brings such a level up to date.
    public Replacement<MaterialType, RampMaterial>[] ReplaceRampMaterials = [];
    public Replacement<MaterialType, BorderMaterial>[] ReplaceBorderMaterials = [];
    public Replacement<MaterialType, SupportStandMaterial>[] ReplaceSupportStandMaterials = [];
    public Replacement<RampMaterial, PlankMaterial>[] ReplacePlankMaterials = [];
    public Replacement<Material, RampMaterial>[] ReplaceOverridedRampMaterials = [];
    public Replacement<Material, BorderMaterial>[] ReplaceOverridedBorderMaterials = [];
    public Replacement<Material, SupportStandMaterial>[] ReplaceOverridedSupportStandMaterials = [];

    // Made when the first ramp asks for them, so that a level paints only what it shows.
    public Lazy<Material>?[] Materials = [];
    public Lazy<Material>?[] RampMaterials = [];
    public Lazy<Material>?[] BorderMaterials = [];
    public Lazy<Material>?[] SupportStandMaterials = [];
    public Lazy<Material>?[] PlankMaterials = [];
    public PhysicsMaterial? PhysicsMaterial;

    public Material? GetMaterial(MaterialType material) => Entry(Materials, (int)material, material);

    public Material? GetRampMaterial(RampMaterial material) => Entry(RampMaterials, (int)material, material);

    public Material? GetBorderMaterial(BorderMaterial material) => Entry(BorderMaterials, (int)material, material);

    public Material? GetSupportStandMaterial(SupportStandMaterial material) => Entry(SupportStandMaterials, (int)material, material);

    public Material? GetPlankMaterial(PlankMaterial material) => Entry(PlankMaterials, (int)material, material);

    public PhysicsMaterial? GetPhysicsMaterial() => PhysicsMaterial;

    /// <summary>
    /// Unlike the materials, this has no range check: a curve beyond the end of the table throws.
    /// </summary>
    public AnimationCurve GetCurve(RampCurve curve) => Curves[(int)curve];

    /// <summary>
    /// An old OverrideMaterial says nothing about the look, so the material itself is then the key;
    /// otherwise the name is.
    /// </summary>
    public RampMaterial RM(MaterialType type, Material? overrided) =>
        type == MaterialType.OverrideMaterial ? Find(ReplaceOverridedRampMaterials, overrided, overrided?.Name) : Find(ReplaceRampMaterials, type, $"{type}");

    public BorderMaterial BM(MaterialType type, Material? overrided) =>
        type == MaterialType.OverrideMaterial
            ? Find(ReplaceOverridedBorderMaterials, overrided, overrided?.Name)
            : Find(ReplaceBorderMaterials, type, $"{type}");

    public SupportStandMaterial SSM(MaterialType type, Material? overrided) =>
        type == MaterialType.OverrideMaterial
            ? Find(ReplaceOverridedSupportStandMaterials, overrided, overrided?.Name)
            : Find(ReplaceSupportStandMaterials, type, $"{type}");

    /// <summary>
    /// The key is a deck material of the present list, so an old MaterialType has to pass through
    /// RM first.
    /// </summary>
    public PlankMaterial PM(RampMaterial type) => Find(ReplacePlankMaterials, type, $"{type}");

    /// <summary>Starts the translation tables afresh: all old names are there and lead nowhere yet.</summary>
    public void testi()
    {
        var old = Enum.GetValues<MaterialType>();
        ReplaceRampMaterials = [.. old.Select(static o => new Replacement<MaterialType, RampMaterial>(o, default))];
        ReplaceBorderMaterials = [.. old.Select(static o => new Replacement<MaterialType, BorderMaterial>(o, default))];
        ReplaceSupportStandMaterials = [.. old.Select(static o => new Replacement<MaterialType, SupportStandMaterial>(o, default))];
        // Takes its keys from the deck's table, which must therefore be filled beforehand.
        ReplaceOverridedSupportStandMaterials =
            [.. ReplaceOverridedRampMaterials.Select(static r => new Replacement<Material, SupportStandMaterial>(r.OldMaterial, default))];
    }

    static Material? Entry<T>(Lazy<Material>?[] table, int index, T name) where T : Enum
    {
        // With three entries, index 2 is read but WoodMossy, 3, is logged and gives null. An empty
        // slot within the table gives null without a log.
        if (index < table.Length) return table[index]?.Value;
        Log.Error($"The ramp data has no {typeof(T).Name} '{name}'.");
        return null;
    }

    static TNew Find<TOld, TNew>(Replacement<TOld, TNew>[] table, TOld? old, string? name) where TNew : struct
    {
        // The first match wins, so a later duplicate has no effect.
        foreach (var entry in table)
            if (EqualityComparer<TOld>.Default.Equals(entry.OldMaterial, old)) return entry.NewMaterial;
        Log.Error("not found: " + name);
        // For the enums used here this is OverrideMaterial, the same result as an entry not yet
        // translated, but only a missing one is logged.
        return default;
    }

    public readonly record struct Replacement<TOld, TNew>(TOld OldMaterial, TNew NewMaterial);
}
