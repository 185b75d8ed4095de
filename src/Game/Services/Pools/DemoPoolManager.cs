/*
 * Lends out DemoItemPool objects through one PoolingObj, under a single key that SpawnItem and
 * RemoveItem must share; returned items wait inactive below this manager's own Transform.
 */
namespace Brackenride;

/// <summary>Shows how <see cref="PoolingObj{T}"/> is used.</summary>
public sealed class DemoPoolManager : SingletonMono<DemoPoolManager>
{
    readonly PoolingObj<DemoItemPool> _pools = new();

    static Template Item { get; } = new(nameof(DemoItemPool), static root => root.AddComponent<DemoItemPool>());

    public DemoItemPool SpawnItem(Transform? parent) => _pools.GetObject(nameof(DemoItemPool), Item, parent);

    public void RemoveItem(DemoItemPool item) => _pools.ReturnObject(nameof(DemoItemPool), item, Transform);
}
