namespace Brackenride;

/// <summary>Shows the player that there are bonus levels, when his first one opens.</summary>
public sealed class HighlightPointer : Component
{
    const float SecondsShown = 6, Size = 44, Jump = 10;

    float _time;

    internal static void Add(LevelButton level)
    {
        var pointer = level.Rect().Icon("down").Top(-Size - Jump, Size, Size);
        pointer.Color = Palette.Gold;
        pointer.SceneObject.AddComponent<HighlightPointer>();
    }

    protected override void OnUpdate()
    {
        _time += Time.RealDelta;
        this.Rect().AnchoredPosition = new Vector2(0, Size + Jump * MathF.Abs(MathF.Sin(_time * 4)));
        if (_time > SecondsShown) SceneObject.Destroy();
    }

    /// <summary>Its button may come to stand for another level.</summary>
    protected override void OnDisable() => SceneObject.Destroy();
}
