using System.Diagnostics;
using System.Globalization;

namespace Brackenride;

/// <summary>Tells how far players come between the start of the program and their first page, and how they like the game.</summary>
public static class SplashTracking
{
    static bool _wasHomeShown;

    /// <summary>Since the first picture.</summary>
    public static Stopwatch loading_duration { get; } = new();

    /// <summary>The player had no network, and has tried again.</summary>
    public static bool IsRetryTurnOnInternet { get; set; }

    /// <summary>How often the game was started.</summary>
    public static int CurrentGame { get => Preferences.GetInt("CurrentGame"); set => Preferences.SetInt("CurrentGame", value); }

    /// <summary>A start counts only when it is known for which group of players.</summary>
    public static void SetUserProperty()
    {
        if (CommonRemoteConfig.instance is not { fetchComplete: true } settings) return;
        CurrentGame++;
        FirebaseEvent.SetUserProperty("current_game", Text(CurrentGame));
        FirebaseEvent.SetUserProperty("test_segment", Text(settings.commonConfig.testSegment));
        LoadingStart();
    }

    public static void LoadingStart()
    {
        Send("fn_loading_start");
    }

    public static void LoadingEnd()
    {
        loading_duration.Stop();
        SendTime("fn_loading_end", "loading_duration");
    }

    public static void TrackRetryInternet()
    {
        if (IsRetryTurnOnInternet) FirebaseEvent.LogEvent("retry_internet_click");
    }

    public static void Rating(int star) => Send("game_rating", ("value", Text(star)));

    public static void PolicyShow() => Send("fn_policy_show");

    public static void PolicyEnd(bool isAutoClose)
    {
        var value = isAutoClose ? "1" : "0";
        LogHelper.LogPurple("[TRACKING] fn_policy_end_isAutoClose_" + value);
        FirebaseEvent.LogEvent("fn_policy_end", ("is_auto_close", value));
    }

    public static void OnboardingShow(int step) => Send($"fn_onboarding_0{Text(step)}_show");

    public static void OnboardingNext(int step) => Send($"fn_onboarding_0{Text(step)}_next");

    public static void ShowNativeFull() => Send("fn_show_native_full");

    public static void SelectLanguageShow() => Send("fn_language_show");

    public static void SelectLanguageHide() => Send("fn_language_hide");

    /// <summary>Only the first time counts.</summary>
    public static void HomeShow()
    {
        if (_wasHomeShown) return;
        _wasHomeShown = true;
        Statics.ResetWithHost(static () => _wasHomeShown = false);
        SendTime("fn_home_show", "duration");
    }

    static void SendTime(string name, string parameter)
    {
        var milliseconds = Text(loading_duration.ElapsedMilliseconds);
        LogHelper.LogPurple($"[TRACKING] {name}_{milliseconds}");
        FirebaseEvent.LogEvent(name, (parameter, milliseconds));
    }

    static void Send(string name, params (string, object)[] parameters)
    {
        LogHelper.LogPurple("[TRACKING] " + name);
        FirebaseEvent.LogEvent(name, parameters);
    }

    static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);
}
