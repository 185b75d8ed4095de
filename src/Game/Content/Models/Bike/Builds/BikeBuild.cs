namespace Brackenride;

/// <summary>What kind of machine a bike is, under its paint.</summary>
public enum BikeBuild { Motocross, Trials, Classic, Minibike, Factory, Dragster, Rally, Beak, Chopper, Superbike }
