/*
 * Lines children up along one axis, with padding around them and gaps between. Measuring and
 * placing share the same steps: Children() picks who takes part, LengthOf finds each one's length,
 * and ShareOut writes the lengths into _lengths, spreading spare or missing room by flexible
 * share. _lengths runs parallel to the child list and holds only until the next ShareOut, so a
 * row's PreferredHeight and Arrange each call it before reading.
 */
namespace Brackenride.Engine;

/// <summary>A row or a column of elements, each as large as it would like to be.</summary>
public sealed class LinearLayout : LayoutGroup
{
    readonly List<float> _lengths = [];

    public bool IsVertical
    {
        get;
        set => Set(ref field, value);
    }

    public float Spacing
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Makes all children as wide as the column, or as high as the row.</summary>
    public bool StretchAcross
    {
        get;
        set => Set(ref field, value);
    } = true;

    /// <summary>Gives each child its preferred length along the line; else it keeps its own.</summary>
    public bool ControlsLength
    {
        get;
        set => Set(ref field, value);
    } = true;

    public override float PreferredWidth
    {
        get
        {
            float sum = 0, widest = 0;
            var children = Children();
            foreach (var child in children)
            {
                // ControlsLength only governs the main axis, so a column asks for the preferred
                // width either way.
                var width = IsVertical || ControlsLength ? UiLayout.PreferredWidth(child) : child.SizeDelta.X;
                sum += width;
                widest = Math.Max(widest, width);
            }
            return Padding.Left + Padding.Right + (IsVertical ? widest : sum + Gaps(children.Count));
        }
    }

    public override float PreferredHeight(float width)
    {
        float sum = 0, highest = 0;
        var children = Children();
        var inner = new Vector2(width - Padding.Left - Padding.Right, 0);
        // A row child's height can depend on its width, so the final widths come first. The height
        // of 0 in inner does no harm, as a row reads only X.
        if (!IsVertical) ShareOut(children, inner);
        for (var i = 0; i < children.Count; i++)
        {
            var height = IsVertical ? LengthOf(children[i], inner) : UiLayout.PreferredHeight(children[i], _lengths[i]);
            sum += height;
            highest = Math.Max(highest, height);
        }
        return Padding.Top + Padding.Bottom + (IsVertical ? sum + Gaps(children.Count) : highest);
    }

    internal override void Arrange(Vector2 size)
    {
        var children = Children();
        var inner = new Vector2(size.X - Padding.Left - Padding.Right, size.Y - Padding.Top - Padding.Bottom);
        // Spare room shifts the whole line: 40 left over at alignment 0.5 starts the first child
        // 20 in.
        var at = ShareOut(children, inner) * (IsVertical ? Alignment.Y : Alignment.X);
        for (var i = 0; i < children.Count; i++)
        {
            var (child, length) = (children[i], _lengths[i]);
            if (IsVertical)
            {
                var width = StretchAcross ? inner.X : UiLayout.PreferredWidth(child);
                Place(child, Padding.Left + (inner.X - width) * Alignment.X, Padding.Top + at, width, length);
            }
            else
            {
                var height = StretchAcross ? inner.Y : UiLayout.PreferredHeight(child, length);
                Place(child, Padding.Left + at, Padding.Top + (inner.Y - height) * Alignment.Y, length, height);
            }
            at += length + Spacing;
        }
    }

    /// <summary>Finds the length of each child, and answers how much room nobody wants.</summary>
    float ShareOut(List<RectTransform> children, Vector2 inner)
    {
        _lengths.Clear();
        float used = Gaps(children.Count), flexible = 0;
        foreach (var child in children)
        {
            _lengths.Add(LengthOf(child, inner));
            used += _lengths[^1];
            flexible += FlexibleShare(child);
        }
        var room = (IsVertical ? inner.Y : inner.X) - used;
        // Without flexible children the lengths stand, and when room is negative the line runs
        // over its end instead of starting before it.
        if (flexible == 0) return Math.Max(0, room);
        // Negative room shrinks by the same shares: lengths 100 and 100 with room -30 and shares 1
        // and 2 become 90 and 80. A length stops at 0, and what it couldn't give up isn't passed
        // to the others.
        for (var i = 0; i < children.Count; i++) _lengths[i] = Math.Max(0, _lengths[i] + room * FlexibleShare(children[i]) / flexible);
        return 0;
    }

    /// <summary>
    /// The maximum keeps an empty line from counting minus one gap.
    /// </summary>
    float Gaps(int count) => Math.Max(0, count - 1) * Spacing;

    /// <summary>
    /// A column child's height is asked at the width Arrange will give it; the two choices of width
    /// must stay alike.
    /// </summary>
    float LengthOf(RectTransform child, Vector2 inner) => (ControlsLength, IsVertical) switch
    {
        (false, true) => child.SizeDelta.Y,
        (false, false) => child.SizeDelta.X,
        (true, true) => UiLayout.PreferredHeight(child, StretchAcross ? inner.X : UiLayout.PreferredWidth(child)),
        (true, false) => UiLayout.PreferredWidth(child),
    };

    float FlexibleShare(RectTransform child) =>
        child.GetComponent<LayoutElement>() is { Enabled: true } element ? IsVertical ? element.Flexible.Y : element.Flexible.X : 0;
}
