namespace Brackenride;

/// <summary>Paints who wears what: each pixel says how much of it is skin, shirt, trousers, and shoes or hair. Four sets of clothes lie side by side.</summary>
static class SpectatorCloth
{
    const int Variants = 4;

    /// <summary>Where a part of the body finds its clothes, as x, y, width and height: in the first set.</summary>
    public static readonly Vector4 Legs = Area(0, 0.3f), Torso = Area(0.3f, 0.3f), Arm = Area(0.6f, 0.2f),
        Head = Area(0.8f, 0.12f), Hair = Area(0.93f, 0.03f), Shoes = Area(0.97f, 0.03f);

    static readonly SharedAssets<string, Texture> _made = new();

    static readonly Vector4 _skin = Vector4.UnitX, _shirt = Vector4.UnitY, _trousers = Vector4.UnitZ, _shoes = Vector4.UnitW, _ink = new(0, 0, 0, 0.25f);

    public static Texture Picture => _made.Get("Crowd", static () => Texture.Paint("crowd clothes", 512, 512, static (u, v) =>
    {
        var shares = Paint((int)(u * Variants), u * Variants % 1, v);
        return new Texel(shares.AsVector3(), Alpha: shares.W);
    }, relief: 0, wraps: true));

    static Vector4 Area(float from, float height) => new(0.01f, from, 0.23f, height);

    /// <param name="around">0 to 1 round the body.</param>
    static Vector4 Paint(int variant, float around, float v) => v switch
    {
        < 0.3f => LegsOf(variant, v / 0.3f),
        < 0.6f => TorsoOf(variant, around, (v - 0.3f) / 0.3f),
        < 0.8f => ArmOf(variant, (v - 0.6f) / 0.2f),
        < 0.925f => _skin,
        _ => _shoes,
    };

    /// <param name="down">0 at the hip, 1 at the ankle.</param>
    static Vector4 LegsOf(int variant, float down) => variant switch
    {
        1 => down < 0.45f ? _trousers : _skin,
        3 => down > 0.93f ? _skin : _trousers,
        _ => down > 0.9f ? _trousers * 0.8f : _trousers,
    };

    /// <param name="up">0 at the hips, 1 at the neck.</param>
    static Vector4 TorsoOf(int variant, float around, float up)
    {
        if (up < 0.12f) return up > 0.08f ? _ink : _trousers;
        if (up > 0.85f) return _skin;
        return variant switch
        {
            // Stripes, a band across the chest, and overalls with two straps.
            1 => (int)(up * 14) % 2 == 0 ? _shirt : _shirt * 0.25f + new Vector4(0.75f, 0, 0, 0),
            2 => up is > 0.48f and < 0.62f ? _trousers : _shirt,
            3 when up < 0.5f || MathF.Abs(MathF.Abs(around - 0.5f) * 2 % 0.5f - 0.25f) < 0.06f => _trousers,
            _ => _shirt,
        };
    }

    /// <param name="down">0 at the shoulder, 1 at the fingers.</param>
    static Vector4 ArmOf(int variant, float down) => down < (variant is 0 or 3 ? 0.38f : variant == 1 ? 0.3f : 0.84f) ? _shirt : _skin;
}
