namespace Brackenride;

/// <summary>The painted surfaces of the track, each made when it is first needed and shared from then on.</summary>
static class TrackTextures
{
    static readonly SharedAssets<string, Texture> _made = new();

    // Laid across the track: u from edge to edge, v along it.
    public static Texture Deck => Get("track deck", 1024, 2048, WoodPainter.Deck);
    public static Texture DeckSnowy => Get("track deck snowy", 1024, 2048, WoodPainter.SnowyDeck);
    public static Texture DeckMossy => Get("track deck mossy", 1024, 2048, static (u, v) => WoodPainter.Mossy(WoodPainter.Deck(u, v), u, v));
    public static Texture Duckboard => Get("track duckboard", 1024, 2048, WoodPainter.Duckboard);
    public static Texture Bamboo => Get("track bamboo", 512, 1024, SheetPainter.Bamboo);
    public static Texture Plywood => Get("track plywood", 1024, 1024, SheetPainter.Plywood);
    public static Texture ParticleBoard => Get("track particle board", 1024, 1024, SheetPainter.ParticleBoard);

    // Along beams: u round them, v along.
    public static Texture Beams => Get("track beams", 1024, 1024, WoodPainter.Beams);
    public static Texture BeamsSnowy => Get("track beams snowy", 1024, 1024, static (u, v) => WoodPainter.Snowy(WoodPainter.Beams(u, v), u, v));
    public static Texture BeamsMossy => Get("track beams mossy", 1024, 1024, static (u, v) => WoodPainter.Mossy(WoodPainter.Beams(u, v), u, v));
    public static Texture Canes => Get("track canes", 1024, 512, static (u, v) => SheetPainter.Bamboo(v, u));
    public static Texture Kerb => Get("track kerb", 1024, 2048, KerbPainter.Paint);

    public static Texture Painted => Get("track painted steel", 1024, 1024, MetalPainter.Painted);
    public static Texture TreadPlate => Get("track tread plate", 1024, 1024, MetalPainter.TreadPlate);
    public static Texture Rusty => Get("track rusty steel", 1024, 1024, MetalPainter.Rusty);

    public static Texture Asphalt => Get("track asphalt", 1024, 1024, AsphaltPainter.Paint);

    public static Texture Stone => Get("track stone", 512, 512, StonePainter.Paint);

    /// <summary>Wires with holes between them.</summary>
    public static Texture WireMesh =>
        _made.Get("track wire mesh", static () => Texture.Paint("track wire mesh", 512, 512, WireMeshPainter.Paint, relief: 0, keepsCoverage: true));

    /// <summary>Upright boards in a colour of their own, with white ones between them.</summary>
    public static Texture Panels(int color) => Get($"track panels {color:X6}", 1024, 1024, (u, v) => PanelPainter.Paint(u, v, Colors.Rgb(color)));

    static Texture Get(string name, int width, int height, Func<float, float, Texel> painter) =>
        _made.Get(name, () => Texture.Paint(name, ModelQualities.TextureSize(width), ModelQualities.TextureSize(height), painter, relief: 1.6f));
}
