namespace Brackenride;

/// <summary>A scene component of which there is one: the first to come to life is reached through <see cref="Instance"/>, later ones leave.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    public static T? Instance { get; private set; }

    protected override void OnCreate() => ProcessSingleton();

    protected override void OnDestroy()
    {
        // A rejected duplicate must not take the registration of the first with it.
        if (ReferenceEquals(Instance, this)) Instance = null;
    }

    void ProcessSingleton()
    {
        if (Instance is not null)
        {
            SceneObject.Destroy();
            return;
        }
        Instance = (Component)this as T ?? throw new InvalidCastException($"Unable to cast {GetType().Name} to {typeof(T).Name}");
        Statics.ResetWithHost(static () => Instance = null);
    }
}
