namespace Brackenride;

/// <summary>Paints timber: single boards, decks laid of them, and what weather leaves on both.</summary>
static class WoodPainter
{
    // The length of board that a texture shows, and the width of one board, in metres.
    const float Length = 2, Width = 0.18f;

    public const int BeamBoards = 8;
    public const int DeckBoards = 22;

    static readonly Vector3 _light = Colors.Rgb(0xD9A872), _dark = Colors.Rgb(0xB57F4C), _bleached = Colors.Rgb(0xE8C595), _grey = Colors.Rgb(0xA69078);
    static readonly Vector3 _knot = Colors.Rgb(0x7A4C2B), _crack = Colors.Rgb(0x4A2E1B), _gap = Colors.Rgb(0x20160E), _dust = Colors.Rgb(0xC9A980);
    static readonly Vector3 _frozen = Colors.Rgb(0xDCCFC6), _snow = Colors.Rgb(0xE9F0FA);

    /// <summary>Boards side by side, the grain along v: for beams, kerbs and single boards.</summary>
    public static Texel Beams(float u, float v) => Board(v, u * BeamBoards % 1, (int)(u * BeamBoards));

    /// <summary>Boards laid across the track, four metres of them, nailed at both ends and worn where the wheels run.</summary>
    public static Texel Deck(float u, float v) => Laid(u, v, DeckBoards, gap: 0.034f);

    /// <summary>Narrow slats with room between them.</summary>
    public static Texel Duckboard(float u, float v) => Laid(u, v, 32, gap: 0.13f);

    /// <summary>Old wood with snow that the wind has left on it in patches. Its white must not be tinted, so the wood brings its cold colour along.</summary>
    /// <param name="heaped">How much more there is than elsewhere: less than nothing where wheels have cleared it.</param>
    public static Texel Snowy(Texel wood, float u, float v, float heaped = 0)
    {
        var drift = heaped + Noise.Fractal(u * 5, v * 5, 4, 5, 5, 211) + 0.1f * Noise.Fractal(u * 40, v * 40, 2, 40, 40, 217);
        var frost = Noise.SmoothStep(-0.4f, 0.15f, drift);
        // A little gathers in the joints beside each patch.
        var snow = Noise.SmoothStep(0.10f, 0.17f, drift - Math.Clamp(wood.Height + 0.6f, -1, 0) * 0.05f);
        var color = Vector3.Lerp(Vector3.Lerp(wood.Color * _frozen, _snow * 0.8f, 0.22f * frost), _snow * (0.95f + 0.1f * drift), snow);
        return wood with { Color = color, Roughness = wood.Roughness + (0.85f - wood.Roughness) * snow,
            Metal = wood.Metal * (1 - snow), Height = wood.Height * (1 - snow) + snow * (0.6f + drift) };
    }

    /// <summary>On a deck it lies along the edges, where nobody rides.</summary>
    public static Texel SnowyDeck(float u, float v)
    {
        var fromEdge = Math.Min(u, 1 - u);
        return Snowy(Deck(u, v), u, v, 0.42f * Noise.SmoothStep(0.2f, 0, fromEdge) - 0.3f * Noise.SmoothStep(0.2f, 0.42f, fromEdge));
    }

    /// <summary>Moss that grows from the joints over old, dark wood.</summary>
    public static Texel Mossy(Texel wood, float u, float v)
    {
        var growth = Noise.Fractal(u * 6, v * 6, 4, 6, 6, 223);
        var tufts = Noise.Fractal(u * 60, v * 60, 3, 60, 60, 229);
        var moss = Noise.SmoothStep(0.02f, 0.2f, growth - Math.Min(0, wood.Height + 0.5f) * 0.25f + tufts * 0.12f);
        var green = Vector3.Lerp(Colors.Rgb(0x5C6B2C), Colors.Rgb(0x93A34A), 0.5f + tufts);
        var color = Vector3.Lerp(wood.Color * new Vector3(0.72f, 0.74f, 0.68f), green, moss * 0.9f);
        return wood with { Color = color, Roughness = wood.Roughness + (0.95f - wood.Roughness) * moss,
            Metal = wood.Metal * (1 - moss), Height = wood.Height + moss * (0.5f + tufts) };
    }

    static Texel Laid(float u, float v, int boards, float gap)
    {
        var board = (int)(v * boards);
        var across = v * boards - board;
        var wood = Board((u + Noise.Hash(board, 7)) % 1, across, board);

        var tint = 0.87f + 0.26f * Noise.Hash(board, 8);
        var middle = MathF.Exp(-24 * (u - 0.5f) * (u - 0.5f)) * 0.26f;
        var color = Vector3.Lerp(wood.Color * tint, _dust * (0.95f + wood.Height * 0.06f), middle);

        // Rounded edges catch the light; between two boards there is none.
        var edge = Math.Min(across, 1 - across);
        var bevel = Noise.SmoothStep(gap + 0.045f, gap + 0.01f, edge);
        var joint = Noise.SmoothStep(gap + 0.004f, gap - 0.008f, edge);
        color = Vector3.Lerp(color * (1 + 0.16f * bevel), _gap, joint);
        wood = wood with { Color = color, Height = wood.Height - 1.2f * bevel - 4 * joint, Roughness = Math.Max(wood.Roughness, joint) };
        return Nailed(wood, u, across, board, boards);
    }

    static Texel Nailed(Texel wood, float u, float across, int board, int boards)
    {
        var fromEnd = Math.Min(u, 1 - u) * Length;
        var place = 0.13f + 0.012f * Noise.Hash(board, 9);
        var aside = (across < 0.5f ? across - 0.3f : across - 0.7f) * 2 * Length / boards;
        var distance = MathF.Sqrt((fromEnd - place) * (fromEnd - place) + aside * aside);
        if (distance > 0.03f) return wood;

        var head = Noise.SmoothStep(0.0065f, 0.005f, distance);
        var stain = 0.35f * Noise.SmoothStep(0.026f, 0.006f, distance);
        return new Texel(
            Vector3.Lerp(Vector3.Lerp(wood.Color, _knot * 0.7f, stain), Colors.Rgb(0x8C857C), head),
            wood.Roughness + (0.45f - wood.Roughness) * head, 0.8f * head, wood.Height + head * 0.8f);
    }

    /// <param name="along">Along the grain, 0 to 1; it repeats.</param>
    /// <param name="across">From edge to edge, 0 to 1.</param>
    static Texel Board(float along, float across, int board)
    {
        var bent = across + 0.1f * Noise.Gradient(along * 3, board * 7.3f, 3);
        var knotDistance = 9f;
        if (board % 3 == 1)
        {
            // The rings flow round a knot.
            var aside = across - (0.25f + 0.5f * Noise.Hash(board, 0, 12));
            var ahead = along - Noise.Hash(board, 0, 11);
            var size = 0.007f + 0.006f * Noise.Hash(board, 0, 13);
            knotDistance = new Vector2((ahead - MathF.Round(ahead)) * 0.55f, aside * Width / Length * 1.3f).Length() / size;
            bent += MathF.Sign(aside) * 0.16f * MathF.Exp(-knotDistance * knotDistance * 0.1f) * Math.Min(1, knotDistance);
        }

        var rings = 0.5f
            + 0.5f * MathF.Sin((bent * (5 + 4 * Noise.Hash(board, 1)) + 0.6f * Noise.Fractal(along * 4, bent * 2 + board * 3.1f, 2, 4)) * MathF.Tau);
        var fine = Noise.Fractal(along * 10, across * 46 + board * 91, 3, 10);
        var fibres = Noise.Fractal(along * 40, across * 90 + board * 50, 2, 40);
        var crack = Noise.SmoothStep(0.45f, 0.62f, Noise.Fractal(along * 5, across * 26 + board * 31, 2, 5))
            * Noise.SmoothStep(0.1f, 0.35f, Noise.Gradient(along * 6, across * 3 + board * 9, 6));
        var knot = 1 - Noise.SmoothStep(0.75f, 1.25f, knotDistance);
        var knotRim = MathF.Exp(-9 * (knotDistance - 1.25f) * (knotDistance - 1.25f));
        var edge = Noise.SmoothStep(0, 0.05f, Math.Min(across, 1 - across));

        var color = Vector3.Lerp(_light, _dark, MathF.Pow(rings, 1.8f) * 0.75f);
        color = Vector3.Lerp(color, _bleached, 0.35f * Noise.Hash(board, 2));
        color = Vector3.Lerp(color, _grey, 0.3f * Noise.Hash(board, 3));
        color *= 1 + fine * 0.16f + fibres * 0.1f;
        color = Vector3.Lerp(color, _knot, knot * 0.75f) * (1 - 0.28f * knotRim);
        color = Vector3.Lerp(color, _crack, crack * 0.8f) * (0.8f + 0.2f * edge);
        return new Texel(
            color,
            Math.Clamp(0.72f + fine * 0.1f + crack * 0.2f - rings * 0.08f, 0, 1),
            Height: -rings * 0.25f + fine * 0.35f + fibres * 0.25f - crack * 1.3f - (1 - edge) * 0.8f - knot * 0.3f);
    }
}
