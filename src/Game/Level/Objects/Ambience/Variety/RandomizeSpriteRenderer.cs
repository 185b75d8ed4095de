namespace Brackenride;

/// <summary>Shows one of several pictures, another in each level.</summary>
public sealed class RandomizeSpriteRenderer : Component
{
    public SpriteRenderer target = null!;
    public Sprite[] sprites = [];

    public void RandomizeSprite() => target.Sprite = sprites.GetRandomElement();

    protected override void OnStart() => RandomizeSprite();
}
