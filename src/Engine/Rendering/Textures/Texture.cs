namespace Brackenride.Engine;

/// <summary>A picture for surfaces. Its pixels are made in the background, and only in a game that has a window to show them.</summary>
public sealed class Texture : EngineObject
{
    readonly bool _isPainted;
    bool _isPacked;
    int _shownAt;
    Func<List<PixelGrid>>? _make;
    Task<List<PixelGrid>>? _pixels;
    GpuTexture? _copy;
    float _anisotropy;

    /// <param name="keepsCoverage">Whether alpha cuts out leaves: then as much of them is left from afar as from near.</param>
    /// <param name="isPainted">Whether its pixels can be made again at any time; <see cref="PaintedSurfaces"/> takes care of it then.</param>
    /// <param name="isAwaited">Whether somebody will soon draw it. The pixels of others are made when they are asked for.</param>
    Texture(string name, int width, int height, bool wraps, bool keepsCoverage, Func<PixelGrid> make, bool isPainted = false, bool isAwaited = true)
    {
        _isPainted = isPainted;
        Name = name;
        Width = width;
        Height = height;
        Wraps = wraps;
        _make = () => MipChain.Of(make(), keepsCoverage);
        if (isAwaited && Host.Current is { HasWindow: true }) _pixels = Task.Run(_make);
    }

    /// <summary>From four bytes a pixel: red, green, blue, alpha, the first row at v = 0.</summary>
    public Texture(string name, int width, int height, byte[] rgba, bool wraps = false)
        : this(name, width, height, wraps, keepsCoverage: false, () => new PixelGrid(width, height, rgba)) { }

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Whether it repeats beyond its edges.</summary>
    public bool Wraps { get; }

    /// <summary>What was painted together with the colours: relief in red and green, roughness in blue, metal in alpha.</summary>
    public Texture? Detail { get; private init; }

    /// <summary>Whether it can be drawn without waiting for its pixels. If nobody makes them yet, this is when it begins.</summary>
    public bool IsReady
    {
        get
        {
            if (!IsOnCard && _make is { } make) _pixels ??= Task.Run(make);
            return _pixels is null or { IsCompleted: true } && (!ShowsDetail || Detail is null or { IsReady: true });
        }
    }

    /// <summary>Whether a camera has drawn it.</summary>
    public bool IsDrawnByCamera { get; private set; }

    /// <summary>Whether something had a place for it in this frame or the one before, even if it was empty still.</summary>
    public bool IsInSight => Time.FrameCount - _shownAt <= 1;

    /// <summary>
    /// Paints a surface by a function of u and v, 0 to 1, that runs for many points at once and must depend on nothing but its arguments
    /// and the name: a painted surface is kept on disk under its name.
    /// </summary>
    /// <param name="relief">How strongly the painted height bends the light; 0 makes no detail texture.</param>
    public static Texture Paint(string name, int width, int height, Func<float, float, Texel> painter,
        float relief = 2, bool wraps = true, bool keepsCoverage = false)
    {
        // Both textures are painted, and read, in one go; but neither may hold on to the other's pixels.
        var latest = new WeakReference<Painting?>(null);
        return new Texture(name, width, height, wraps, keepsCoverage, () => GetPixels(relief > 0 && ShowsDetail).Color, isPainted: true)
        {
            Detail = relief > 0
                ? new Texture(name + " detail", width, height, wraps, keepsCoverage: false,
                    () => GetPixels(true).Detail, isPainted: true, isAwaited: ShowsDetail)
                : null,
        };

        Painting GetPixels(bool withDetail)
        {
            lock (latest)
            {
                if (!latest.TryGetTarget(out var painting) || withDetail && painting.Detail.Rgba.Length == 0)
                    latest.SetTarget(painting = TextureCache.GetOrPaint(name, width, height, painter, relief, wraps, withDetail));
                return painting;
            }
        }
    }

    /// <summary>Draws an SVG document at a size that suits the largest place where it is shown.</summary>
    public static Texture FromSvg(string name, string svg, int width, int height) =>
        new(name, width, height, wraps: false, keepsCoverage: false, () => SvgPainter.Paint(svg, width, height));

    /// <summary>From the content of a PNG or JPEG file; null when it is neither.</summary>
    public static Texture? FromImageFile(string name, byte[] content) =>
        ImageFile.Decode(content) is { } image ? new Texture(name, image.Width, image.Height, image.Rgba) : null;

    /// <summary>
    /// The same for a photo of which one knows that it is one, and how large. It is unpacked when somebody wants to see it, and appears a moment later.
    /// </summary>
    public static Texture FromImageFile(string name, int width, int height, byte[] content) =>
        new(name, width, height, wraps: false, keepsCoverage: false, () => Unpack(name, content), isAwaited: false) { _isPacked = true };

    /// <summary>For <see cref="Camera.Target"/>: shows what that camera sees. Until it has drawn, this is a single clear pixel.</summary>
    public static Texture ForCamera(string name, int width, int height) =>
        new(name, width, height, wraps: false, keepsCoverage: false, static () => new PixelGrid(1, 1, new byte[4]));

    /// <summary>Lets what a camera drew leave the card while nobody looks at it: the same picture is in this file. Can be called from any thread.</summary>
    public void KeepPacked(byte[] content)
    {
        _make = () => MipChain.Of(Unpack(Name, content), keepsCoverage: false);
        _isPacked = true;
        if (IsOnCard) PaintedSurfaces.Add(this);
    }

    public override void DestroyNow()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        (_make, _pixels) = (null, null);
        LeaveCard();
        Detail?.DestroyNow();
    }

    /// <summary>What a camera drew as a JPEG file, which is packed in the background.</summary>
    public Task<byte[]> ToImageFile(int quality = 90)
    {
        if (!IsDrawnByCamera) throw new InvalidOperationException($"No camera has drawn '{Name}' yet.");
        var drawn = OnCard().Read(Width, Height);
        return Task.Run(() => ImageFile.EncodePhoto(drawn.Reversed(), quality));
    }

    /// <summary>The whole picture as a PNG file. The game waits for it: not for rides.</summary>
    public byte[] ToPngFile() => ImageFile.Encode(ReadPixels());

    /// <summary>What comes straight from a camera has its first row below.</summary>
    internal bool IsUpsideDown { get; private set; }

    internal bool IsOnCard => _copy is not null;

    /// <summary>Whether it can be drawn now. The game doesn't wait for a photo that is still packed.</summary>
    internal bool CanBeShown => IsOnCard || !_isPacked || IsReady;

    /// <summary>Whether it was drawn in this frame or the one before.</summary>
    internal bool IsShown => IsOnCard && IsInSight;

    internal void See() => _shownAt = Time.FrameCount;

    internal void LeaveCard()
    {
        if (_copy is { } copy) Gpu.FreeLater(copy.Free);
        _copy = null;
        IsUpsideDown = false;
    }

    /// <summary>The graphics card's copy; waits for the pixels if they aren't ready.</summary>
    /// <param name="anisotropy">How well it has to hold when it is seen aslant, as surfaces are; whoever shows it upright leaves it as it is.</param>
    internal GpuTexture OnCard(float? anisotropy = null)
    {
        See();
        var wanted = anisotropy ?? (_copy is null ? 1 : _anisotropy);
        if (_copy is not null && wanted == _anisotropy) return _copy;
        if (_copy is null)
        {
            _copy = GpuTexture.From(AwaitPixels(), Wraps);
            DropPixels();
            // The sky's clouds are painted too, but nothing wears them.
            if (_isPacked || _isPainted && anisotropy is not null) PaintedSurfaces.Add(this);
        }
        _copy.Sharpen(_anisotropy = wanted);
        return _copy;
    }

    /// <summary>Keeps a copy of what a camera drew.</summary>
    internal void Keep(PictureTarget drawn)
    {
        OnCard().CopyFrom(drawn);
        IsDrawnByCamera = IsUpsideDown = true;
    }

    /// <summary>Hands over the picture and its smaller copies, which are then no longer kept here.</summary>
    internal List<PixelGrid> TakePixels()
    {
        var pixels = AwaitPixels();
        DropPixels();
        return pixels;
    }

    /// <summary>
    /// The picture and its smaller copies for whoever keeps a small one of his own; nothing once they are on the card.
    /// They are made again for those who need it larger later, which is rare.
    /// </summary>
    internal List<PixelGrid>? LendPixels()
    {
        if (IsOnCard || _make is not { } make) return null;
        var pixels = TakePixels();
        _make = make;
        return pixels;
    }

    /// <summary>A copy of the picture, wherever it is by now.</summary>
    internal PixelGrid ReadPixels()
    {
        if (LendPixels() is { } pixels) return pixels[0];
        var read = OnCard().Read(Width, Height);
        return IsUpsideDown ? read.Reversed() : read;
    }

    /// <summary>Low quality shows no relief and gloss: half of a surface needn't be read as long as that lasts.</summary>
    static bool ShowsDetail => Display.Quality != PictureQuality.Low;

    static PixelGrid Unpack(string name, byte[] content) => ImageFile.Decode(content) ?? throw new InvalidDataException($"'{name}' is no picture.");

    List<PixelGrid> AwaitPixels()
    {
        if (_make is null) throw new InvalidOperationException($"The pixels of texture '{Name}' are gone.");
        try { return (_pixels ?? Task.Run(_make)).GetAwaiter().GetResult(); }
        catch (Exception error)
        {
            // One bad drawing is a white spot, not a game without a picture.
            Log.Exception(error, $"Texture '{Name}' could not be made");
            return [new PixelGrid(1, 1, [255, 255, 255, 255])];
        }
    }

    void DropPixels()
    {
        _pixels = null;
        if (!_isPainted && !_isPacked) _make = null;
    }
}
