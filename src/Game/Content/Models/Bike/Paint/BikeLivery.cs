/*
 * Computes the livery texture texel by texel. Design.At turns a texture place back into a place on
 * the bike, asks the build's Coachwork for the colour there and lays wear over it; the strip at
 * the bottom holds plates and badges instead. The layout comes from LiveryMap, which also gives
 * the meshes their texture coordinates, so both directions must agree.
 */
namespace Brackenride;

/// <summary>Paints a bike's plastic parts: the design of its livery, its number and lettering, and the scuffs and dust of use.</summary>
static class BikeLivery
{
    const int Size = 2048, PhotoSize = 1024;
    const float BadgeMargin = 0.03f;

    public static Texture Paint(BikeLook look, bool isForPhoto = false)
    {
        var design = new Design(look);
        var size = isForPhoto ? PhotoSize : ModelQualities.TextureSize(Size);
        return Texture.Paint($"bike {look.Name}", size, size, (u, v) => design.At(u, v), relief: 1, wraps: false);
    }

    sealed class Design(BikeLook look)
    {
        readonly Coachwork _coachwork = Coachwork.Of(look.Build);
        /// <summary>
        /// Both brushes share colours and patterns, but the far one reverses the direction of
        /// letters, as the bike points the other way there.
        /// </summary>
        readonly LiveryBrush _near = new(look, reading: 1), _far = new(look, reading: -1);

        public Texel At(float u, float v)
        {
            if (v >= LiveryMap.BadgesFrom) return new Texel(BadgeAt(u, v), 0.34f);

            var isFarSide = v > LiveryMap.SideHeight;
            // Undoes LiveryMap.At. For u = 0.5, z is 0; v = 0.175 on the near side and v = 0.525
            // on the far side both give y = 0.76.
            var z = LiveryMap.Left + u * LiveryMap.Width;
            var y = LiveryMap.Top - (v - (isFarSide ? LiveryMap.SideHeight : 0)) / LiveryMap.SideHeight * LiveryMap.Height;
            return Worn(_coachwork.PaintAt(isFarSide ? _far : _near, z, y), u, v, y);
        }

        /// <summary>
        /// The first place that contains the point wins and sets x and y within itself; what lies
        /// between the places stays light. Wear is not applied here.
        /// </summary>
        Vector3 BadgeAt(float u, float v) =>
            Brush.IsWithin(LiveryMap.NumberPlate, BadgeMargin, u, v, out var x, out var y) ? _near.NumberPlate(x, y) :
            Brush.IsWithin(LiveryMap.Silencer, BadgeMargin, u, v, out x, out y) ? _near.Badge(x, y) :
            Brush.IsWithin(LiveryMap.HandGuard, BadgeMargin, u, v, out x, out y) ? _near.HandGuard(x, y) : _near.Light;

        /// <summary>Fine scratches, and dust that grows towards the ground.</summary>
        static Texel Worn(Vector3 color, float u, float v, float y)
        {
            var grain = Noise.Fractal(u * 90, v * 90, 2);
            // Noise that changes far faster along v than along u gives long, thin streaks; the
            // second factor confines them to patches.
            var scratches = Noise.SmoothStep(0.50f, 0.62f, Noise.Gradient(u * 30 + v * 40, v * 320))
                * Noise.SmoothStep(0, 0.3f, Noise.Fractal(u * 6, v * 8, 2));
            // The edges are reversed: nothing from y = 0.70 up, 0.20 at 0.525, the full 0.40 from
            // 0.35 down. Patches add up to 0.08 at any height.
            var dust = Noise.SmoothStep(0.70f, 0.35f, y) * 0.40f + Noise.SmoothStep(0.1f, 0.6f, Noise.Fractal(u * 9, v * 10, 4)) * 0.08f;
            // Brightens dark paint and dulls bright paint, with 0.75 as the level that stays put.
            color = Vector3.Lerp(color, color * 0.8f + new Vector3(0.15f), scratches * 0.5f);
            color = Vector3.Lerp(color, Colors.Rgb(0xB58A5E), dust * 0.5f);
            return new Texel(color, 0.24f + scratches * 0.2f + grain * 0.04f + dust * 0.3f);
        }
    }
}
