namespace Brackenride;

/// <summary>Shows what <see cref="SampleAd"/> has loaded to lie beside the game, and leads back there.</summary>
public sealed class AdsController2 : Component, ICancelHandler
{
    const int Stay = 5000, TimeLarge = 3000;

    public bool OnCancel()
    {
        SceneHistory.LoadLastScene();
        return true;
    }

    protected override void OnStart()
    {
        SampleButtons.Bind("BtnShowBanner", static () =>
        {
            AdsInstances.Ins3?.ShowOverlayByPos("mrec_single_transparent_manual_tfp002002_01", Stay, 0.5f, 0.5f);
            // Without it there would be nothing to hide, or to make large.
            AdsInstances.InsBanner?.ShowBanner("bn", Stay);
        });
        SampleButtons.Bind("BtnHideBanner", static () => AdsInstances.InsBanner?.HideBanner());
        SampleButtons.Bind("BtnShowOverlay",
            static () => AdsInstances.Ins3?.ShowOverlayByPos("mrec_single_transparent_manual_tfp002002_02", Stay, 0.2f, 0));
        SampleButtons.Bind("BtnHideOverlay", static () => AdsInstances.Ins3?.CloseOverlay("mrec_single_transparent_manual_tf005_01"));
        if (SampleButtons.Bind("BtnCount", static () => AdsInstances.InsBanner?.ExpandBanner(TimeLarge)) is { } count)
            count.GetComponentInChildren<Text>()?.Value = "Count: 0";
        else Log.Error("❌ Không tìm thấy button 'BtnCount' trong scene!");
    }
}
