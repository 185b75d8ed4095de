/*
 * Paints one picture for each checkpoint number and cloth colour, and one for the goal; the gates'
 * sheets show parts of it by the areas given here. A single function colours each texel: it picks
 * the area by u and v, and passes on coordinates that run from 0 to 1 within it. The areas and the
 * limits in that choice must change together, or a sheet shows its neighbour's pattern.
 */
namespace Brackenride;

/// <summary>Paints the cloth of the gates. One picture holds the tall banner, the one across the track and the square board.</summary>
static class GateBanner
{
    const int Size = 1024;

    /// <summary>Parts of the picture as x, y, width and height.</summary>
    public static readonly Vector4 TallArea = new(0, 0, 0.25f, 1);
    public static readonly Vector4 CrossArea = new(0.28f, 0, 0.72f, 0.30f);
    public static readonly Vector4 BoardArea = new(0.28f, 0.65f, 0.35f, 0.35f);

    /// <summary>Two rows of them; only the goal has any.</summary>
    public static readonly Vector4 ChequersArea = new(0.28f, 0.65f, 0.72f, 0.35f);

    static readonly Vector2 _tallSize = new(0.72f, 2.84f);
    static readonly Vector3 _accent = Colors.Rgb(0xD8432F);
    static readonly Vector3 _light = Colors.Rgb(0xFFF6E6);
    static readonly Vector3 _dark = Colors.Rgb(0x18253F);

    public static Texture Checkpoint(int number, int cloth) =>
        Paint($"Checkpoint {number} {cloth:X6}", "CHECKPOINT", $"CHECKPOINT {number}", $"{number}", Colors.Rgb(cloth), _accent);

    public static Texture Goal() => Paint("Goal", "FINISH", "FINISH", null, _accent, _dark);

    static Texture Paint(string name, string tall, string cross, string? board, Vector3 cloth, Vector3 accent) => KeptAssets.Get(name, () =>
    {
        // The masks are made when the first texel asks for them, then shared by the rest of the
        // picture.
        var lettering = new Lazy<(TextMask Tall, TextMask Cross, TextMask? Board)>(() =>
            (new TextMask(tall, size: 220, spacing: 10), new TextMask(cross, spacing: 8), board is null ? null : new TextMask(board, size: 300)));
        return Texture.Paint(name, ModelQualities.TextureSize(Size), ModelQualities.TextureSize(Size), (u, v) =>
        {
            var text = lettering.Value;
            // The limits lie in the gaps between the areas: 0.265 between 0.25 and 0.28, 0.62
            // between 0.30 and 0.65. So each pattern runs on a little past its edge.
            var color = u < 0.265f ? Tall(u / TallArea.Z, v, text.Tall, cloth)
                : v <= 0.62f ? Cross((u - CrossArea.X) / CrossArea.Z, v / CrossArea.W, text.Cross, cloth)
                : text.Board is { } number ? Board((u - BoardArea.X) / BoardArea.Z, (v - BoardArea.Y) / BoardArea.W, number, accent)
                : Chequers((u - ChequersArea.X) / ChequersArea.Z * 16, (v - ChequersArea.Y) / ChequersArea.W * 2);
            var weave = 0.5f + 0.5f * MathF.Sin(u * Size * 1.2f) * MathF.Sin(v * Size * 1.2f);
            return new Texel(color * (0.97f + 0.03f * weave), 0.85f, 0, weave * 0.1f);
        }, relief: 0.6f, wraps: false);
    });

    /// <summary>Letters from top to bottom, chevrons that point down at the track below them.</summary>
    static Vector3 Tall(float u, float v, TextMask text, Vector3 cloth)
    {
        const float letters = 1.5f, border = 0.025f;
        float x = (u - 0.5f) * _tallSize.X, y = v * _tallSize.Y;
        if (MathF.Abs(x) > _tallSize.X / 2 - border || y < border || y > _tallSize.Y - border) return _dark;

        var color = cloth * (1 - 0.28f * v);
        if (y > 2.05f)
        {
            // Grows downwards and to both sides, so each stripe has its tip at the bottom. They
            // repeat every 0.3: at x = 0, y = 2.25 the remainder is 0.15, the middle of a light
            // one.
            var chevron = MathF.Abs(x) * 0.62f + y;
            var inStripe = MathF.Abs(chevron % 0.3f - 0.15f);
            color = Vector3.Lerp(color, _light, 0.9f * Noise.SmoothStep(0.081f, 0.069f, inStripe));
        }
        // Turned a quarter: the text reads along y, from 0.35 to 1.85, and so ends above the
        // chevrons. Dividing by the aspect keeps the letters' proportions.
        return Vector3.Lerp(color, _light, text.At((y - 1.1f) / letters + 0.5f, 0.5f - x / (letters / text.Aspect)));
    }

    static Vector3 Cross(float u, float v, TextMask text, Vector3 cloth)
    {
        if (v is < 0.2f or > 0.8f) return Chequers(u * 50, v * 10);
        return Vector3.Lerp(cloth, _light, text.At((u - 0.5f) / 0.7f + 0.5f, (v - 0.5f) / 0.36f + 0.5f));
    }

    static Vector3 Chequers(float column, float row) => ((int)column + (int)row) % 2 == 0 ? _light : _dark;

    /// <summary>A disc with a number.</summary>
    static Vector3 Board(float u, float v, TextMask number, Vector3 accent)
    {
        float x = u - 0.5f, y = v - 0.5f;
        if (Math.Max(MathF.Abs(x), MathF.Abs(y)) > 0.46f) return _light;
        var disc = Noise.SmoothStep(0.345f, 0.335f, MathF.Sqrt(x * x + y * y));
        // The number's field reaches 0.23 from the middle at its corners, which keeps it inside
        // the disc's 0.335.
        return Vector3.Lerp(Vector3.Lerp(accent, _light, disc), _dark, number.At(x / 0.26f + 0.5f, y / 0.38f + 0.5f));
    }
}
