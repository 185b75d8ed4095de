/*
 * Tweens how things look: fill, alpha, colour and the letters of a text. Where start may be left
 * out, the value at the time of the call is taken. Most methods hand a setter to Go, images and
 * texts by way of Fade and Dye; TweenRunTextTime counts pieces of text and goes through Timed
 * instead.
 */
using System.Text.RegularExpressions;

namespace Brackenride;

public static partial class TweenShortcuts
{
    public static Tween TweenFillImageTime(Image image, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        Go(image, start ?? image.FillAmount, to, duration, isUsingUnscaleTime, fill => image.FillAmount = fill);

    /// <summary>
    /// Time is distance over speed: from 0.2 to 1 at 0.5 a second takes 1.6 s. velocity must be
    /// above zero.
    /// </summary>
    public static Tween TweenFillImageVelocity(Image image, float to, float velocity, bool isUsingUnscaleTime = false, float? start = null) =>
        TweenFillImageTime(image, to, Math.Abs(to - (start ?? image.FillAmount)) / velocity, isUsingUnscaleTime, start);

    public static Tween TweenChangeAlphaImage(Image image, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        Fade(image, to, duration, isUsingUnscaleTime, start);

    public static Tween TweenChangeAlphaText(Text text, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        Fade(text, to, duration, isUsingUnscaleTime, start);

    public static Tween TweenChangeAlphaCanvasGroup(CanvasGroup cvg, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        Go(cvg, start ?? cvg.Alpha, to, duration, isUsingUnscaleTime, alpha => cvg.Alpha = alpha);

    public static Tween TweenColorImage(Image image, Vector4 color, float duration, bool isUsingUnscaleTime = false, Vector4? start = null) =>
        Dye(image, color, duration, isUsingUnscaleTime, start);

    public static Tween TweenerColorText(Text text, Vector4 color, float duration, bool isUsingUnscaleTime = false, Vector4? start = null) =>
        Dye(text, color, duration, isUsingUnscaleTime, start);

    public static Tween TweenChangeAlphaSpriteRend(SpriteRenderer spriteRend, float to, float duration, bool isUsingUnscaleTime = false, float? start = null) =>
        Go(spriteRend, start ?? spriteRend.Color.W, to, duration, isUsingUnscaleTime, alpha => Master.ChangeAlpha(spriteRend, alpha));

    public static Tween TweenColorSpriteRend(SpriteRenderer spriteRend, Vector4 start, Vector4 color, float duration, bool isUsingUnscaleTime = false)
    {
        // Set at once, so that the old colour isn't seen before the first step.
        spriteRend.Color = start;
        return Go(spriteRend, duration, isUsingUnscaleTime, part => spriteRend.Color = Vector4.Lerp(start, color, part));
    }

    /// <summary>Types a text letter by letter. Marks for colour and size come whole.</summary>
    public static Tween TweenRunTextTime(Text text, string st, float duration, bool isUsingUnscaleTime = false)
    {
        // Finds where each piece ends, so that a cut doesn't fall inside the marks around a
        // letter. For Hi between an opening mark of 3 characters and a closing one of 4, the ends
        // are 4 and 9: first the mark with H, then the whole. A line break counts as a letter.
        var ends = Piece.Matches(st).Select(static piece => piece.Index + piece.Length).ToArray();
        // The whole part of count picks the end to cut at; below 1, and so for an empty text,
        // nothing shows. As count indexes ends, the returned tween mustn't get an easing that
        // overshoots.
        return Timed(Tweens.Value(0, ends.Length, duration, count => text.Value = count < 1 ? "" : st[..ends[(int)count - 1]]).For(text), isUsingUnscaleTime);
    }

    /// <summary>
    /// Seconds per character, not a speed, so it multiplies: 20 plain letters at 0.05 take 1 s.
    /// </summary>
    public static Tween TweenRunTextVelocity(Text text, string st, float secondPerLetter, bool isUsingUnscaleTime = false) =>
        TweenRunTextTime(text, st, st.Length * secondPerLetter, isUsingUnscaleTime);

    static Tween Fade(Graphic graphic, float to, float duration, bool inRealTime, float? start) =>
        Go(graphic, start ?? graphic.Color.W, to, duration, inRealTime, alpha => Master.ChangeAlpha(graphic, alpha));

    /// <summary>
    /// Writes the whole colour at each step, alpha included, so it and a Fade on the same graphic
    /// at the same time would work against each other.
    /// </summary>
    static Tween Dye(Graphic graphic, Vector4 to, float duration, bool inRealTime, Vector4? start)
    {
        var from = start ?? graphic.Color;
        graphic.Color = from;
        return Go(graphic, duration, inRealTime, part => graphic.Color = Vector4.Lerp(from, to, part));
    }

    /// <summary>One letter with the marks before it, and at the end those behind it.</summary>
    [GeneratedRegex("(<[^>]*>)*[^<](<[^>]*>)*$|(<[^>]*>)*.", RegexOptions.Singleline)]
    private static partial Regex Piece { get; }
}
