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

    /// <param name="distance">Blended surfaces are drawn from far to near.</param>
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
        _keys[Count] = KeyOf(item.Material, distance);
        Count++;
    }

    public void Sort() => _keys.AsSpan(0, Count).Sort(_order.AsSpan(0, Count));

    public static bool IsBlended(Material material) => material.Blend != BlendMode.Opaque || material.Kind == SurfaceKind.Dust;

    static ulong KeyOf(Material material, float distance) => IsBlended(material)
        ? 1ul << 63 | (ulong)(uint)~BitConverter.SingleToInt32Bits(MathF.Max(distance, 0)) << 8
        : (ulong)material.Kind << 32 | (uint)material.InstanceId;
}
