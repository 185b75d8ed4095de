/*
 * Gives consent at the first Update, shortly after the call, and keeps it until Reset; the sample
 * network fails each load without it.
 */
namespace Brackenride;

/// <summary>Knows a player who agrees to all ads as soon as somebody asks.</summary>
sealed class SampleConsent : IAdConsent
{
    public bool CanRequestAds { get; private set; }

    public string Status => CanRequestAds ? "Obtained" : "Unknown";

    public bool NeedsPrivacyOptions => false;

    public void Update(string testDevice, bool asInEurope, Action<string?> answer) => SampleAdsSdk.Later(() =>
    {
        // Set before the answer, so that whoever receives it can ask for ads at once.
        CanRequestAds = true;
        answer(null);
    });

    public void ShowFormIfRequired(Action<string?> answer) => SampleAdsSdk.Later(() => answer(null));

    public void ShowPrivacyOptions(Action<string?> answer) => SampleAdsSdk.Later(() => answer(null));

    public void Reset() => CanRequestAds = false;
}
