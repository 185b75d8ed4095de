namespace Brackenride;

/// <summary>What is sewn or buckled to a jersey.</summary>
public enum JerseyExtra { None, Collar, Wings, Shell }
