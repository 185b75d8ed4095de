namespace Brackenride;

/// <summary>A data asset of which there is one, found among the built-in resources by the name of its type.</summary>
public abstract class ResourceSOManager<T> where T : ResourceSOManager<T>
{
    static T? _ins;

    /// <summary>Absent as long as there is no such asset.</summary>
    public static T? Instance
    {
        get
        {
            if (_ins is not null) return _ins;
            _ins = Resources.Load<T>(typeof(T).Name);
            Statics.ResetWithHost(static () => _ins = null);
            return _ins;
        }
    }
}
