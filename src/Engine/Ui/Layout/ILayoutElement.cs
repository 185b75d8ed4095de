namespace Brackenride.Engine;

/// <summary>What a component would like its element's size to be.</summary>
public interface ILayoutElement
{
    /// <summary>The width it would like; below 0 it doesn't care.</summary>
    float PreferredWidth { get; }

    /// <summary>The height it would like at a given width; below 0 it doesn't care.</summary>
    float PreferredHeight(float width);

    /// <summary>The higher one is asked first.</summary>
    int LayoutPriority => 0;
}
