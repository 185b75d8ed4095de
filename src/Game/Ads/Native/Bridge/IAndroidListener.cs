namespace Brackenride;

/// <summary>Something of the game that a class of the device can call by the names of its methods, from any thread.</summary>
public interface IAndroidListener
{
    /// <summary>What the device takes it for.</summary>
    string InterfaceName { get; }

    void Call(string method, params object?[] arguments);
}
