namespace Brackenride.Engine;

/// <summary>Letters of one look that stand together on a line, or one inline picture.</summary>
struct TextPiece
{
    public int Start, Length;
    public float X, Width, Size;
    public FontWeight Weight;
    public Vector4? Color;
    public Sprite? Sprite;
}
