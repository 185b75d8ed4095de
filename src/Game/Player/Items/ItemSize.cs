namespace Brackenride;

/// <summary>How much room a helmet needs in its picture.</summary>
public enum ItemSize { Normal, Wide, High, Huge }
