namespace Brackenride;

/// <summary>Draws from a list so that every element has come once before one comes again.</summary>
public class RandomNoRepeat<T>(IEnumerable<T> listR)
{
    readonly List<T> _all = [.. listR];

    /// <summary>What has yet to come in this pass.</summary>
    public List<T> ListTemp { get; set; } = [.. listR];

    public virtual T? Random()
    {
        if (ListTemp.Count == 0) ListTemp = [.. _all];
        if (RandomMaster.RandomInList(ListTemp) is not { } drawn) return default;
        ListTemp.Remove(drawn);
        return drawn;
    }
}
