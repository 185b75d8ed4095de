/*
 * Glides a sideways scroll view until one of the added targets is in its middle. Targets are added
 * from left to right, then ResetSnap or SnapToIndex picks the first one to rest at. Drags and
 * arrows go through CalculateAndMoveToTarget, which looks for a neighbour of _currentSnapTarget.
 * All these ways end in CenterContentToTarget, which tells the listeners and replaces the running
 * tween with a new one.
 */
namespace Brackenride;

/// <summary>Beside a scroll view that lies sideways: lets it come to rest with one of its targets in the middle.</summary>
public sealed class ScrollSnap : Component, IDragHandler
{
    /// <summary>Units: who drags less wants to stay.</summary>
    const float MinScrollDelta = 100;

    const float SnapDuration = 0.2f;

    public bool customDefaultSnapTarget;
    public RectTransform? defaultSnapTarget;

    readonly Listeners<int> _snappingToIndex = new();

    /// <summary>From left to right.</summary>
    readonly List<RectTransform> _snapTargets = [];

    ScrollView _scrollRect = null!;
    RectTransform? _currentSnapTarget;
    int? _moveToIndexTweenId;
    float _placeAtGrip;

    public enum ScrollDir { None = 0, Left = 1, Right = 2 }

    /// <summary>Tells where it is about to stop; -1 for what is no target.</summary>
    public event Action<int> SnappingToIndex { add => _snappingToIndex.Add(value); remove => _snappingToIndex.Remove(value); }

    public void AddSnapTarget(RectTransform target) => _snapTargets.Add(target);

    public void ClearSnapTargets() => _snapTargets.Clear();

    public void ResetSnap()
    {
        _currentSnapTarget = customDefaultSnapTarget && defaultSnapTarget.Exists() ? defaultSnapTarget : _snapTargets.FirstOrDefault();
        if (_currentSnapTarget is { } target) CenterContentToTarget(target);
    }

    public void SnapToIndex(int index)
    {
        if (index < 0 || index >= _snapTargets.Count) return;
        _currentSnapTarget = _snapTargets[index];
        CenterContentToTarget(_currentSnapTarget);
    }

    /// <summary>For arrows beside the list.</summary>
    public void ScrollSnapOne(bool isLeft) => CalculateAndMoveToTarget(isLeft ? ScrollDir.Left : ScrollDir.Right, MinScrollDelta + 1);

    public void OnBeginDrag(PointerEvent pointer)
    {
        Tweens.Cancel(_moveToIndexTweenId, withEnding: true);
        _placeAtGrip = _scrollRect.Content.LocalPosition.X;
    }

    public void OnDrag(PointerEvent pointer) { }

    public void OnEndDrag(PointerEvent pointer)
    {
        // The content moves against the direction of travel: pulled from 0 to -150 it gives Right
        // with a distance of 150, so a target further right is chosen.
        var way = _scrollRect.Content.LocalPosition.X - _placeAtGrip;
        _scrollRect.Stop();
        CalculateAndMoveToTarget(MathF.Abs(way) < 0.001f ? ScrollDir.None : way > 0 ? ScrollDir.Left : ScrollDir.Right, MathF.Abs(way));
    }

    protected override void OnCreate() => _scrollRect = GetComponent<ScrollView>()!;

    /// <summary>A long drag goes on to the target after the next one.</summary>
    void CalculateAndMoveToTarget(ScrollDir direction, float distance)
    {
        if (_snapTargets.Count == 0) return;
        if (direction != ScrollDir.None && distance >= MinScrollDelta)
        {
            var step = direction == ScrollDir.Right ? 1 : -1;
            // A current target that is not in the list, such as a separate default or one left
            // from before clearing, counts as index 0.
            var index = _currentSnapTarget is { } current ? Math.Max(0, _snapTargets.IndexOf(current)) : 0;
            var next = Clamped(index + step);
            // With targets at 0, 300 and 600, a drag of 350 from the first goes on to the third,
            // while one of 200 ends at the second. It skips one target at most.
            if (MathF.Abs(_snapTargets[next].LocalPosition.X - _snapTargets[index].LocalPosition.X) < distance) next = Clamped(next + step);
            _currentSnapTarget = _snapTargets[next];
        }
        // After a drag of less than MinScrollDelta the target is unchanged, so the list glides
        // back to it and listeners hear its index again.
        if (_currentSnapTarget is { } target) CenterContentToTarget(target);

        int Clamped(int index) => Math.Clamp(index, 0, _snapTargets.Count - 1);
    }

    void CenterContentToTarget(RectTransform target)
    {
        _snappingToIndex.Raise(_snapTargets.IndexOf(target));
        Tweens.Cancel(_moveToIndexTweenId);
        var from = _scrollRect.GetCurrentScrollPosition(0);
        _moveToIndexTweenId = Tweens.Value(0, 1, SnapDuration, share => _scrollRect.ScrollToCenterUsingLerp(from, share, target, 0))
            .Ease(EasingFunction.Ease.EaseOutCubic).Then(_scrollRect.Stop).For(this).Id;
    }
}
