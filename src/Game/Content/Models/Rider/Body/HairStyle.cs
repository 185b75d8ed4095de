namespace Brackenride;

/// <summary>What looks out from under a helmet.</summary>
public enum HairStyle
{
    Hidden,

    /// <summary>A thick tail that hangs down between the shoulders.</summary>
    Ponytail,

    /// <summary>Two plaits, one on each side.</summary>
    Plaits,
}
