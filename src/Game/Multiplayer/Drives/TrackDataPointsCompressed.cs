namespace Brackenride;

/// <summary>
/// The samples of a drive in whole numbers, joined by "_": the first in full, the others as differences. The order of the fields belongs to the format.
/// </summary>
public sealed class TrackDataPointsCompressed
{
    public string T = "";
    public string Y = "";
    public string Z = "";
    public string A = "";

    /// <summary>A letter for what was pressed.</summary>
    public string I = "";
}
