namespace Brackenride;

/// <summary>Asks in the menu what friends have done: when it opens, and every half minute. Nobody is disturbed while he rides.</summary>
public sealed class FriendNews : Component
{
    /// <summary>Seconds.</summary>
    const float Interval = 30;

    float _wait;

    public static FriendNews? Instance { get => field.IfExists(); private set; }

    /// <summary>The player waits for something.</summary>
    public void AskNow() => _wait = 0;

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }

    protected override void OnStart()
    {
        FriendListManager.InitializeFriendList();
        if (RaceLink.Current is not null) FriendListManager.SendAllUnsent();
    }

    protected override void OnUpdate()
    {
        // Behind the loading screen nobody would see what comes.
        if (MainMenuUI.Instance is not { } menu || menu.GetCurrentState() == MainMenuState.Null || Curtain.IsDown)
        {
            _wait = 0;
            return;
        }
        _wait -= Time.RealDelta;
        // What is on its way may have left before that for which the player waits.
        if (_wait > 0 || RaceLink.Current is null || FriendListManager.IsAwaitingNews) return;
        _wait = Interval;
        FriendListManager.AddProfile();
        FriendListManager.RefreshNextProfile();
        FriendListManager.AskForNews();
    }
}
