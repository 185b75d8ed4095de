using System.Globalization;

namespace Brackenride;

/// <summary>Counts how often the game was started.</summary>
public static class SplashTracking
{
    public static int CurrentGame { get => Preferences.GetInt("CurrentGame"); set => Preferences.SetInt("CurrentGame", value); }

    public static void SetUserProperty()
    {
        if (RemoteConfig.Ins is not { isDataFetched: true }) return;
        CurrentGame++;
        Analytics.SetUserProperty("current_game", CurrentGame.ToString(CultureInfo.InvariantCulture));
        LoadingStart();
    }

    public static void LoadingStart() => Analytics.Send("fn_loading_start");
}
