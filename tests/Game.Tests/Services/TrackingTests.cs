/*
 * Checks which events TrackingControl sends as levels are played, paused, left and started again.
 * Note writes each event from Analytics into _sent as its name followed by name=value pairs, and
 * the tests search these lines. Two tests drive a TrackingControl directly or through the host's
 * foreground; the other two ride in the whole game through TestMenu.
 */
namespace Brackenride.Tests;

public sealed class TrackingTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _sent = [];
    readonly TrackingControl _tracking = new SceneObject("Tracking").AddComponent<TrackingControl>();

    public TrackingTests() => Analytics.EventSent += Note;

    public void Dispose()
    {
        // The event is static, so without this the list would go on filling from later tests.
        Analytics.EventSent -= Note;
        _host.Dispose();
    }

    [Fact]
    public void Runs_are_counted_for_each_level_and_a_level_is_completed_once()
    {
        // Level 5 counts 1, 2 and, after a run of level 3, goes on to 3, so counts are kept per
        // level. Completion is reported four times but sent once for each level.
        foreach (var level in (int[])[5, 5, 3, 5])
        {
            _tracking.currentLevel = level;
            _tracking.AddPlayCount();
            _tracking.SendSkipLevelEvent();
            _tracking.SendLevelCompletedEvent();
        }

        Assert.Equal(["1", "2", "1", "3"], _sent.Where(static e => e.StartsWith("skip_level")).Select(static e => e.Split("play_index=")[1].Split(' ')[0]));
        Assert.Equal(["level_completed level=5", "level_completed level=3"], _sent.Where(static e => e.StartsWith("level_completed")));
    }

    [Fact]
    public void A_player_who_turns_to_another_window_is_said_to_leave_his_page()
    {
        _tracking.CurrentScreen = "ingame";

        _host.SetForeground(false);
        _host.SetForeground(true);

        // The single event is the leaving; coming back sends nothing. The duration varies, so only
        // the text before it is compared.
        Assert.StartsWith("screen_exit prev_screen_name=ingame prev_screen_duration=", Assert.Single(_sent));
    }

    [Fact]
    public void The_analytics_hear_which_level_is_ridden()
    {
        // TestMenu brings a host of its own, so the first one goes before it starts. Note stays
        // subscribed and hears the new game too.
        _host.Dispose();
        using var menu = new TestMenu();
        var levels = LevelDataManager.Instance;
        var second = levels.GetNextMainLevelIDfromID(levels.GetFirstLevelIndex(), LevelSelectFilter.NoFilter);

        SceneController.Instance.Ride(second);
        menu.RunUntil(() => _sent.Exists(static e => e.StartsWith("level_start")), seconds: 20);

        Assert.Contains($"level=2 stars=0 play_type=home", _sent.Find(static e => e.StartsWith("level_start")));
    }

    [Fact]
    public void A_pause_is_no_new_play_and_whoever_comes_back_to_the_window_is_heard()
    {
        _host.Dispose();
        using var menu = new TestMenu();
        SceneController.Instance.Ride(LevelDataManager.Instance.GetFirstLevelIndex());
        menu.RunUntil(static () => LevelController.Instance.PlayerBike is not null && !Curtain.IsDown, seconds: 20);
        // Drops the events of the first start, so that only what follows the pause is judged.
        _sent.Clear();

        // Opens the pause and closes it again, which sends no level event. Turning to another
        // window then gives level_exit and level_reopen, and "r" from the pause gives level_start.
        menu.Press("escape");
        menu.Press("escape");
        Host.Current!.SetForeground(false);
        menu.RunFrames(5);
        Host.Current.SetForeground(true);
        menu.RunFrames(5);
        menu.Press("escape");
        menu.Press("r");

        Assert.Equal(["level_exit", "level_reopen", "level_start"], _sent.Select(static e => e.Split(' ')[0]).Where(static e => e.StartsWith("level_")));
        // The first ride and the restart make two plays; coming back to the window adds none.
        Assert.Equal(2, TrackingControl.instance!.play_index);
    }

    void Note(string name, (string Name, object Value)[] parameters) =>
        _sent.Add($"{name} {string.Join(' ', parameters.Select(static p => $"{p.Name}={p.Value}"))}");
}
