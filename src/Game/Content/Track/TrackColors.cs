namespace Brackenride;

/// <summary>What colours the track has in a theme: the tint of its timber, the paint on its steel and on its boards.</summary>
sealed record TrackColors(int Wood, int Steel, int Boards)
{
    static readonly TrackColors _usual = new(0xFFF0DC, 0xF0A92C, 0x2E8C9A);
    static readonly TrackColors _cold = new(0xF0D8C4, 0x2F86B8, 0x2C6FB4);
    static readonly TrackColors _worn = new(0xE6D6C0, 0xD9752E, 0x5F7D4E);

    public static TrackColors Of(Theme theme) => theme switch
    {
        Theme.Winter or Theme.Mountain => _cold,
        Theme.Junkyard or Theme.Swamp => _worn,
        _ => _usual,
    };
}
