namespace Brackenride;

/// <summary>What the services remember of the player.</summary>
public static class GlobalData
{
    /// <summary>He has rated the game, and isn't asked again.</summary>
    public static bool Reviewed { get => PlayerPrefHelper.GetBool(nameof(Reviewed)); set => PlayerPrefHelper.SetBool(nameof(Reviewed), value); }

    public static int PlayDay { get => PlayerPrefHelper.GetInt(nameof(PlayDay)); set => PlayerPrefHelper.SetInt(nameof(PlayDay), value); }

    public static bool IsRate { get => PlayerPrefHelper.GetBool(nameof(IsRate)); set => PlayerPrefHelper.SetBool(nameof(IsRate), value); }

    public static int PlayerAge { get => PlayerPrefHelper.GetInt(nameof(PlayerAge)); set => PlayerPrefHelper.SetInt(nameof(PlayerAge), value); }
}
