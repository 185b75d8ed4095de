namespace Brackenride.Engine;

/// <summary>Keeps small copies of many pictures in one texture, so that a page full of icons is drawn in one go.</summary>
sealed class PictureSheet
{
    /// <summary>Pixels up to which a picture is shown from here, and those that it may have itself.</summary>
    const int Largest = 96, LargestOriginal = 256;

    /// <summary>Around each picture its edge goes on, so that no copy of it, down to the smallest, mixes with its neighbours.</summary>
    const int Levels = 4, Frame = 1 << (Levels - 1), Cell = Largest + 2 * Frame, CellsAcross = 13, Size = Cell * CellsAcross;

    readonly Dictionary<Texture, Rectangle> _places = [];
    readonly Texture?[] _cells = new Texture?[CellsAcross * CellsAcross];

    public GpuTexture Texture { get; } = GpuTexture.EmptyWithCopies(Size, Size, Levels);

    /// <summary>Where a picture lies here, as shares of the sheet; false for those that are too large for it.</summary>
    /// <param name="shown">The size in pixels in which all of it would appear.</param>
    public bool TryFind(Texture picture, Vector2 shown, out Rectangle place)
    {
        place = default;
        var isSmall = picture.Width <= Largest && picture.Height <= Largest || shown.X <= Largest && shown.Y <= Largest;
        if (!isSmall || picture.IsDrawnByCamera || picture.Wraps || Math.Max(picture.Width, picture.Height) > LargestOriginal) return false;
        return _places.TryGetValue(picture, out place) || TryAdd(picture, out place);
    }

    bool TryAdd(Texture picture, out Rectangle place)
    {
        place = default;
        var cell = Array.FindIndex(_cells, static t => !t.Exists());
        if (cell < 0 || picture.LendPixels() is not { } pixels) return false;
        if (_cells[cell] is { } gone) _places.Remove(gone);
        _cells[cell] = picture;

        var first = pixels.FindIndex(static p => Math.Max(p.Width, p.Height) <= Largest);
        int x = cell % CellsAcross * Cell + Frame, y = cell / CellsAcross * Cell + Frame;
        for (var level = 0; level < Levels && first + level < pixels.Count; level++)
        {
            var framed = WithFrame(pixels[first + level], Frame >> level);
            Texture.Fill(level, (x - Frame) >> level, (y - Frame) >> level, framed);
        }
        _places[picture] = place = new Rectangle(x / (float)Size, y / (float)Size, pixels[first].Width / (float)Size, pixels[first].Height / (float)Size);
        return true;
    }

    static PixelGrid WithFrame(PixelGrid picture, int frame)
    {
        int width = picture.Width + 2 * frame, height = picture.Height + 2 * frame;
        var rgba = new byte[width * height * 4];
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                int fromX = Math.Clamp(x - frame, 0, picture.Width - 1), fromY = Math.Clamp(y - frame, 0, picture.Height - 1);
                picture.Rgba.AsSpan((fromY * picture.Width + fromX) * 4, 4).CopyTo(rgba.AsSpan((y * width + x) * 4));
            }
        return new PixelGrid(width, height, rgba);
    }
}
