using static Brackenride.Brush;

namespace Brackenride;

/// <summary>Paints a bike's plastic parts: the design of its livery, its number and lettering, and the scuffs and dust of use.</summary>
static class BikeLivery
{
    const int Size = 2048;
    const float BadgeMargin = 0.03f;

    /// <summary>Room for the word on the radiator guards, in metres of the drawing.</summary>
    const float WordWidth = 0.20f;

    public static Texture Paint(BikeLook look)
    {
        var design = new Design(look);
        var size = ModelQualities.TextureSize(Size);
        return Texture.Paint($"bike {look.Name}", size, size, (u, v) => design.At(u, v), relief: 1, wraps: false);
    }

    sealed class Design(BikeLook look)
    {
        readonly Vector3 _main = Colors.Rgb(look.Main), _light = Colors.Rgb(look.Light), _dark = Colors.Rgb(look.Dark), _accent = Colors.Rgb(look.Accent);
        readonly Lazy<TextMask> _number = new(() => new TextMask(look.Number, size: 260));
        readonly Lazy<TextMask> _word = new(() => new TextMask(look.Word, size: 200, spacing: 4));
        readonly Lazy<TextMask> _badge = new(() => new TextMask(look.Badge, size: 120, spacing: 5));

        public Texel At(float u, float v)
        {
            if (v >= LiveryMap.BadgesFrom) return new Texel(BadgeAt(u, v), 0.34f);

            var isFarSide = v > LiveryMap.SideHeight;
            var z = LiveryMap.Left + u * LiveryMap.Width;
            var y = LiveryMap.Top - (v - (isFarSide ? LiveryMap.SideHeight : 0)) / LiveryMap.SideHeight * LiveryMap.Height;
            return Worn(SideAt(z, y, isFarSide ? -1 : 1), u, v, y);
        }

        Vector3 SideAt(float z, float y, int reading) => look.Build.IsForRoads() ? RoadSide(z, y, reading) : (z, y) switch
        {
            ( > 0.44f, < 0.70f) => ForkGuard(z, y),
            ( > 0.44f, _) => Tip(z - 0.925f + (y - 0.82f) * 0.8f),
            ( > -0.16f, _) => Shroud(z, y, reading),
            ( > -0.70f, < 0.905f) => SidePanel(z, y, reading),
            _ => Tip(-z - 0.93f),
        };

        /// <summary>Gloss, a second colour below a swept line on the tank, and a number in a round field.</summary>
        Vector3 RoadSide(float z, float y, int reading)
        {
            if (z is > -0.45f and < -0.06f && y < 0.86f)
            {
                var field = Vector2.Distance(new Vector2(z, y), new Vector2(-0.25f, 0.735f));
                var cover = Over(Over(_main, _accent, 0.083f - field), _light, 0.076f - field);
                return Over(cover, _dark, Lettering(_number.Value, z, y, new Vector2(-0.25f, 0.735f), 0.085f, 0, 0, reading) - 0.5f, 0.5f);
            }
            if (z is < -0.21f or > 0.34f || y < 0.78f) return _main;

            var sweep = y - 0.905f - 0.045f * MathF.Sin((z - 0.02f) * 7);
            var color = look.Pattern switch
            {
                LiveryPattern.Lines => Over(Over(_main, _accent, 0.005f - MathF.Abs(sweep)), _accent, 0.0025f - MathF.Abs(sweep - 0.013f)),
                LiveryPattern.Chequers => Over(Chequered(z, y), _main, sweep),
                _ => Over(Over(_dark, _main, sweep), _accent, 0.005f - MathF.Abs(sweep)),
            };
            // Far enough ahead for the rider's knee.
            return Over(color, _light, Lettering(_word.Value, z, y, new Vector2(0.175f, 0.962f), MathF.Min(0.042f, 0.13f / _word.Value.Aspect), 0, 0.12f, reading) - 0.5f, 0.5f);
        }

        Vector3 Chequered(float z, float y) => ((int)MathF.Floor(z / 0.03f) + (int)MathF.Floor(y / 0.03f) & 1) == 0 ? _light : _dark;

        /// <summary>Mudguards: the main colour with a light tip.</summary>
        Vector3 Tip(float beyond) => Over(Over(_main, _light, beyond), _accent, 0.010f - MathF.Abs(beyond + 0.027f));

        Vector3 ForkGuard(float z, float y)
        {
            var across = Across(z, y, 0.60f, 0.50f, -0.9f);
            return Over(Over(_light, _main, 0.030f - MathF.Abs(across + 0.02f)), _accent, 0.006f - MathF.Abs(across - 0.026f));
        }

        Vector3 Shroud(float z, float y, int reading)
        {
            const float slant = 0.62f;
            var across = Across(z, y, 0.20f, 0.775f, slant);
            if (y > 0.955f) return _main;

            var color = look.Pattern switch
            {
                LiveryPattern.Lines => Lines(across),
                LiveryPattern.Chequers => Chequers(z, y, across),
                LiveryPattern.Rays => Rays(z, y),
                _ => Slash(across),
            };
            return Over(color, _light, Lettering(_word.Value, z, y, new Vector2(0.262f, 0.832f), MathF.Min(0.047f, WordWidth / _word.Value.Aspect), slant, 0.22f, reading) - 0.5f, 0.5f);
        }

        Vector3 Slash(float across)
        {
            var color = Over(_main, _light, 0.028f - MathF.Abs(across + 0.075f));
            color = Over(color, _dark, -across - 0.103f);
            return Over(color, _accent, 0.0065f - MathF.Abs(across + 0.118f));
        }

        Vector3 Lines(float across)
        {
            var color = Over(_main, _dark, -across - 0.135f);
            for (var i = 0; i < 4; i++) color = Over(color, i == 1 ? _accent : _light, 0.0085f - i * 0.0015f - MathF.Abs(across + 0.045f + i * 0.026f));
            return color;
        }

        Vector3 Chequers(float z, float y, float across)
        {
            const float field = 0.03f;
            var along = Across(z, y, 0.20f, 0.775f, 0.62f + MathF.PI / 2);
            var isLight = ((int)MathF.Floor(across / field) + (int)MathF.Floor(along / field) & 1) == 0;
            var flag = Over(isLight ? _light : _dark, _dark, -across - 0.05f - field * 3);
            return Over(Over(_main, flag, -across - 0.05f), _accent, 0.006f - MathF.Abs(across + 0.044f));
        }

        Vector3 Rays(float z, float y)
        {
            var from = new Vector2(0.40f - z, y - 0.98f);
            var ray = MathF.Atan2(from.Y, from.X) * 9;
            var distance = from.Length();
            var color = Over(_main, _main * 0.72f + _dark * 0.28f, MathF.Sin(ray) * distance * 0.1f);
            return Over(Over(color, _dark, distance - 0.42f), _accent, 0.007f - MathF.Abs(distance - 0.405f));
        }

        Vector3 SidePanel(float z, float y, int reading)
        {
            var across = Across(z, y, -0.20f, 0.70f, 0.62f);
            var color = Over(_light, _main, -across - 0.055f);
            color = Over(color, _accent, 0.006f - MathF.Abs(across + 0.047f));
            color = Over(color, _dark, -Across(z, y, -0.12f, 0.80f, 1.15f));
            return Over(color, _dark, Lettering(_number.Value, z, y, new Vector2(-0.405f, 0.818f), 0.090f, 0, 0.18f, reading) - 0.5f, 0.5f);
        }

        Vector3 BadgeAt(float u, float v)
        {
            if (IsWithin(LiveryMap.NumberPlate, BadgeMargin, u, v, out var x, out var y))
            {
                var color = Over(_light, _main, MathF.Abs(y - 0.5f) - 0.40f, 0.004f);
                return Over(color, _dark, _number.Value.At((x - 0.5f) / 0.62f + 0.5f, (y - 0.5f) / 0.62f * 1.0f + 0.5f) - 0.5f, 0.5f);
            }
            if (IsWithin(LiveryMap.Silencer, BadgeMargin, u, v, out x, out y))
                return Over(_dark, _light, _badge.Value.At((x - 0.5f) / 0.72f + 0.5f, (y - 0.5f) / 0.5f + 0.5f) - 0.5f, 0.5f);
            if (IsWithin(LiveryMap.HandGuard, BadgeMargin, u, v, out x, out y))
            {
                var across = x * 0.8f - y * 0.35f - 0.1f;
                return Over(Over(_light, _main, across - 0.06f, 0.01f), _accent, 0.025f - MathF.Abs(across), 0.01f);
            }
            return _light;
        }

        /// <summary>Fine scratches, and dust that grows towards the ground.</summary>
        static Texel Worn(Vector3 color, float u, float v, float y)
        {
            var grain = Noise.Fractal(u * 90, v * 90, 2);
            var scratches = Noise.SmoothStep(0.50f, 0.62f, Noise.Gradient(u * 30 + v * 40, v * 320)) * Noise.SmoothStep(0, 0.3f, Noise.Fractal(u * 6, v * 8, 2));
            var dust = Noise.SmoothStep(0.70f, 0.35f, y) * 0.40f + Noise.SmoothStep(0.1f, 0.6f, Noise.Fractal(u * 9, v * 10, 4)) * 0.08f;
            color = Vector3.Lerp(color, color * 0.8f + new Vector3(0.15f), scratches * 0.5f);
            color = Vector3.Lerp(color, Colors.Rgb(0xB58A5E), dust * 0.5f);
            return new Texel(color, 0.24f + scratches * 0.2f + grain * 0.04f + dust * 0.3f);
        }

        /// <summary>The distance from a slanted line, positive above it.</summary>
        static float Across(float z, float y, float throughZ, float throughY, float slant) =>
            (y - throughY) * MathF.Cos(slant) - (z - throughZ) * MathF.Sin(slant);

        /// <summary>Ink of slanted and leaning letters; on the far side the bike points the other way, and so do they.</summary>
        static float Lettering(TextMask mask, float z, float y, Vector2 center, float height, float slant, float lean, int reading)
        {
            var (sin, cos) = MathF.SinCos(slant);
            var along = (z - center.X) * cos + (y - center.Y) * sin;
            var up = (y - center.Y) * cos - (z - center.X) * sin;
            return mask.At((along * reading - up * lean) / (height * mask.Aspect) + 0.5f, 0.5f - up / height);
        }
    }
}
