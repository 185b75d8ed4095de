/*
 * Checks that opponent searches still succeed after the account was deleted, and that a player
 * racing alone isn't offered his own ranked drives. The tests open the menu on a temporary folder,
 * start searches and count the answers in callbacks. Frames are run after the searches, so that
 * the answers have come in before the totals are compared.
 */
namespace Brackenride.Tests;

/// <summary>There is always somebody to race, and never oneself.</summary>
public sealed class CompanyTests : IDisposable
{
    /// <summary>By this paint the player's own drives are known, whatever their rider is called.</summary>
    const int OwnPaint = 77;

    readonly string _folder = Directory.CreateTempSubdirectory("company-").FullName;

    /// <summary>
    /// The static link is cleared so that a later test doesn't inherit this one's server. By now
    /// the using declarations in the test have closed game and server, and the folder can go.
    /// </summary>
    public void Dispose()
    {
        RaceLink.Server = null;
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_an_account_was_deleted_each_search_finds_somebody(bool isFar)
    {
        // Declared before the game and thus disposed after it, so the server outlives its client.
        using var server = isFar ? TestServer.Start(Path.Combine(_folder, "server.db"), calls: 10_000).Join() : null;
        using var game = TestMenu.Open(_folder);
        LevelDataManager.Instance.UnlockAllLevels();
        var races = TournamentManager.Instance!;
        (int Tournament, int Round)[] rounds = [(0, 0), (0, 2), (1, 0), (1, 1)];
        // Others wait in the places behind.
        Opponents.Leave("event", 1, EventDataManager.Instance!.GetCurrentEvent().Levels);
        Opponents.Leave("_0_1000", 1, LevelDataManager.Instance.NormalLevels.Select(static l => l.ID));
        foreach (var (tournament, round) in rounds) Opponents.Leave($"t{tournament}r{round}", 2, races.GetTournamentLevelId(tournament, round));
        game.RunFrames(120);

        var isDeleted = false;
        FriendListManager.DeleteAccount(() => isDeleted = true, null);
        game.RunUntil(() => isDeleted, seconds: 5);
        EventDataManager.RefreshLevelAmounts();
        RankedManager.Instance.CheckTrophyRangesOnFirebase();
        races.RefreshTournament();
        game.RunFrames(10);

        var (found, missed) = (0, 0);
        for (var search = 0; search < 30; search++)
        {
            EventDataManager.Instance.GetEventReplay(_ => found++, () => missed++);
            RankedManager.Instance.GetRankedDrive(_ => found++, () => missed++);
            // Thirty searches over four rounds ask the first two rounds eight times and the others
            // seven. With three searches a turn, ninety answers are due.
            var (tournament, round) = rounds[search % rounds.Length];
            races.GetTournamentDrive(tournament, round, _ => found++, () => missed++);
            game.RunFrames(3);
        }
        Assert.Equal((90, 0), (found, missed));
    }

    [Fact]
    public void Whoever_races_alone_for_trophies_never_meets_himself()
    {
        using var game = TestMenu.Open(_folder);
        LevelDataManager.Instance.UnlockAllLevels();
        var (ranked, met, own) = (RankedManager.Instance, 0, 0);
        game.RunUntil(() => ranked.IsInitialized, seconds: 5);

        for (var race = 0; race < 300; race++)
        {
            // Trophies climb from 500 to 4985, so the search is tried over a wide range.
            LocalDataManager.Instance.Trophies = 500 + race * 15;
            // The opponent found is repainted as the player's own drive, at his present trophies,
            // and saved. Later searches therefore have own drives to avoid, and one that came back
            // would be known by its paint.
            ranked.GetRankedDrive(opponent =>
            {
                met++;
                if (opponent.BikeSkin == OwnPaint) own++;
                (opponent.Profile, opponent.BikeSkin, opponent.Trophies) = (LocalProfileProvider.GetSimple(), OwnPaint, LocalDataManager.Instance.Trophies);
                LevelController.Instance.SetLevelIndex(opponent.LevelId);
                ranked.SaveRankedDriveIfNeeded(opponent);
            }, static () => { });
            game.RunFrames(3);
        }

        Assert.Equal((300, 0), (met, own));
    }
}
