using System.Globalization;

namespace Brackenride.Engine;

/// <summary>
/// Breaks a text into lines and places its pieces. It knows the tags <c>sprite name=X</c>, <c>size=75%</c>, <c>color=#RRGGBB</c> and <c>b</c>
/// in angle brackets; what is no tag stays text. Its lists are kept, so that a text that changes all the time makes no garbage.
/// </summary>
sealed class TextLayout
{
    readonly List<TextPiece> _pieces = [];
    readonly List<(int FirstPiece, float Width, float Height)> _lines = [];
    readonly List<(string Tag, float Size, FontWeight Weight, Vector4? Color)> _outer = [];

    // The look at the place where the reading has got to.
    float _size;
    FontWeight _weight;
    Vector4? _color;
    float _x, _blank, _lineHeight;
    int _lineStart;

    public IReadOnlyList<(int FirstPiece, float Width, float Height)> Lines => _lines;

    public ReadOnlySpan<TextPiece> Pieces => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_pieces);

    public Vector2 Size { get; private set; }

    public void Arrange(ReadOnlySpan<char> text, FontWeight weight, float size, float width, float lineSpacing)
    {
        _pieces.Clear();
        _lines.Clear();
        _outer.Clear();
        (_size, _weight, _color) = (size, weight, null);
        (_x, _lineHeight, _lineStart) = (0, 0, 0);

        for (var at = 0; at < text.Length;)
        {
            if (text[at] == '\n')
            {
                EndLine(lineSpacing);
                at++;
            }
            else if (text[at] == '<' && ReadTag(text[at..], size, width, lineSpacing) is var tag && tag > 0) at += tag;
            else at += AddWord(text, at, width, lineSpacing);
        }
        EndLine(lineSpacing);

        var total = Vector2.Zero;
        foreach (var line in _lines) total = new Vector2(Math.Max(total.X, line.Width), total.Y + line.Height);
        Size = total;
    }

    /// <summary>A word with the blanks behind it; it goes to the next line when it doesn't fit.</summary>
    int AddWord(ReadOnlySpan<char> text, int start, float width, float lineSpacing)
    {
        var end = start;
        while (end < text.Length && text[end] != ' ' && text[end] != '\n' && (text[end] != '<' || end == start)) end++;
        var word = Measure(text[start..end]);
        var blanks = end;
        while (blanks < text.Length && text[blanks] == ' ') blanks++;

        if (_x > 0 && _x + word > width + 0.01f) BreakLine(lineSpacing);
        _blank = Measure(text[end..blanks]);
        Add(new TextPiece { Start = start, Length = blanks - start, Width = word + _blank });
        return blanks - start;
    }

    float Measure(ReadOnlySpan<char> text)
    {
        var width = 0f;
        foreach (var letter in text.EnumerateRunes()) width += Fonts.Advance(letter, _weight) * _size;
        return width;
    }

    void Add(TextPiece piece)
    {
        (piece.X, piece.Size, piece.Weight, piece.Color) = (_x, _size, _weight, _color);
        _x += piece.Width;
        _lineHeight = Math.Max(_lineHeight, _size * Fonts.LineHeight);
        _pieces.Add(piece);
    }

    /// <summary>The blank at which a line breaks is no part of it, so that lines stand in the middle.</summary>
    void BreakLine(float lineSpacing)
    {
        _x -= _blank;
        EndLine(lineSpacing);
    }

    void EndLine(float lineSpacing)
    {
        _lines.Add((_lineStart, _x, (_lineHeight > 0 ? _lineHeight : _size * Fonts.LineHeight) * lineSpacing));
        _lineStart = _pieces.Count;
        _x = _lineHeight = 0;
    }

    /// <summary>The length of the tag that the text begins with, or 0 when it begins with none.</summary>
    int ReadTag(ReadOnlySpan<char> text, float ownSize, float width, float lineSpacing)
    {
        var end = text.IndexOf('>');
        if (end < 0) return 0;
        var tag = text[1..end];

        if (tag.StartsWith("sprite name=") && TextSprites.Find(tag["sprite name=".Length..].Trim('"')) is { } sprite)
        {
            var spriteWidth = _size * Fonts.LineHeight * sprite.AspectRatio;
            if (_x > 0 && _x + spriteWidth > width + 0.01f) BreakLine(lineSpacing);
            _blank = 0;
            Add(new TextPiece { Sprite = sprite, Width = spriteWidth });
        }
        else if (tag.StartsWith("size=") && tag.EndsWith("%") && float.TryParse(tag[5..^1], CultureInfo.InvariantCulture, out var percent))
        {
            Open("size");
            _size = ownSize * percent / 100;
        }
        else if (tag.StartsWith("color=#") && int.TryParse(tag[7..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var rgb) && tag.Length == 13)
        {
            Open("color");
            _color = new Vector4(Colors.Rgb(rgb), 1);
        }
        else if (tag is "b")
        {
            Open("b");
            _weight = FontWeight.Bold;
        }
        else if (!(tag.StartsWith("/") && Close(tag[1..]))) return 0;
        return end + 1;
    }

    void Open(string tag) => _outer.Add((tag, _size, _weight, _color));

    bool Close(ReadOnlySpan<char> tag)
    {
        if (_outer.Count == 0 || !tag.SequenceEqual(_outer[^1].Tag)) return false;
        (_, _size, _weight, _color) = _outer[^1];
        _outer.RemoveAt(_outer.Count - 1);
        return true;
    }
}
