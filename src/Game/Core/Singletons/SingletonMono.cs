/*
 * Keeps one shared component per type: the getter returns the known one, else searches the scenes,
 * else builds a holder object for it. OnCreate registers a component that wakes before anyone
 * asks, and rejects a second.
 */
namespace Brackenride;

/// <summary>A component of which there is one, made on first use when no scene holds it.</summary>
public abstract class SingletonMono<T> : Component where T : SingletonMono<T>, new()
{
    static readonly Lock _syncRoot = new();
    static T? _ins;

    /// <summary>Lets the one instance outlive scene loads.</summary>
    public bool _dontDestroyOnLoad;

    public static bool IsNull => !_ins.Exists();

    public static T instance
    {
        get
        {
            lock (_syncRoot)
            {
                if (_ins.Exists()) return _ins;
                _ins = Scenes.FindFirst<T>();
                if (_ins is null)
                {
                    var holder = new SceneObject(typeof(T).Name);
                    _ins = holder.AddComponent<T>();
                }
                return _ins;
            }
        }
    }

    protected override void OnCreate()
    {
        // The getter may have found this very component before its OnCreate ran, so being
        // registered already does not by itself make it a duplicate.
        if (_ins.Exists() && _ins != this)
        {
            Log.Info($"{typeof(T).Name} is already exists.");
            SceneObject.Destroy();
        }
        else
        {
            _ins = (T)this;
            Statics.ResetWithHost(static () => _ins = null);
        }
        if (_dontDestroyOnLoad) SceneObject.KeepAcrossLoads();
        Init();
    }

    protected virtual void Init() { }
}
