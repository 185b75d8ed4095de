namespace Brackenride;

/// <summary>Tries out how an overlay lies over a place of a page.</summary>
public sealed class TestMonet : Component
{
    internal const string Overlay = "Test1";

    /// <summary>Is dragged to where the ad shall be.</summary>
    public UIDragHandler trans = null!;

    public void LoadAds() => CallAdsManager.InitONA(Overlay);

    public void ShowAds() => CallAdsManager.ShowONA(Overlay, trans.Rect());

    public void HideAds() => CallAdsManager.CloseONA(Overlay);
}
