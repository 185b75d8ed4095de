/*
 * Sends the calls for native ads on to Game3DCore2, while network banners, rewards, rectangles and
 * interstitials are inherited and go to AdsManager. Calls come in through the interface, so
 * IAdsPlatform has to be named again beside the base class: without that they would end in the
 * interface's empty defaults instead of these methods.
 */
namespace Brackenride;

public sealed partial class CallAdsManager
{
    /// <summary>Has all ads. It serves a desktop too, where sample ads stand in for those of a network.</summary>
    public sealed class AndroidAdsPlatform : IosAdsPlatform, IAdsPlatform
    {
        public void StopReloadFS(string group) => Game3DCore2.StopReloadFA(group);

        public void InitBannerNA() => Game3DCore2.InitializeBNNA();

        public void ShowCollapseBanner() => Game3DCore2.ExpandBNNA();

        public void ShowBannerNA() => Game3DCore2.ShowBNNA();

        public void HideBannerNA() => Game3DCore2.HideBNNA();

        public void DestroyBannerNA() => Game3DCore2.ClearBNNA();

        public bool BannerNAReady() => Game3DCore2.IsBNNAReady;

        public void StopReloadBNNA() => Game3DCore2.StopReloadBNNA();

        public bool BNNAIsShowing() => Game3DCore2.BNNAIsShowing;

        public void InitONA(string group) => Game3DCore2.InitializeONA(group);

        public void ShowONA(string pos) => Game3DCore2.ShowONA(pos);

        /// <summary>
        /// The place is worked out once, at this call, and only its two numbers go on: nothing here
        /// follows an element that moves later.
        /// </summary>
        public void ShowONA(string pos, RectTransform objectPos)
        {
            var place = CommonHelper.ObjectToOverlayPos(objectPos);
            Game3DCore2.ShowONA(pos, place.X, place.Y);
        }

        public void ClearONA(string pos) => Game3DCore2.ClearONA(pos);

        public void CloseONA(string pos) => Game3DCore2.CloseONA(pos);

        public bool ONAReady(string pos) => Game3DCore2.IsONAReady(pos);

        public void StopReloadONA(string group) => Game3DCore2.StopReloadONA(group);
    }
}
