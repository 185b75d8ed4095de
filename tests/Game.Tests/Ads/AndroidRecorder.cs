using System.Globalization;

namespace Brackenride.Tests;

/// <summary>An Android device that writes down what it is asked, and tells the game what the test says.</summary>
sealed class AndroidRecorder : IAndroidRuntime
{
    readonly List<string> _calls = [];

    /// <summary>What it says when it is asked whether something is so.</summary>
    public Func<string, bool> Answer { get; set; } = static method => method != "isOverlayOrBannerShowing";

    /// <summary>Who hears of the ads, by the name of their instance.</summary>
    public Dictionary<string, IAndroidListener> Listeners { get; } = [];

    public object Activity => "activity";

    public string GetSecureSetting(string name) => "device";

    public void Call(string className, string method, params object[] arguments)
    {
        Assert.Equal("com.tallowfen.aar.ads.bridge.AdsActivityBridge", className);
        _calls.Add($"{method}({string.Join(", ", arguments.Select(Text))})");
        if (method == "setVireoCallback") Listeners[(string)arguments[0]] = (IAndroidListener)arguments[1];
    }

    public bool Ask(string className, string method, params object[] arguments) => Answer(method);

    public string TakeCalls()
    {
        var calls = string.Join("; ", _calls);
        _calls.Clear();
        return calls;
    }

    /// <summary>The device keeps numbers of different kinds apart.</summary>
    static string Text(object argument) => argument switch
    {
        IAndroidListener => "listener",
        float number => number.ToString("0.0##f", CultureInfo.InvariantCulture),
        int[] numbers => $"[{string.Join(' ', numbers)}]",
        _ => argument.ToString()!,
    };
}
