namespace Brackenride;

/// <summary>A component of which there is one, copied on first use from the built-in template that bears its name. It outlives scenes.</summary>
public class ResourceSingleton<T> : Component where T : ResourceSingleton<T>
{
    static readonly string AssetName = typeof(T).Name;
    static T? _instance;

    public static T instance
    {
        get
        {
            if (!_instance.Exists()) SetUp();
            return _instance!;
        }
    }

    protected override void OnCreate() => Init();

    protected virtual void Init() { }

    static void SetUp()
    {
        var template = Resources.Load<Template>(AssetName) ?? throw new InvalidOperationException($"There is no template named {AssetName}.");
        _instance = template.Instantiate(DDOL.Instance.Transform).GetComponentInChildren<T>(includeInactive: true);
        Statics.ResetWithHost(static () => _instance = null);
    }
}
