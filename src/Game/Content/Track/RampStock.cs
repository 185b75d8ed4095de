namespace Brackenride;

/// <summary>The stock of materials that a theme's ramps are built from.</summary>
static class RampStock
{
    /// <summary>For textures that bring their colour along.</summary>
    const int Untinted = 0xFFFFFF;

    static readonly PhysicsMaterial _deck = new("Deck");
    static readonly SharedAssets<TrackLook, RampData> _stocks = new();
    static readonly SharedAssets<string, Material> _materials = new();

    /// <summary>The red and white blocks, which look the same everywhere.</summary>
    public static Material Kerb => _materials.Get("Kerb", static () => new Material("Kerb") { MainTexture = TrackTextures.Kerb, Glow = 0.35f });

    public static Material Stone => _materials.Get("Stone", static () => new Material("Stone") { MainTexture = TrackTextures.Stone });

    /// <summary>Painted boards for the sides of ramps that are closed down to the ground.</summary>
    public static Material PanelsOf(Theme theme)
    {
        var color = TrackLook.Of(theme).Boards;
        return _materials.Get($"Panels {color:X6}", () => new Material("Panels") { MainTexture = TrackTextures.Panels(color) });
    }

    public static RampData Of(Theme theme)
    {
        var colors = TrackLook.Of(theme);
        return _stocks.Get(colors, () => Make(colors));
    }

    static RampData Make(TrackLook colors)
    {
        // A beam's four sides take a board each, two metres long.
        var beam = new Vector2(0.5f, 0.5f);
        // Single boards take one of the texture's boards each.
        var board = new Vector2(1f / WoodPainter.BeamBoards, 1);

        var beams = Wood("Beams", () => TrackTextures.Beams, beam);
        var beamsSnowy = Plain("Snowy beams", () => TrackTextures.BeamsSnowy, beam);
        var beamsMossy = Wood("Mossy beams", () => TrackTextures.BeamsMossy, beam);
        var canes = Plain("Canes", () => TrackTextures.Canes, Vector2.One);
        var plywood = Plain("Plywood", () => TrackTextures.Plywood, Vector2.One);
        var particleBoard = Plain("Particle board", () => TrackTextures.ParticleBoard, Vector2.One);
        var steel = Painted("Painted steel", colors.Steel);
        var white = Painted("White paint", 0xF4EBDC);
        var tread = Plain("Tread plate", () => TrackTextures.TreadPlate, Vector2.One);
        var rusty = Plain("Rusty steel", () => TrackTextures.Rusty, Vector2.One);

        return new RampData
        {
            Curves = [RampCurves.Ease, RampCurves.Kicker(20)],
            PhysicsMaterial = _deck,
            Materials = [null, beams, steel, beams, rusty, rusty, rusty, white, plywood, particleBoard],
            RampMaterials =
            [
                null, Deck("Deck", () => TrackTextures.Deck), Deck("Snowy deck", () => TrackTextures.DeckSnowy, Untinted),
                Deck("Mossy deck", () => TrackTextures.DeckMossy), Deck("Duckboard", () => TrackTextures.Duckboard),
                Deck("Bamboo", () => TrackTextures.Bamboo), plywood, particleBoard, tread, rusty,
            ],
            BorderMaterials = [null, beams, beamsSnowy, beamsMossy, steel, rusty],
            SupportStandMaterials = [null, beams, beamsSnowy, beamsMossy, canes, steel, rusty],
            PlankMaterials =
            [
                null, Wood("Boards", () => TrackTextures.Beams, board), Plain("Snowy boards", () => TrackTextures.BeamsSnowy, board),
                Wood("Mossy boards", () => TrackTextures.BeamsMossy, board),
            ],
        };

        // Its texture shows the whole width once and twice that length. Wheels and wind clear it: snow lies only where it is painted.
        Lazy<Material> Deck(string name, Func<Texture> texture, int? tint = null) =>
            Make(name, texture, new Vector2(1, 0.5f), tint ?? colors.Wood, takesCover: false);

        Lazy<Material> Wood(string name, Func<Texture> texture, Vector2 tiling) => Make(name, texture, tiling, colors.Wood);

        static Lazy<Material> Plain(string name, Func<Texture> texture, Vector2 tiling) => Make(name, texture, tiling, Untinted);

        static Lazy<Material> Painted(string name, int color) => Make(name, () => TrackTextures.Painted, Vector2.One, color);

        static Lazy<Material> Make(string name, Func<Texture> texture, Vector2 tiling, int color, bool takesCover = true) =>
            new(() => new Material(name) { MainTexture = texture(), Tiling = tiling, Color = Colors.Rgba(color), TakesCover = takesCover });
    }
}
