/*
 * Builds the game's buttons below a given parent, in three shapes: raised ones that stand on a
 * lip, flat ones, and squares with a single icon. Each builder starts from Touchable, which also
 * hands out the ring, then sizes the root and adds shapes and content. The button component comes
 * last, because it is given the finished parts and is then passed to Feels with the ring.
 * GenericButton.Show later repaints or hides just the parts that were handed over here.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Buttons that stand out of the page and give way when they are pressed.</summary>
static class PushButton
{
    public const float Small = 44, Normal = 56, Large = 76;

    /// <summary>
    /// How far the face stops short of the root's edge, which leaves the lip visible there. Feels
    /// gets the same number, so change it only here.
    /// </summary>
    const float Depth = 5;

    /// <param name="key">What the player can press instead; the button shows it.</param>
    /// <param name="price">Coins.</param>
    public static GenericButton Push(this RectTransform parent, string caption, ButtonPaint paint,
        float height = Normal, string? icon = null, InputType key = InputType.none, int? price = null) =>
        parent.Push<GenericButton>(caption, paint, height, icon, key, price);

    public static T Push<T>(this RectTransform parent, string caption, ButtonPaint paint, float height = Normal,
        string? icon = null, InputType key = InputType.none, int? price = null)
        where T : GenericButton, new()
    {
        var radius = RadiusOf(height);
        var root = parent.Touchable(caption, radius, out var ring);
        root.SizeDelta = new Vector2(200, height);
        var lip = root.Box("Lip", new BoxStyle(paint.Lip) { Radius = radius });
        lip.Shadow = Skin.Shadow(radius, 0.35f, 10);
        lip.ShadowOffset = new Vector2(0, 4);
        lip.Over();

        var face = root.NewChild("Face").Fill(0, Depth, 0, 0);
        var ground = face.Box("Paint", new BoxStyle(paint.Top, paint.Bottom) { Radius = radius, Border = 1.5f, BorderColor = new(1, 1, 1, 0.28f) }).Over();
        var row = face.Row(height > Normal ? 14 : 10, 0.5f);
        // A height of 76 gives 32 (31.92 rounded), 44 gives 17, and exactly 56 takes the size from
        // Skin.
        var size = height switch { > Normal => MathF.Round(height * 0.42f), < Normal => 17, _ => Skin.StrongText };
        var weight = height > Normal ? FontWeight.Display : FontWeight.Bold;
        if (icon is not null) row.Icon(icon).Sized(caption == "" && price is null ? height * 0.46f : size * 1.2f, size * 1.25f);
        // With a caption and a price, the caption gets this text of its own, because SetPrice
        // overwrites the next one. With a price alone, only the next one is made.
        var action = price is not null && caption != "" ? row.Say(caption, size, weight, color: paint.Letters) : null;
        var text = row.Say(price is null ? caption : "", size, weight, color: paint.Letters);
        var cap = key == InputType.none ? null : row.Key(key, height > Normal ? MathF.Round(size * 0.94f) : 24);
        cap?.ButtonText = text;
        return root.SceneObject.AddComponent<T>(b =>
        {
            (b.Paint, b.Face, b.Lip, b.PriceCaption, b.text, b.HotkeyUI, b.inputType) = (paint, ground, lip, action, text, cap, key);
            // Has to follow the assignment above: SetPrice writes into text and repaints Face and
            // Lip, which would still be null.
            if (price is { } coins) b.SetPrice(Currency.Coins, coins);
        }).Feels(ring, face, Depth);
    }

    /// <summary>Corners look alike on buttons of any height.</summary>
    internal static float RadiusOf(float height) => MathF.Round(height * 0.29f);

    /// <summary>For what is seldom wanted: no face until it is chosen.</summary>
    public static GenericButton Quiet(this RectTransform parent, string caption, string? icon = null, InputType key = InputType.none, float height = Small)
    {
        var root = parent.Touchable(caption, height * 0.3f, out var ring, glows: false);
        root.SizeDelta = new Vector2(160, height);
        root.Box("Face", new BoxStyle(new Vector4(1, 1, 1, 0.08f)) { Radius = height * 0.3f }).Over();
        var row = root.Row(8, 0.5f);
        if (icon is not null) row.Icon(icon).Sized(20, 20);
        var text = row.Say(caption, 17, FontWeight.SemiBold);
        var cap = key == InputType.none ? null : row.Key(key, 22);
        cap?.ButtonText = text;
        // Face and Lip stay null, so GenericButton.Show stops after the captions, and neither type
        // nor price changes the colours of this button.
        return root.SceneObject.AddComponent<GenericButton>(b => (b.text, b.HotkeyUI, b.inputType) = (text, cap, key)).Feels(ring);
    }

    /// <summary>A square of glass with one drawing, for corners of the screen.</summary>
    public static GenericButton Round(this RectTransform parent, string icon, float size = 52)
    {
        var root = parent.Touchable(icon, 16, out var ring);
        root.SizeDelta = new Vector2(size);
        root.Box("Face", Skin.Glass with { Radius = 16 }).Over();
        root.Icon(icon).Middle(size * 0.5f, size * 0.5f);
        return root.SceneObject.AddComponent<GenericButton>().Feels(ring);
    }
}
