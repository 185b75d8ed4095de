namespace Brackenride;

/// <summary>Finds out whether the player agrees to ads that know him.</summary>
public sealed class GoogleMobileAdsConsentController(IAdConsent consent)
{
    public bool CanRequestAds => consent.CanRequestAds;

    /// <summary>Asks only who hasn't answered yet. Calls back with what went wrong, or with null.</summary>
    public void GatherConsent(Action<string?> onComplete)
    {
        Log.Info("Gathering consent.");
        consent.Update(AdmobMediation.GetDeviceId(), asInEurope: TF_SETUP.Ins is { UseAdmobTestID: true }, error =>
        {
            UpdatePrivacyButton();
            if (error is not null || consent.CanRequestAds) End(error, onComplete);
            else consent.ShowFormIfRequired(formError =>
            {
                UpdatePrivacyButton();
                End(formError, onComplete);
            });
        });
    }

    /// <summary>Lets the player change his mind.</summary>
    public void ShowPrivacyOptionsForm(Action<string?> onComplete)
    {
        Log.Info("Showing privacy options form.");
        consent.ShowPrivacyOptions(error =>
        {
            UpdatePrivacyButton();
            End(error, onComplete);
        });
    }

    public void ResetConsentInformation()
    {
        consent.Reset();
        UpdatePrivacyButton();
    }

    void UpdatePrivacyButton() => Log.Info("[Admob UMP] Update Privacy Button: " + consent.NeedsPrivacyOptions);

    static void End(string? error, Action<string?> onComplete)
    {
        onComplete(error);
        if (!string.IsNullOrEmpty(error)) Log.Error("[Admob UMP] Error with message: " + error);
    }
}
