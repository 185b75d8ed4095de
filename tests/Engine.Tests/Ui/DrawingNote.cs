/*
 * Passes drawing on to a callback, if one is set, and paints nothing.
 */
namespace Brackenride.Engine.Tests;

/// <summary>Tells when it's drawn.</summary>
sealed class DrawingNote : Graphic
{
    public Action? OnDraw { get; set; }

    protected internal override void Draw(Rectangle area) => OnDraw?.Invoke();
}
