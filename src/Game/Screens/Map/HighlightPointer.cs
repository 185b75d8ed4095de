namespace Brackenride;

/// <summary>Shows the player that there are bonus levels, when his first one opens.</summary>
public sealed class HighlightPointer : Component
{
    const float SecondsShown = 6, Size = 44, Jump = 10;

    static readonly AnimationCurve _jump = AnimationCurve.Smooth((0, 0), (0.4f, 1));

    TweenMoveRect _arrow = null!;

    internal static void Add(LevelButton level)
    {
        var arrow = level.Rect().Icon("down").Top(-Size, Size, Size);
        arrow.Color = Palette.Gold;
        arrow.SceneObject.SetActive(false);
        var moves = arrow.SceneObject.AddComponent<TweenMoveRect>(m =>
        {
            (m.animationCurve, m.canvasGroup) = (_jump, arrow.SceneObject.AddComponent<CanvasGroup>());
            m.anchorDifferenceFromStar = new Vector2(0, Jump / level.Rect().Size.Y);
        });
        arrow.SceneObject.AddComponent<HighlightPointer>(p => p._arrow = moves);
        moves.EnableArrow();
    }

    /// <summary>The player has understood.</summary>
    public void OnHighlightPointerCliked() => _arrow.DisableArrow();

    protected override void OnEnable() => Tweens.Delay(SecondsShown, OnHighlightPointerCliked).InRealTime().For(this);

    /// <summary>Its button may come to stand for another level.</summary>
    protected override void OnDisable() => SceneObject.Destroy();
}
