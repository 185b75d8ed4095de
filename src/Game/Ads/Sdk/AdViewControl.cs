namespace Brackenride;

/// <summary>An ad unit that has its place beside the game: it can be hidden and comes back as it was.</summary>
/// <param name="name">What the log calls it.</param>
abstract class AdViewControl(AdKind kind, string name, string id) : IAdViewListener
{
    static readonly Dictionary<string, string> _noWishes = [];

    readonly AdReport _report = new(kind, id);

    public bool IsInit { get; private set; }

    public bool IsLoaded { get; private set; }

    public bool IsHiding { get; private set; }

    protected IAdView? View { get; private set; }

    /// <summary>Begins each line of the log about the view, rather than about the ads in it.</summary>
    protected virtual string ViewTag => kind.Tag;

    protected virtual IReadOnlyDictionary<string, string> Extras => _noWishes;

    /// <summary>False when that has been done, and without an ad unit.</summary>
    public bool Initialize()
    {
        if (IsInit || id == "") return false;
        (IsInit, IsLoaded, IsHiding) = (true, false, false);
        return true;
    }

    /// <summary>Takes the place of the one that is there. It is empty until an ad is loaded.</summary>
    public virtual void Create(AdPlace place)
    {
        Log.Info($"{ViewTag} Creating {name} view");
        View?.Destroy();
        View = AdmobMediation.Sdk.CreateView(kind, id, place, this);
    }

    public void Hide()
    {
        if (!IsLoaded || View is null) return;
        IsHiding = true;
        Log.Info($"{ViewTag} Hide {name} view.");
        View.Hide();
    }

    public void Destroy()
    {
        if (View is null) return;
        (IsLoaded, IsHiding) = (false, false);
        Log.Info($"{ViewTag} Destroying {name} view.");
        View.Destroy();
        View = null;
    }

    public void OnLoaded(AdResponse response)
    {
        (IsLoaded, IsHiding) = (true, false);
        _report.Loaded(response);
    }

    public void OnLoadFailed(AdError error) => _report.LoadFailed(error);

    public void OnPaid(AdValue value) => _report.Paid(value);

    public void OnImpression() => _report.Impression();

    public void OnClicked() => _report.Clicked();

    public void OnOpened() => _report.Opened();

    public void OnClosed() => _report.Closed();

    /// <summary>What was only hidden needs no new ad.</summary>
    protected bool ShowHidden()
    {
        if (!IsHiding || View is null) return false;
        IsHiding = false;
        View.Show();
        return true;
    }

    protected void Load()
    {
        Log.Info($"{kind.Tag} Loading {name} ad.");
        View!.Load(Extras);
        _report.Requested();
    }
}
