namespace Brackenride;

/// <summary>Says how many elements a list needs, so that none is missing while it is scrolled.</summary>
public interface IOSVPoolSizeHandler
{
    /// <summary>Rows or columns beyond those that fit into the view.</summary>
    const int SpareLines = 3;

    int PoolSize { get; }
}
