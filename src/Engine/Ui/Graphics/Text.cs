using System.Text;

namespace Brackenride.Engine;

/// <summary>Shows letters, with inline pictures where the text names them.</summary>
public sealed partial class Text : Graphic, ILayoutElement
{
    readonly TextLayout _layout = new();
    char[] _letters = [];
    int _length;
    (int Version, float Width, float Size, FontWeight Weight, float Spacing) _arrangedFor = (-1, 0, 0, 0, 0);
    int _version;

    public string Value
    {
        get => new(_letters, 0, _length);
        set => Set(value);
    }

    public FontWeight Weight
    {
        get;
        set => Set(ref field, value);
    } = FontWeight.Medium;

    /// <summary>Units to the em.</summary>
    public float Size
    {
        get;
        set => Set(ref field, value);
    } = 17;

    public float LineSpacing
    {
        get;
        set => Set(ref field, value);
    } = 1;

    /// <summary>(0, 0) is the upper left of the element, (0.5, 0.5) its middle.</summary>
    public Vector2 Alignment { get; set; }

    /// <summary>Switched off, only the text's own line ends break it.</summary>
    public bool Wraps
    {
        get;
        set => Set(ref field, value);
    } = true;

    /// <summary>Lies below the letters, for those that stand on the open scene; none without alpha.</summary>
    public Vector4 Shadow { get; set; }

    /// <summary>Units to the right and down.</summary>
    public Vector2 ShadowOffset { get; set; } = new(1, 2.5f);

    /// <summary>The colour of a broad rim around the letters, for those that have to be read over anything; none without alpha.</summary>
    public Vector4 Edge { get; set; }

    /// <summary>Gives every digit the same room, so that a clock doesn't tremble.</summary>
    public bool HasEvenDigits { get; set; }

    public float PreferredWidth
    {
        get
        {
            Arrange(float.MaxValue, Size);
            return _layout.Size.X;
        }
    }

    /// <summary>Whether it says just this; for those who ask in every frame.</summary>
    public bool Says(ReadOnlySpan<char> value) => value.SequenceEqual(_letters.AsSpan(0, _length));

    public float PreferredHeight(float width)
    {
        Arrange(Wraps ? width : float.MaxValue, Size);
        return _layout.Size.Y;
    }

    /// <summary>For texts that change in every frame: it copies the letters and makes no garbage.</summary>
    public void Set(ReadOnlySpan<char> value)
    {
        if (Says(value)) return;
        if (value.Length > _letters.Length) _letters = new char[Math.Max(16, value.Length * 2)];
        value.CopyTo(_letters);
        _length = value.Length;
        _version++;
        MarkForLayout();
    }

    protected internal override void Draw(Rectangle area)
    {
        if (_length == 0) return;
        if (HasEvenDigits)
        {
            DrawEvenly(area);
            return;
        }

        Arrange(Wraps ? area.Width : float.MaxValue, ShownSize);
        var y = area.Y + (area.Height - _layout.Size.Y) * Alignment.Y;
        var pieces = _layout.Pieces;
        for (var i = 0; i < _layout.Lines.Count; i++)
        {
            var (first, width, height) = _layout.Lines[i];
            var last = i + 1 < _layout.Lines.Count ? _layout.Lines[i + 1].FirstPiece : pieces.Length;
            var x = area.X + (area.Width - width) * Alignment.X;
            foreach (ref readonly var piece in pieces[first..last]) Draw(piece, x, y + height);
            y += height;
        }
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        MarkForLayout();
    }

    /// <summary>A clock that hangs on its own changes all the time and moves nobody.</summary>
    void MarkForLayout()
    {
        if (Rect.Parent?.GetComponent<LayoutGroup>() is not null || GetComponent<SizeFitter>() is not null) Rect.MarkForLayout();
    }

    void Draw(in TextPiece piece, float lineX, float lineBottom)
    {
        var height = piece.Size * Fonts.LineHeight;
        var place = new Vector2(lineX + piece.X, lineBottom - height);
        if (piece.Sprite is { } sprite)
            Canvas2D.Image(sprite.Texture, new Rectangle(place.X, place.Y, piece.Width, height), sprite.Part, new Vector4(1, 1, 1, Color.W));
        else
            DrawLetters(_letters.AsSpan(piece.Start, piece.Length), place, piece.Weight,
                piece.Size, piece.Color is { } color ? color with { W = Color.W } : Color);
    }

    void DrawLetters(ReadOnlySpan<char> letters, Vector2 place, FontWeight weight, float size, Vector4 color)
    {
        if (Shadow.W > 0) Canvas2D.Text(letters, place + ShadowOffset, weight, size, Shadow with { W = Shadow.W * color.W }, isEdge: Edge.W > 0);
        if (Edge.W > 0) Canvas2D.Text(letters, place, weight, size, Edge with { W = Edge.W * color.W }, isEdge: true);
        Canvas2D.Text(letters, place, weight, size, color);
    }

    void DrawEvenly(Rectangle area)
    {
        ReadOnlySpan<char> rest = _letters.AsSpan(0, _length);
        var (size, width) = (ShownSize, 0f);
        foreach (var letter in rest.EnumerateRunes()) width += RoomOf(letter) * size;
        var place = new Vector2(area.X + (area.Width - width) * Alignment.X, area.Y + (area.Height - size * Fonts.LineHeight) * Alignment.Y);
        foreach (var letter in rest.EnumerateRunes())
        {
            var room = RoomOf(letter) * size;
            DrawLetters(rest[..letter.Utf16SequenceLength], place with { X = place.X + (room - Fonts.Advance(letter, Weight) * size) / 2 },
                Weight, size, Color);
            place.X += room;
            rest = rest[letter.Utf16SequenceLength..];
        }
    }

    float RoomOf(Rune letter) => Fonts.Advance(letter.Value is >= '0' and <= '9' ? new Rune('0') : letter, Weight);

    void Arrange(float width, float size)
    {
        var wanted = (_version, width, size, Weight, LineSpacing);
        if (wanted == _arrangedFor) return;
        _arrangedFor = wanted;
        _layout.Arrange(_letters.AsSpan(0, _length), Weight, size, width, LineSpacing);
    }
}
