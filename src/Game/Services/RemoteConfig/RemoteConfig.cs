namespace Brackenride;

/// <summary>Fetches the settings that can be changed from afar. There is nowhere to fetch them from yet: the defaults hold, and that is known at once.</summary>
public sealed class RemoteConfig : Component
{
    static readonly Listeners _onFetchComplete = new();

    public static RemoteConfig? Ins { get => field.IfExists(); private set; }

    /// <summary>The settings are as they will be in this run.</summary>
    public bool isDataFetched { get; private set; }

    public static event Action OnFetchComplete { add => _onFetchComplete.Add(value); remove => _onFetchComplete.Remove(value); }

    protected override void OnCreate()
    {
        Ins = this;
        Statics.ResetWithHost(static () => Ins = null);
    }

    protected override void OnStart()
    {
        isDataFetched = true;
        _onFetchComplete.Raise();
    }
}
