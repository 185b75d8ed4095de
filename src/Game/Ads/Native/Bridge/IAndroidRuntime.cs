namespace Brackenride;

/// <summary>The way to classes of an Android device. Method names and the order of arguments are what the other side knows: it checks nothing.</summary>
public interface IAndroidRuntime
{
    /// <summary>The window of the game, as the device knows it.</summary>
    object Activity { get; }

    string GetSecureSetting(string name);

    /// <param name="arguments">Texts, booleans, 32-bit numbers, arrays of them, the activity, or a <see cref="IAndroidListener"/>.</param>
    void Call(string className, string method, params object[] arguments);

    bool Ask(string className, string method, params object[] arguments);
}
