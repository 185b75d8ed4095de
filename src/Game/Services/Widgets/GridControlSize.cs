namespace Brackenride;

/// <summary>
/// Spreads its active children evenly over its width, row by row, and grows with the rows; or over its height, column by column.
/// The owner asks for it when the children have changed.
/// </summary>
public sealed class GridControlSize : Component
{
    /// <summary>Rows that grow downwards, or columns that grow to the right.</summary>
    public bool isVertical = true;

    public int numberOfItemInRow = 1, numberOfItemInCol = 1;
    public float spaceOfRow, spaceOfCol;

    /// <summary>The part of the width that is free beside the first and the last item.</summary>
    public float marginAnchor;

    public int topDistance, leftDistance, botDistance, rightDistance;
    public float heightItem, widthItem;

    /// <summary>The distance between items is reckoned from its size.</summary>
    public RectTransform mainParent = null!;

    /// <summary>The content keeps its size whatever size the parent has.</summary>
    public bool isConstWidth, isConstHeigh;
    public float widthOfContent, heighOfContent;

    /// <summary>Puts an incomplete last row into the middle.</summary>
    public bool isAlignmentCenter;

    int _count;

    public void ResetAllItems()
    {
        var children = new List<RectTransform>();
        for (var i = 0; i < Transform.ChildCount; i++)
            if (Transform.GetChild(i) is RectTransform { SceneObject.IsSwitchedOn: true } child) children.Add(child);
        var rect = this.Rect();
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = isVertical
            ? (new Vector2(0, 1), Vector2.One, new Vector2(0.5f, 1))
            : (Vector2.Zero, new Vector2(0, 1), new Vector2(0, 0.5f));
        if (children.Count == 0)
        {
            rect.SizeDelta = Vector2.Zero;
            return;
        }
        _count = children.Count;
        for (var i = 0; i < _count; i++) SetAnchors(children[i], i);
    }

    /// <summary>Places one child among those that were there at the last <see cref="ResetAllItems"/>, and makes the grid long enough for it.</summary>
    public void SetAnchors(RectTransform child, int orderNumber)
    {
        var inLine = Math.Max(1, isVertical ? numberOfItemInRow : numberOfItemInCol);
        var (line, place) = Math.DivRem(orderNumber, inLine);
        var isLast = line == (_count - 1) / inLine;
        var across = AnchorOf(place, inLine, isLast && isAlignmentCenter ? (_count - 1) % inLine + 1 : inLine);
        var rect = this.Rect();
        if (isVertical)
        {
            rect.SizeDelta = new Vector2(ContentAcross(isConstWidth, widthOfContent, mainParent.SizeDelta.X),
                (spaceOfRow + heightItem) * (line + 1) - spaceOfRow + topDistance + botDistance);
            child.AnchorMin = child.AnchorMax = new Vector2(across, 1);
            child.AnchoredPosition = new Vector2(0, -heightItem * 0.5f - (heightItem + spaceOfRow) * line - topDistance);
        }
        else
        {
            rect.SizeDelta = new Vector2((spaceOfCol + widthItem) * (line + 1) - spaceOfCol + leftDistance + rightDistance,
                ContentAcross(isConstHeigh, heighOfContent, mainParent.SizeDelta.Y));
            child.AnchorMin = child.AnchorMax = new Vector2(0, 1 - across);
            child.AnchoredPosition = new Vector2(widthItem * 0.5f + (widthItem + spaceOfCol) * line + leftDistance, 0);
        }
    }

    /// <summary>Where in its line an item stands, 0 to 1, when so many share the line.</summary>
    float AnchorOf(int place, int inFullLine, int inThisLine)
    {
        if (inFullLine < 2) return 0.5f;
        var first = isVertical
            ? marginAnchor + widthItem * 0.5f / (mainParent.SizeDelta.X - widthOfContent)
            : marginAnchor + heightItem * 0.5f / (mainParent.SizeDelta.Y - heighOfContent);
        var step = (1 - 2 * first) / (inFullLine - 1);
        return inThisLine == inFullLine ? first + step * place : 0.5f + step * (place - (inThisLine - 1) * 0.5f);
    }

    static float ContentAcross(bool isConst, float content, float parent) => isConst ? content - parent : content;
}
