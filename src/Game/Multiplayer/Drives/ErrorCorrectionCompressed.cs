namespace Brackenride;

/// <summary>The corrections of a drive in whole numbers, joined by "_". The order of the fields belongs to the format.</summary>
public sealed class ErrorCorrectionCompressed
{
    public string Z = "";
    public string Y = "";
}
