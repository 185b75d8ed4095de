/*
 * Joins a surface to the sample network's loading: an ad that arrives is drawn first and then
 * reported as loaded, seen and paid, while a failure goes straight to the listener.
 */
namespace Brackenride;

/// <summary>A sample banner or rectangle.</summary>
sealed class SampleAdView(SampleAdsSdk sdk, AdKind kind, AdPlace place, IAdViewListener listener) : IAdView
{
    readonly SampleAdSurface _surface = new(isStrip: kind == AdKind.Banner, place, listener.OnClicked);
    bool _isDestroyed;

    public void Load(IReadOnlyDictionary<string, string> extras) => sdk.Load(
        ad =>
        {
            // The answer comes after a delay, in which the view may have been destroyed; drawing
            // now would put a canvas back after Clear.
            if (_isDestroyed) return;
            _surface.Draw(ad);
            listener.OnLoaded(SampleAdsSdk.Response);
            listener.OnImpression();
            listener.OnPaid(SampleAdsSdk.SmallValue);
        },
        listener.OnLoadFailed);

    public void Show() => _surface.IsHidden = false;

    public void Hide() => _surface.IsHidden = true;

    public void Move(AdPlace place) => _surface.Move(place);

    public void Destroy()
    {
        _isDestroyed = true;
        _surface.Clear();
    }
}
