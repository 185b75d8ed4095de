namespace Brackenride.Tests;

/// <summary>An ad network that has an ad for every wish, unless the test says otherwise, and leaves it to the test how each ad ends.</summary>
sealed class ScriptedNetwork : IAdsSdk, IAdConsent
{
    /// <summary>The last ad that covered the game.</summary>
    public ScriptedAd? Shown { get; private set; }

    /// <summary>What was wanted of ads beside the game.</summary>
    public List<string> Wishes { get; } = [];

    /// <summary>
    /// Counts requests as they are made, whether or not an answer follows.
    /// </summary>
    public int Loads { get; private set; }

    public bool HasAds { get; set; } = true;

    /// <summary>When they come, if ever.</summary>
    public Action<Action> Answers { get; init; } = static answer => Tweens.Delay(0, answer).InRealTime();

    public bool CanRequestAds { get; set; } = true;

    public IAdConsent Consent => this;

    public string Status => "Obtained";

    public bool NeedsPrivacyOptions => false;

    public float Density { get; set; } = 1;

    public void UseTestDevices(params ReadOnlySpan<string> ids) { }

    public void Initialize(Action<IReadOnlyDictionary<string, string>?> answer) => Later(() => answer(new Dictionary<string, string>()));

    public void Load(AdKind kind, string unit, Action<IFullScreenAd?, AdError?> answer)
    {
        Loads++;
        Later(() =>
        {
            // `HasAds` is read when the answer is due, not when the ad was requested, so a test
            // can still change it in between.
            if (HasAds) answer(new ScriptedAd(ad => Shown = ad), null);
            else answer(null, new AdError("No fill"));
        });
    }

    public IAdView CreateView(AdKind kind, string unit, AdPlace place, IAdViewListener listener)
    {
        Wishes.Add($"create {kind.Format} {place}");
        return new ScriptedView(this, listener);
    }

    public void Update(string testDevice, bool asInEurope, Action<string?> answer) => Later(() => answer(null));

    /// <summary>
    /// Answers with a text where `Update` and `ShowPrivacyOptions` answer null, which takes callers
    /// down their other path.
    /// </summary>
    public void ShowFormIfRequired(Action<string?> answer) => Later(() => answer("The player has closed the form."));

    public void ShowPrivacyOptions(Action<string?> answer) => Later(() => answer(null));

    public void Reset() { }

    void Later(Action answer) => Answers(answer);

    sealed class ScriptedView(ScriptedNetwork network, IAdViewListener listener) : IAdView
    {
        public void Load(IReadOnlyDictionary<string, string> extras)
        {
            // Extras follow in their own order: one pair k and v gives "load k=v", none gives
            // "load".
            network.Wishes.Add("load" + string.Concat(extras.Select(static e => $" {e.Key}={e.Value}")));
            // Views load successfully whatever `HasAds` says.
            network.Later(() => listener.OnLoaded(new AdResponse("Test")));
        }

        public void Show() => network.Wishes.Add("show");

        public void Hide() => network.Wishes.Add("hide");

        public void Move(AdPlace place) => network.Wishes.Add($"move {place}");

        public void Destroy() => network.Wishes.Add("destroy");
    }

    /// <summary>One ad; it can be shown once.</summary>
    public sealed class ScriptedAd(Action<ScriptedAd> show) : IFullScreenAd
    {
        IFullScreenAdListener? _listener;
        Action<AdReward>? _rewarded;

        public AdResponse Response { get; } = new("Test");

        /// <summary>
        /// The listener is never cleared, so an ad that was shown once stays used up, even after
        /// `Close` or `Fail`.
        /// </summary>
        public bool CanShow => _listener is null;

        public void Show(IFullScreenAdListener listener, Action<AdReward>? rewarded)
        {
            (_listener, _rewarded) = (listener, rewarded);
            show(this);
        }

        public void Destroy() { }

        /// <summary>
        /// Needs an earlier `Show` with a reward callback, otherwise it throws; each call pays
        /// again.
        /// </summary>
        public void Reward() => _rewarded!(new AdReward("coins", 1));

        /// <summary>
        /// Throws unless `Show` has set the listener, as does `Fail`.
        /// </summary>
        public void Close() => _listener!.OnClosed();

        public void Fail() => _listener!.OnFailedToOpen(new AdError("Too late"));
    }
}
