/*
 * Splits a part's position into a base, which absolute tracks drive, and an offset, which aside
 * tracks drive: Rest and then Aim set the goals, Leave the blend's start, and Show writes the sum.
 */
namespace Brackenride.Engine;

/// <summary>Where a part is. What a clip only moves aside stays free to be moved by others too: a row in a list that scrolls.</summary>
sealed class AnimatedPlace(SceneObject part) : AnimatedValue(part, ClipTarget.Position)
{
    readonly Vector3 _rest = PlaceOf(part);
    Vector3 _from, _to, _offset, _fromOffset, _toOffset;
    bool _isPlaced;

    public override void Rest() => (_to, _toOffset) = (_rest, default);

    public override void Leave() => (_from, _fromOffset) = (PlaceOf(Part) - _offset, _offset);

    public override void Aim(ClipTrack track, float time)
    {
        // Once set, _isPlaced stays true, so a later clip without an absolute track blends the
        // part back to _rest.
        if (track.IsAside) _toOffset = track.At(time);
        else (_to, _isPlaced) = (track.At(time), true);
    }

    public override void Show(float share)
    {
        var now = PlaceOf(Part);
        // Unplaced, the base follows others: at 135 with an offset of 5 it is 130, and a new
        // offset of 8 gives 138.
        var place = _isPlaced ? Vector3.Lerp(_from, _to, share) : now - _offset;
        var offset = Vector3.Lerp(_fromOffset, _toOffset, share);
        // An unchanged offset is checked by itself, since subtracting and adding it again may
        // round differently and cause a needless write.
        if (!_isPlaced && offset == _offset || place + offset == now) return;
        _offset = offset;
        if (Part.Transform is RectTransform element) element.AnchoredPosition = (place + offset).AsVector2();
        else Part.Transform.LocalPosition = place + offset;
    }

    static Vector3 PlaceOf(SceneObject part) =>
        part.Transform is RectTransform element ? new Vector3(element.AnchoredPosition, 0) : part.Transform.LocalPosition;
}
