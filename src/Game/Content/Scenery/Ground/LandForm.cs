namespace Brackenride;

/// <summary>How the land lies round a track. The values that stand here are a meadow over a valley with lakes, and hills beyond. Metres.</summary>
sealed record LandForm
{
    /// <summary>How far behind the track the land begins to fall, and where it has come down.</summary>
    public float Edge { get; init; } = 9.5f;

    public float Foot { get; init; } = 46;

    /// <summary>From the track's ground down into the valley, and how uneven that is.</summary>
    public float Depth { get; init; } = 15;

    public float Unevenness { get; init; } = 3.6f;

    /// <summary>How far the ground rises behind the track before it falls, so that the track doesn't hide it.</summary>
    public float Rise { get; init; } = 0.95f;

    /// <summary>Beyond the valley.</summary>
    public float Hills { get; init; } = 18;

    public float HillsUnevenness { get; init; } = 26;

    /// <summary>How far behind the track they begin, and where they are as high as they get.</summary>
    public (float From, float To) HillsReach { get; init; } = (115, 230);

    /// <summary>Slopes are cut into so many steps, be they terraces or cliffs; 0 leaves them smooth.</summary>
    public float Steps { get; init; }

    /// <summary>Fields and hedges lie between straight lines.</summary>
    public bool IsTilled { get; init; }

    public bool HasLakes { get; init; } = true;

    /// <summary>How far feet and wheels have worn the ground down to the earth; 0 where it's paved.</summary>
    public float Wear { get; init; } = 1;

    /// <summary>Straight streets along the track, from the near edge to the far one: how far behind it they lie, or less than 0 for in front.</summary>
    public (float Near, float Far)[] Streets { get; init; } = [];

    /// <summary>How much of the ground is bare rock, however flat it is.</summary>
    public float Rock { get; init; }

    /// <summary>How far below the lowest ground under the track open water stands. Where it's less than 0 the track stands in it.</summary>
    public float? Sea { get; init; }

    /// <summary>What still water mirrors: 1 for nothing but the sky, less where a dark shore is near.</summary>
    public float Openness { get; init; } = 1;

    /// <summary>The sea is where the valley would be.</summary>
    public bool IsCoast { get; init; }

    /// <summary>The height of the mountains on the horizon, 1 being tall; the lower ones drown first where their foot lies deeper.</summary>
    public float Mountains { get; init; } = 1;

    public float MountainsSunk { get; init; }

    /// <summary>Water lies level, and so must the ground on which one stands in it.</summary>
    public bool IsFlooded => Sea < 0;
}
