namespace Brackenride;

/// <summary>Pages side by side, of which the player sees one: he swipes to the next, or it comes by itself.</summary>
public sealed class ContentCarousel : Component, IDragHandler
{
    /// <summary>Units from one page to the next.</summary>
    public float pageSize = 600;

    /// <summary>A swipe is as fast as this, or as long a part of a page.</summary>
    public float swipeThreshold = 0.2f;

    public float snapSpeed = 8, rotationSpeed = 5, autoMoveTimer = 5;

    /// <summary>Degrees by which the farthest page is turned.</summary>
    public float maxRotationAngle = 45;

    /// <summary>Comes to rest on a page; goes on by itself; begins anew after the last.</summary>
    public bool carouselMode = true, autoMove, infiniteLooping = true;

    /// <summary>Its children are the pages.</summary>
    public RectTransform Content = null!;

    public Button? nextButton;

    float _target, _dragStartTime, _timeToMove;
    bool _isDragged;

    public int currentIndex { get; private set; }

    /// <summary>A grid with several rows has as many of its children on one page.</summary>
    public int CalculateTotalPages()
    {
        var inPage = Content.GetComponent<GridLayout>() is { Rows: > 0 and var rows } ? rows : 1;
        return (Content.ChildCount + inPage - 1) / inPage;
    }

    public void MoveToNextPage() => SetSnapTarget(currentIndex + 1);

    public void MoveToPreviousPage() => SetSnapTarget(currentIndex - 1);

    public void SetSnapTarget(int page)
    {
        var pages = CalculateTotalPages();
        if (pages == 0) return;
        currentIndex = infiniteLooping ? (page + pages) % pages : Math.Clamp(page, 0, pages - 1);
        _target = -pageSize * currentIndex;
    }

    /// <summary>The present page stands upright, the others lean the more the farther they are.</summary>
    public void RotateContent()
    {
        var pages = CalculateTotalPages();
        for (var i = 0; i < pages; i++)
        {
            var page = Content.GetChild(i);
            var angle = maxRotationAngle * Math.Min(1, Math.Abs(currentIndex - i) / (float)pages);
            page.LocalRotation = Quaternion.Slerp(page.LocalRotation, Rotations.Euler(0, 0, angle), Math.Min(1, Time.Delta * rotationSpeed));
        }
    }

    /// <summary>Where a dot stands for each page, its owner marks the present one.</summary>
    public static void SetDotColor(Graphic dot, Vector4 color) => dot.Color = color;

    public static void SetDotSize(Graphic dot, Vector2 size) => dot.Rect().SizeDelta = size;

    public void OnBeginDrag(PointerEvent pointer) => (_isDragged, _dragStartTime) = (true, Time.RealNow);

    public void OnDrag(PointerEvent pointer)
    {
        if (Master.GetNearestCanvas(this) is { } canvas) Content.AnchoredPosition += new Vector2(pointer.Delta.X / canvas.Scale, 0);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        (_isDragged, _timeToMove) = (false, autoMoveTimer);
        if (!carouselMode) return;
        var speed = pointer.Delta.X / Math.Max(Time.RealDelta, Time.RealNow - _dragStartTime);
        var isSwipe = Math.Abs(speed) > swipeThreshold || Math.Abs(pointer.Position.X - pointer.PressPosition.X) > pageSize * swipeThreshold;
        if (!isSwipe) SetSnapTarget(currentIndex);
        else if (speed > 0) MoveToPreviousPage();
        else MoveToNextPage();
    }

    protected override void OnStart() => nextButton?.Clicked.Add(MoveToNextPage);

    protected override void OnUpdate()
    {
        if (autoMove && (_timeToMove -= Time.Delta) <= 0)
        {
            MoveToNextPage();
            _timeToMove = autoMoveTimer;
        }
        if (!_isDragged) Content.AnchoredPosition = Content.AnchoredPosition with
            { X = float.Lerp(Content.AnchoredPosition.X, _target, Math.Min(1, Time.Delta * snapSpeed)) };
        RotateContent();
    }
}
