namespace Brackenride;

/// <summary>The lines in which tricks are counted up, which are also places in lists of their points.</summary>
public enum TrickTypesInUI { FLIPS = 0, WHEELIE = 1, TOTAL = 2 }
