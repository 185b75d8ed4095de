namespace Brackenride;

/// <summary>How far an ad unit is.</summary>
public enum AdStatus { None, Loading, Ready }
