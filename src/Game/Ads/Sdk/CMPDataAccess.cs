using System.Globalization;
using System.Runtime.CompilerServices;

namespace Brackenride;

/// <summary>
/// What a consent service has noted on this machine of the player's choices, under the names that all such services share.
/// Numbers are -1 and texts empty where it has noted nothing.
/// </summary>
public static class CMPDataAccess
{
    const string Standard = "IABTCF_";

    public static int CmpSdkID => Number();
    public static int CmpSdkVersion => Number();
    public static int PolicyVersion => Number();
    public static int PurposeOneTreatment => Number();
    public static int UseNonStandardTexts => Number();
    public static string PublisherCC => Text();
    public static string TCString => Text();
    public static string VendorConsents => Text();
    public static string VendorLegitimateInterests => Text();
    public static string PurposeConsents => Text();
    public static string PurposeLegitimateInterests => Text();
    public static string SpecialFeaturesOptIns => Text();
    public static string PublisherConsent => Text();
    public static string PublisherLegitimateInterests => Text();
    public static string PublisherCustomPurposesConsents => Text();
    public static string PublisherCustomPurposesLegitimateInterests => Text();

    /// <summary>1 where the player has to be asked, 0 where he hasn't.</summary>
    public static int GetGDPRApplicability() => Number("gdprApplies");

    public static string GetPublisherRestrictions(int purpose) => Text("PublisherRestrictions" + purpose.ToString(CultureInfo.InvariantCulture));

    static int Number([CallerMemberName] string name = "") => Preferences.GetInt(Standard + name, -1);

    static string Text([CallerMemberName] string name = "") => Preferences.GetString(Standard + name);
}
