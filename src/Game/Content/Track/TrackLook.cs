namespace Brackenride;

/// <summary>What tracks are built of in a kind of country: the tint of their timber, the paint on their steel and on their boards. Colours are sRGB.</summary>
sealed record TrackLook(int Wood = 0xFFF0DC, int Steel = 0xF0A92C, int Boards = 0x2E8C9A)
{
    public RampData.PlankMaterial Timber { get; init; } = RampData.PlankMaterial.Wood;

    /// <summary>What one rides on, where it isn't timber.</summary>
    public RampData.RampMaterial? Deck { get; init; }

    public static TrackLook Of(Theme theme) => Countries.Of(theme).Track;
}
