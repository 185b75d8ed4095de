namespace Brackenride.Engine;

/// <summary>What one pass draws, put into an order that changes materials as rarely as possible.</summary>
sealed class DrawList
{
    DrawItem[] _items = new DrawItem[256];
    ulong[] _keys = new ulong[256];
    int[] _order = new int[256];

    public int Count { get; private set; }

    public ref readonly DrawItem this[int place] => ref _items[_order[place]];

    public void Clear() => Count = 0;

    /// <param name="distance">From the eye.</param>
    public void Add(in DrawItem item, float distance)
    {
        if (Count == _items.Length)
        {
            Array.Resize(ref _items, Count * 2);
            Array.Resize(ref _keys, Count * 2);
            Array.Resize(ref _order, Count * 2);
        }
        _items[Count] = item;
        _order[Count] = Count;
        _keys[Count] = KeyOf(item.Material, item.SortingOrder, distance);
        Count++;
    }

    public void Sort() => _keys.AsSpan(0, Count).Sort(_order.AsSpan(0, Count));

    /// <summary>
    /// What is solid comes first, the near before the far, so that what it hides costs little; then what is cut out, which is dear;
    /// then water, which mirrors all that; at last what is blended.
    /// </summary>
    static ulong KeyOf(Material material, int order, float distance)
    {
        if (material.IsBlended)
            return 1ul << 63 | (ulong)Math.Clamp(order + 128, 0, 255) << 40 | (ulong)(uint)~BitConverter.SingleToInt32Bits(MathF.Max(distance, 0)) << 8;
        var step = (ulong)Math.Clamp((int)MathF.Log2(MathF.Max(distance, 1)), 0, 15);
        return (material.Kind == SurfaceKind.Water ? 3ul << 61 : material.IsCut ? 1ul << 62 : 0)
            | step << 40 | (ulong)material.Kind << 32 | (uint)material.InstanceId;
    }
}
