namespace Brackenride.Engine;

/// <summary>A picture for the interface, or a part of one.</summary>
public sealed class Sprite(Texture texture, Rectangle part)
{
    public Sprite(Texture texture) : this(texture, new Rectangle(0, 0, 1, 1)) { }

    public Texture Texture { get; } = texture;

    public string Name => Texture.Name;

    /// <summary>Shares of the texture's size.</summary>
    public Rectangle Part { get; } = part;

    /// <summary>
    /// The share of the width at either end that keeps its shape when the picture is shown wider than it is: a key cap stays round at its corners.
    /// </summary>
    public float Ends { get; init; }

    /// <summary>Width over height.</summary>
    public float AspectRatio { get; } = texture.Width * part.Width / (texture.Height * part.Height);
}
