using System.Globalization;

namespace Brackenride;

/// <summary>
/// Tells how levels are played and what the garage is used for. Pages and levels say what happens; it adds which level, bike and rider it was.
/// </summary>
public sealed class TrackingControl : Component
{
    /// <summary>The number of the level that is played.</summary>
    public int currentLevel = 1;

    /// <summary>What led to this run: "home", "replay" or "check_point".</summary>
    public string play_type = "home";

    /// <summary>How many runs of this level there were, this one included.</summary>
    public int play_index;

    /// <summary>The last checkpoint of this run.</summary>
    public int checkPointIndex;

    /// <summary>Those that the level had before this run.</summary>
    public int stars;

    string _bikeName = "";
    int _upgradeCount, _playerId;
    string? _currentScreen;
    DateTime _startTime;

    public static TrackingControl? instance { get => field.IfExists(); private set; }

    /// <summary>Pages open that the player doesn't see.</summary>
    public bool IsMuted { get; set; }

    /// <summary>The page that the player sees.</summary>
    public string? CurrentScreen
    {
        get => _currentScreen;
        set
        {
            if (!IsMuted) (_currentScreen, _startTime) = (value, DateTime.Now);
        }
    }

    /// <summary>The player has chosen a level.</summary>
    public void SetLevel(int id)
    {
        var levels = LevelDataManager.Instance;
        if (!levels.DoesLevelExist(id)) return;
        (currentLevel, stars, play_type) = (levels.GetLevelOrderNumber(id) + 1, levels.GetStarsFromLevel(id), "home");
    }

    /// <summary>Notes what this run is played with.</summary>
    public void AddPlayCount()
    {
        var key = "play_count" + Text(currentLevel);
        play_index = Preferences.GetInt(key) + 1;
        Preferences.SetInt(key, play_index);
        checkPointIndex = 0;
        _playerId = Preferences.GetInt("Index_Char");
        if (BikeDataManager.Instance is not { } garage) return;
        _bikeName = garage.CurrentBike.ToString();
        _upgradeCount = garage.GetUpgradeLevelForBike(garage.CurrentBike) + 1;
    }

    public void SendLevelStartEvent() => Send("level_start", OfLevel());

    /// <param name="result">"win", "lose" or "quit".</param>
    public void SendLevelEndEvent(string result) => Send("level_end", [.. OfLevel(), .. OfRide(), ("result", result)]);

    /// <param name="exitCount">How often the player has left the game during this run.</param>
    public void SendLevelExitEvent(int exitCount) => Send("level_exit", [.. OfLevel(), .. OfRide(), ("exit_index", Text(exitCount))]);

    public void SendLevelReOpenEvent() => Send("level_reopen", [.. OfLevel(), .. OfRide()]);

    public void SendSkipLevelEvent() => Send("skip_level", OfLevel());

    /// <summary>Once for each level.</summary>
    public void SendLevelCompletedEvent()
    {
        var key = "isComplete" + Text(currentLevel);
        if (Preferences.GetInt(key) != 0) return;
        Preferences.SetInt(key, 1);
        Send("level_completed", ("level", Text(currentLevel)));
    }

    public void SendLevelUnlockedEvent() => SendLevelCompletedEvent();

    public void SendBestLevel()
    {
        if (currentLevel <= Preferences.GetInt("_level")) return;
        Preferences.SetInt("_level", currentLevel);
        Analytics.SetUserProperty("best_level", Text(currentLevel));
    }

    public void SendMoneyBoxEventCollect() => Send("money_boxes_unlocked", ("level", Text(currentLevel)));

    public void SendShopShowEvent(string shopType) => Send("shop_show", ("shop_type", shopType));

    public void SendShopPreviewEvent(string shopType, string unlockType, string itemID) => SendShop("shop_preivew", shopType, unlockType, itemID);

    public void SendShopClickEvent(string shopType, string unlockType, string itemID) => SendShop("shop_click", shopType, unlockType, itemID);

    public void SendShopUnlockEvent(string shopType, string unlockType, string itemID) => SendShop("shop_unlocked", shopType, unlockType, itemID);

    public void SendShopUnlockFailEvent(string shopType, string unlockType, string itemID) => SendShop("shop_unlock_faild", shopType, unlockType, itemID);

    public void SendBikUpgradedEvent(string bikeName, string unlockType, int level) =>
        Send("bike_update_success", ("bike_id", bikeName), ("ulock_type", unlockType), ("level_bike_update", Text(level)));

    public void SendUserCoin(int coin) => Analytics.SetUserProperty("balance_coin", Text(coin));

    protected override void OnCreate()
    {
        instance = this;
        Statics.ResetWithHost(static () => instance = null);
        SceneObject.KeepAcrossLoads();
        Host.ForegroundChanged += OnForegroundChanged;
        var session = Preferences.GetInt("session") + 1;
        Preferences.SetInt("session", session);
        Analytics.SetUserProperty("current_session", Text(session));
    }

    void OnForegroundChanged(bool isInForeground)
    {
        if (isInForeground || _currentScreen is not { } screen) return;
        var microseconds = (DateTime.Now - _startTime).Ticks / TimeSpan.TicksPerMicrosecond;
        Send("screen_exit", ("prev_screen_name", screen), ("prev_screen_duration", Text(microseconds)));
    }

    void Send(string name, params (string Name, object Value)[] parameters)
    {
        if (!IsMuted) Analytics.Send(name, parameters);
    }

    void SendShop(string name, string shopType, string unlockType, string itemID) =>
        Send(name, ("shop_type", shopType), ("unlock_type", unlockType), ("item_id", itemID));

    (string, object)[] OfLevel() =>
    [
        ("level", Text(currentLevel)), ("stars", Text(stars)), ("play_type", play_type),
        ("play_index", Text(play_index)), ("check_point_id", Text(checkPointIndex)),
        ("bike_id", _bikeName), ("character_id", Text(_playerId)), ("upgrade_count", Text(_upgradeCount)),
    ];

    static (string, object)[] OfRide()
    {
        var run = LevelController.Instance;
        return [("play_duration", Text(run.GameTime)), ("level_progress", Text((run.PlayerBike?.LevelProgress01 ?? 0) * 100))];
    }

    static string Text(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);
}
