namespace Brackenride;

// Who takes part besides the player.
public sealed partial class TournamentManager
{
    /// <summary>Places for riders, where a race service numbers them like drives. Ours knows them by their ids.</summary>
    public static int NumberOfProfiles = 1000;

    const int Opponents = 7;

    /// <summary>Brings those who take part.</summary>
    public void GetProfiles(Action<PlayerProfileSimple[]> callback, Action errorCallback) =>
        RaceLink.Ask("getTournamentProfiles", RaceLink.BaseFields, text =>
        {
            if (JsonHelpers.DeserializeObject<PlayerProfileSimple[]>(text) is { } profiles) SendProfiles(callback, profiles);
            else errorCallback();
        }, _ => errorCallback());

    /// <summary>Nobody is there twice, and no place stays empty.</summary>
    public static void SendProfiles(Action<PlayerProfileSimple[]> callback, IEnumerable<PlayerProfileSimple> profiles)
    {
        var riders = profiles.DistinctBy(static p => p.Name).ToList();
        while (riders.Count < Opponents) riders.Add(LocalProfileProvider.GetSimpleRandom());
        callback([.. riders]);
    }

    /// <summary>Lets others meet the player in their tournaments.</summary>
    public static void SaveProfile()
    {
        if (CheckPlayerName(LocalProfileProvider.GetSimple())) FriendListManager.AddProfile();
    }

    public static bool CheckPlayerName(PlayerProfileSimple? profile) => PlayerNames.IsPlain(profile?.Name);

    /// <summary>The player's own place.</summary>
    public int GetProfileSaveIndex() => GetOwnIndex("dsdfsdfs", NumberOfProfiles);

    /// <summary>Somebody else's.</summary>
    public int GetRandomProfileIndex() => GetIndex(GetProfileSaveIndex(), NumberOfProfiles);
}
