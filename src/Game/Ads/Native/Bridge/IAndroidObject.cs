namespace Brackenride;

/// <summary>An object of the device.</summary>
public interface IAndroidObject
{
    T Get<T>(string field);
}
