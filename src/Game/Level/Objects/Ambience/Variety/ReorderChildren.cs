namespace Brackenride;

/// <summary>Puts some of its siblings last, where interface elements are drawn over the others.</summary>
public sealed class ReorderChildren : Component
{
    public Transform?[] ReorderTheseToLastInOrder = [];

    protected override void OnStart()
    {
        foreach (var child in ReorderTheseToLastInOrder)
            if (child.Exists() && child.Parent is { } parent) child.SiblingIndex = parent.ChildCount - 1;
    }
}
