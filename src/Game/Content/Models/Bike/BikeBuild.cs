namespace Brackenride;

/// <summary>What kind of machine a bike is, under its paint.</summary>
public enum BikeBuild
{
    /// <summary>High mudguards, radiator guards and a long flat seat.</summary>
    Motocross,

    /// <summary>Next to nothing: a slim tank and no seat worth the name.</summary>
    Trials,

    /// <summary>A round tank, a long bench, a lamp, and mudguards that follow the wheels.</summary>
    Classic,

    /// <summary>A long tank, a low saddle with a back rest, and a lamp.</summary>
    Cruiser,

    /// <summary>A broad tank that runs into a seat for one and a hump behind it.</summary>
    Racer,
}
