namespace Brackenride;

/// <summary>The ad units of a core, named as they are sent. Without its ad unit a kind of ad never loads.</summary>
public class AdmobConfigs
{
    public string admob_idAO = "", admob_idRW = "", admob_idBN = "", admob_idMREC = "";
    public InterstitialInfo[] interstitialInfos = [];

    public static AdmobConfigs CreateDefault() => new() { interstitialInfos = [InterstitialInfo.CreateDefault()] };
}
