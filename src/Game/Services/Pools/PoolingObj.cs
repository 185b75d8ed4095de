/*
 * Keeps one queue of resting components for each key. GetObject takes the longest-waiting one
 * through Reuse or, if there is none, has Make prepare a new copy of the template. ReturnObject
 * switches an item off and queues it.
 */
namespace Brackenride;

/// <summary>Objects that rest between two uses, by the name of their kind.</summary>
public sealed class PoolingObj<T> where T : Component
{
    const string CopyMark = "(Clone)";

    readonly Dictionary<string, Queue<T>> _pools = [];

    /// <summary>
    /// The template counts only when nothing rests under the key, so a key must stay with one
    /// template.
    /// </summary>
    public T GetObject(string key, Template template, Transform? parent) => Reuse(key, parent) ?? Make(key, template.Instantiate(parent));

    public T GetObject(string key, Template template, Vector3 position, Quaternion rotation, Transform? parent)
    {
        var found = Reuse(key, parent) ?? Make(key, template.Instantiate(parent));
        found.Transform.SetPose(position, rotation);
        return found;
    }

    public void ReturnObject(string key, T item, Transform? waitingParent)
    {
        item.SceneObject.SetActive(false);
        item.Transform.SetParent(waitingParent, keepWorldPose: false);
        if (!_pools.TryGetValue(key, out var pool)) _pools[key] = pool = new Queue<T>();
        pool.Enqueue(item);
    }

    T? Reuse(string key, Transform? parent)
    {
        if (!_pools.TryGetValue(key, out var pool) || !pool.TryDequeue(out var item)) return null;
        item.Transform.SetParent(parent, keepWorldPose: false);
        item.SceneObject.SetActive(true);
        return item;
    }

    static T Make(string key, SceneObject made)
    {
        made.Name = key + CopyMark;
        // The template must put a T on the object itself, as a missing one would be returned as
        // null.
        return made.GetComponent<T>()!;
    }
}
