namespace Brackenride.Engine;

/// <summary>How fog thickens with the distance.</summary>
public enum FogMode { None, Linear, Exponential, ExponentialSquared }
