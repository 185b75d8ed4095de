namespace Brackenride;

/// <summary>Invites the player back while he is away: the reminders are set when he leaves, and taken back when he returns.</summary>
public sealed class NotificationControl : Component
{
    const string Title = "Brackenride";

    /// <summary>Hours from midnight in which nobody is woken.</summary>
    const int FirstDecentHour = 10;

    static readonly (int Days, string Text)[] _invitations =
    [
        (1, "🏆 Your stunt bike misses you! Jump back in and show off your tricks today! 🏆"),
        (2, "The ramps are waiting… Ready for your next crazy stunt?🔥🔥🔥"),
        (3, "Don’t let your skills get rusty—time to ride again!♥"),
        (7, "Your fans want to see a new stunt show! Can you deliver?🎌🎌"),
        (14, "🚀🚀One more ride, one more record to break. Let’s go!🚀🚀"),
        (28, "The arena feels empty without your stunts. Come back and thrill the crowd!"),
    ];

    static NotificationControl? _instance;

    public static IReminderService Service
    {
        get;
        set
        {
            field = value;
            Statics.ResetWithHost(static () => Service = new ReminderFile());
        }
    } = new ReminderFile();

    public static NotificationControl GetInstance() => _instance.IfExists() ?? new SceneObject(nameof(NotificationControl)).AddComponent<NotificationControl>();

    public void Prepare() => SendDefaultNoty();

    public void SendDefaultNoty() => SendDefaultNoty(DateTime.Now);

    internal static void SendDefaultNoty(DateTime now) => Service.Schedule(
        [.. from invitation in _invitations where invitation.Days > 1 || ShouldSetDayOne(now) select OnDay(now, invitation.Days, invitation.Text)]);

    /// <summary>Reminds the player after so many days, though never at night.</summary>
    /// <param name="id">For the caller's own order.</param>
    public void SetDayNotification(int id, int dayNo, string msg) => Service.Schedule([OnDay(DateTime.Now, dayNo, msg)]);

    /// <summary>Reminds him after so many seconds, whatever the hour.</summary>
    /// <param name="callBackMessage">For the caller's own order.</param>
    public void SendNotiSpecial(string title, string message, int seconds, string callBackMessage = "") =>
        Service.Schedule([After(DateTime.Now, seconds, title, message)]);

    public static bool IsBadTime(DateTime time) => time.Hour < FirstDecentHour;

    /// <summary>Just before seven in the evening tomorrow's reminder is left out.</summary>
    public static bool ShouldSetDayOne(DateTime time) => time.Hour != 18 || time.Minute < 50;

    /// <summary>Moves a time in the night hour by hour into the morning.</summary>
    public static DateTime DelayIfNeeded(DateTime time)
    {
        while (IsBadTime(time)) time = time.AddHours(1);
        return time;
    }

    public void CancelDisplay() => Service.CancelDisplayed();

    public void CancelNoti() => Service.CancelScheduled();

    protected override void OnCreate()
    {
        _instance = this;
        Statics.ResetWithHost(static () => (_instance, Service) = (null, new ReminderFile()));
        SceneObject.KeepAcrossLoads();
        Host.ForegroundChanged += OnForegroundChanged;
    }

    static Reminder OnDay(DateTime now, int days, string text) => After(now, (int)(DelayIfNeeded(now.AddDays(days)) - now).TotalSeconds, Title, text);

    static Reminder After(DateTime now, int seconds, string title, string text)
    {
        if (LogHelper.IsOn) Log.Info("Send Noti" + seconds);
        return new Reminder(title, text, now.AddSeconds(seconds));
    }

    void OnForegroundChanged(bool isInForeground)
    {
        Log.Info("application pause " + !isInForeground);
        if (!isInForeground)
        {
            SendDefaultNoty();
            return;
        }
        CancelDisplay();
        CancelNoti();
    }
}
