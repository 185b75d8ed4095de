namespace Brackenride.Engine;

/// <summary>Rows of pixels of four bytes.</summary>
readonly record struct PixelGrid(int Width, int Height, byte[] Rgba);
