using System.Globalization;
using System.Reflection;

namespace Brackenride;

public static partial class Helpers
{
    /// <summary>Where players get the game and its updates; empty as long as it is in no store.</summary>
    public static string StorePage
    {
        get;
        set
        {
            field = value;
            Statics.ResetWithHost(static () => StorePage = "");
        }
    } = "";

    public static bool IsAndroid => OperatingSystem.IsAndroid();

    public static bool IsIOS => OperatingSystem.IsIOS();

    public static bool IsMobile => IsAndroid || IsIOS;

    public static void OpenStore() => Device.OpenUrl(StorePage);

    /// <summary>The window has whatever size the player gives it, so there is nothing to set.</summary>
    public static void SetScrenResolution(bool useSaved = true, int w = 0, int h = 0, bool fullScreen = true) { }

    /// <summary>A version that is more than a number, such as 1.2.3, counts as 0.</summary>
    public static float GetGameVersion()
    {
        var version = typeof(Helpers).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion.Split('+')[0] ?? "";
        if (float.TryParse(version, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)) return number;
        Log.Error("WTF?? " + version);
        return 0;
    }
}
