namespace Brackenride;

/// <summary>Bars that follow each other.</summary>
public readonly record struct Passage(int From, int Bars)
{
    public int End => From + Bars;

    /// <summary>The first sixteenth, and the one after the last.</summary>
    public int Start => From * 16;
    public int Stop => End * 16;

    /// <summary>The bars of parts that are played one after the other.</summary>
    public static Passage[] Row(Part[] parts)
    {
        var from = 0;
        return Array.ConvertAll(parts, part =>
        {
            var passage = new Passage(from, part.Chords.Split('|').Length);
            from = passage.End;
            return passage;
        });
    }
}
