/*
 * Checks how LocalDataManager keeps the player's data on disk: when it writes, what survives a
 * killed process, a cut-off file or a full disk, and what becomes of values it cannot read. Start
 * opens a game on the test's own folder. Changes are written once frames run or when the host is
 * disposed, so successive using blocks around Start stand for successive runs of the game. Beside
 * the save there can be .new, which is written first, .backup, which holds the save before, and
 * .damaged1, a copy of what was unreadable. TextTableFile lets tests plant odd files and inspect
 * saved ones.
 */
using System.Diagnostics;
using System.Globalization;
using System.Reflection;

namespace Brackenride.Tests;

public sealed class SaveDataTests : IDisposable
{
    /// <summary>What files call the type of their one object.</summary>
    const string ClassName = "LocalDataManager+SerializableData";

    readonly string _folder = Path.Combine(Path.GetTempPath(), "save-" + Guid.NewGuid());

    /// <summary>
    /// No separator is added here; FileName has to bring it for the file to lie inside the folder.
    /// </summary>
    string FilePath => _folder + LocalDataManager.FileName;

    public void Dispose()
    {
        if (Directory.Exists(_folder)) Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_new_player_starts_with_the_defaults()
    {
        using var game = Start();
        var data = LocalDataManager.Instance;

        Assert.Equal(0, data.Coins);
        Assert.Equal(500, data.Trophies);
        Assert.Equal(1, data.PlayerLevel);
        Assert.Equal([(int)Bike.DirtBike], data.PlayerBikes);
        Assert.Equal(-1, data.EventProgressData.ID);
        Assert.Equal(1920, data.ChosenResolution.w);
        Assert.Equal(DateTime.MinValue, data.LastFreeTicketReceivedTime);
        Assert.Null(data.PlayerOwnedHeadItems);
        // Reading defaults is no change, so no file may appear even after some frames.
        game.RunFrames(3);
        Assert.False(File.Exists(FilePath));
    }

    [Fact]
    public void A_thousand_changes_in_one_frame_cost_one_write()
    {
        using var game = Start();
        for (var i = 0; i < 1000; i++) LocalDataManager.Instance.Trophies = i;
        Assert.False(File.Exists(FilePath));

        game.RunFrames(2);

        Assert.True(File.Exists(FilePath));
        // A second write would have left a backup.
        game.RunFrames(3);
        Assert.False(File.Exists(FilePath + ".backup"));
    }

    [Fact]
    public void A_normal_end_keeps_what_was_earned_in_the_last_frame()
    {
        using (Start())
        {
            var data = LocalDataManager.Instance;
            // No frame runs after these changes, so disposing the host is what has to save them.
            // The 5 gems are kept as 500 coins.
            data.ModifyCurrency(5, Currency.Gems);
            data.LevelTimes = [12.34f, 5];
            data.LevelGemRewards = new() { ["3"] = "wy" };
            data.LevelProgressRewardsClaimed = new() { [7] = true };
            data.DailyTournamentRewardsReceived = [new DateTime(2026, 4, 5, 6, 7, 8, DateTimeKind.Utc)];
            data.Friends = [new() { ID = "a", Profile = new() { Name = "Zoë 🏍", Items = [1, 2] } }];
        }

        using (Start())
        {
            var data = LocalDataManager.Instance;
            Assert.Equal(500, data.Coins);
            Assert.Equal([12.34f, 5], data.LevelTimes);
            Assert.Equal("wy", data.LevelGemRewards!["3"]);
            Assert.True(data.LevelProgressRewardsClaimed![7]);
            Assert.Equal(new DateTime(2026, 4, 5, 6, 7, 8, DateTimeKind.Utc), data.DailyTournamentRewardsReceived[0]);
            Assert.Equal(DateTimeKind.Utc, data.DailyTournamentRewardsReceived[0].Kind);
            Assert.Equal("Zoë 🏍", data.Friends[0].Profile!.Name);
        }
    }

    [Fact]
    public void What_other_objects_save_in_their_own_end_is_kept()
    {
        // LastWords sets Trophies while the game is being torn down, so the last save must come
        // after the other objects' OnDestroy, and Instance must still work then.
        using (Start()) new SceneObject("late").AddComponent<LastWords>();
        using (Start()) Assert.Equal(7, LocalDataManager.Instance.Trophies);
    }

    [Fact]
    public void An_older_file_loads_with_unknown_keys_and_junk_behind_its_end_and_keeps_the_unknown_ones()
    {
        var keys = new[] { "fromAnotherVersion", "perse", "PlayerLevel" };
        // Trophies are kept under the key perse. The three values are one under an unknown key, a
        // good one and one that can't be parsed.
        var file = TextTableFile.Encode(ClassName, "Any", keys, ["{\"a\":[1]}", "731", "no number"]);
        Directory.CreateDirectory(_folder);
        File.WriteAllBytes(FilePath, [.. file, 6, 1, 2, 3, 255]);
        using var log = new LogRecorder();

        using (Start())
        {
            Assert.Equal(731, LocalDataManager.Instance.Trophies);
            // Values are parsed when they are asked for, not when the file is loaded: nothing is
            // logged until PlayerLevel is read, which then falls back to 1.
            Assert.Empty(log.Lines);
            Assert.Equal(1, LocalDataManager.Instance.PlayerLevel);
            Assert.True(log.Has("ERROR PARSING DATA: PlayerLevel"));
            LocalDataManager.Instance.Trophies = 5;
        }

        var (savedKeys, savedValues) = TextTableFile.Decode(ClassName, File.ReadAllBytes(FilePath));
        Assert.Equal(keys, savedKeys.AsEnumerable());
        // Saving Trophies rewrites the whole file, yet the unknown key and the unreadable text are
        // carried over word for word and in the old order.
        Assert.Equal(["{\"a\":[1]}", "5", "no number"], savedValues.AsEnumerable());

        // What this version can't read is replaced only when there is a copy.
        using (Start()) LocalDataManager.Instance.PlayerLevel = LocalDataManager.Instance.PlayerLevel + 1;
        Assert.Equal("no number", TextTableFile.Decode(ClassName, File.ReadAllBytes(FilePath + ".damaged1")).Item2[2]);
    }

    [Fact]
    public void What_this_version_cannot_read_is_kept_even_when_only_the_backup_was_left()
    {
        Directory.CreateDirectory(_folder);
        // There is no main file, so the data comes from the backup. The copy in .damaged1 must
        // then hold the backup's contents.
        File.WriteAllBytes(FilePath + ".backup", TextTableFile.Encode(ClassName, "Any", ["PlayerLevel"], ["no number"]));

        using (Start()) LocalDataManager.Instance.PlayerLevel = LocalDataManager.Instance.PlayerLevel + 1;

        Assert.Equal("no number", TextTableFile.Decode(ClassName, File.ReadAllBytes(FilePath + ".damaged1")).Item2[0]);
    }

    [Fact]
    public void The_file_has_the_layout_that_other_readers_know()
    {
        var file = TextTableFile.Encode("C", "L", ["k"], ["é"]);

        // Writing and reading back would still pass if Encode and Decode changed together;
        // comparing with fixed bytes shows any change that would shut out existing files.
        Assert.Equal(
        [
            0, 1, 0, 0, 0, 255, 255, 255, 255, 1, 0, 0, 0, 0, 0, 0, 0,
            12, 2, 0, 0, 0, 1, (byte)'L',
            5, 1, 0, 0, 0, 1, (byte)'C', 2, 0, 0, 0,
            4, (byte)'K', (byte)'e', (byte)'y', (byte)'s', 6, (byte)'V', (byte)'a', (byte)'l', (byte)'u', (byte)'e', (byte)'s', 6, 6, 2, 0, 0, 0,
            9, 3, 0, 0, 0,
            9, 4, 0, 0, 0,
            17, 3, 0, 0, 0, 1, 0, 0, 0, 6, 5, 0, 0, 0, 1, (byte)'k',
            17, 4, 0, 0, 0, 1, 0, 0, 0, 6, 6, 0, 0, 0, 2, 0xc3, 0xa9,
            11,
        ], file);
    }

    [Fact]
    public void A_file_that_was_cut_off_anywhere_costs_at_most_the_last_change()
    {
        SaveTrophies(700);
        SaveTrophies(800);
        var whole = File.ReadAllBytes(FilePath);
        var backup = File.ReadAllBytes(FilePath + ".backup");

        // The two saves leave 800 in the file and 700 in the backup. Each cut, from the empty file
        // on in steps of 13 bytes, has to be recognised as damaged, kept as .damaged1 and answered
        // with the backup's 700.
        for (var length = 0; length < whole.Length; length += 13)
        {
            File.WriteAllBytes(FilePath, whole[..length]);
            // Written anew each round, because the run before may have changed it.
            File.WriteAllBytes(FilePath + ".backup", backup);
            using (Start()) Assert.Equal(700, LocalDataManager.Instance.Trophies);
            Assert.Equal(whole[..length], File.ReadAllBytes(FilePath + ".damaged1"));
            // Deleted so that the next damaged copy gets number 1 again.
            File.Delete(FilePath + ".damaged1");
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_full_disk_is_reported_once_and_the_change_is_written_as_soon_as_there_is_room(bool isRoomMade)
    {
        // /dev/full, which refuses writes as if the disk were full, is a Linux device. Elsewhere
        // the test passes without checking anything.
        if (!OperatingSystem.IsLinux()) return;
        SaveTrophies(700);
        using var log = new LogRecorder();
        var reports = 0;
        using (var game = Start())
        {
            LocalDataManager.SaveFailed += () => reports++;
            for (var trophies = 800; trophies <= 802; trophies++)
            {
                // The save is written to .new first, so a link there makes it fail. A failed try
                // may or may not leave the link behind, and a new one can't be made over it, so it
                // is deleted before each change.
                File.Delete(FilePath + ".new");
                File.CreateSymbolicLink(FilePath + ".new", "/dev/full");
                LocalDataManager.Instance.Trophies = trophies;
                game.RunFrames(3);
            }
            Assert.Equal(1, reports);
            Assert.Contains(log.Lines, l => l.Level == LogLevel.Exception);
            if (isRoomMade)
            {
                // No further change is made and the test leaves the link alone, so only a retry by
                // the game itself can bring 802 into the file.
                game.RunFrames(1100);
                Assert.Contains("802", TextTableFile.Decode(ClassName, File.ReadAllBytes(FilePath)).Item2);
            }
        }

        using (Start()) Assert.Equal(802, LocalDataManager.Instance.Trophies);
    }

    [Fact]
    public void Killing_the_game_at_any_moment_loses_nothing_that_was_written()
    {
        var random = new Random(1);
        for (var round = 0; round < 12; round++)
        {
            using var writer = Process.Start(new ProcessStartInfo("dotnet", [typeof(SaveWriter).Assembly.Location, _folder])
                { RedirectStandardOutput = true })!;
            var written = 0;
            // Reads 1 to 7 numbers, then waits up to 11 ms, so that the kill hits different
            // moments of the writer's work.
            for (var i = random.Next(1, 8); i > 0; i--) written = Number(writer.StandardOutput.ReadLine());
            Thread.Sleep(random.Next(0, 12));
            writer.Kill();
            writer.WaitForExit();
            while (writer.StandardOutput.ReadLine() is { } line) written = Number(line);

            using (Start())
            {
                var data = LocalDataManager.Instance;
                // The writer may be killed after a save but before its number is printed, so one
                // more than the last printed number is allowed. The other two values must match
                // the experience that was loaded, which shows that no save is mixed from two
                // states. The history's length, up to 4 * 300,000, makes some saves large.
                Assert.InRange(data.PlayerExperience, written, written + 1);
                Assert.Equal(data.PlayerExperience, data.LastShownPlayerExperience);
                Assert.Equal(data.PlayerExperience % 5 * 300_000, data.RankedMatchHistory.Length);
            }
            Assert.Empty(Directory.GetFiles(_folder, "*damaged*"));
        }

        static int Number(string? line) => int.Parse(line!, CultureInfo.InvariantCulture);
    }

    [Fact]
    public void Clearing_erases_progress_and_settings_but_only_when_meant()
    {
        using var game = Start();
        LocalDataManager.Instance.Trophies = 9;
        PlayerPrefsHelper.UseGhosts = true;

        LocalDataManager.Instance.ClearData();
        Assert.Equal(9, LocalDataManager.Instance.Trophies);

        LocalDataManager.Instance.ClearData(reallyDelete: true);
        Assert.Equal(500, LocalDataManager.Instance.Trophies);
        Assert.False(PlayerPrefsHelper.UseGhosts);
    }

    [Fact]
    public void What_could_not_be_read_is_erased_with_all_else()
    {
        Directory.CreateDirectory(_folder);
        File.WriteAllBytes(FilePath, TextTableFile.Encode(ClassName, "Any", ["fffisdoaodkoasd", "FriendNewsMark"], ["?", "7"]));
        using var game = Start();
        Assert.Empty(LocalDataManager.Instance.Friends);

        // Erasing must also drop the unreadable Friends value. If it stayed, setting Friends below
        // would leave a damaged copy.
        LocalDataManager.Instance.ClearData(reallyDelete: true);
        LocalDataManager.Instance.FriendNewsMark = 9;
        Assert.Equal(9, LocalDataManager.Instance.FriendNewsMark);
        LocalDataManager.Instance.Friends = [];
        Assert.Empty(Directory.GetFiles(_folder, "*damaged*"));
    }

    [Fact]
    public void Every_value_is_written_and_read_under_the_key_that_players_files_have()
    {
        // DeclaredOnly leaves out what a base class brings. The count guards against a list that
        // came out empty, with which the comparisons below would prove nothing.
        var properties = typeof(LocalDataManager).GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly);
        Assert.True(properties.Length >= 56);
        // Setting a property to its own value must still record it, so that the file ends up with
        // each key, in the order of the properties.
        using (Start())
            foreach (var property in properties) property.SetValue(LocalDataManager.Instance, property.GetValue(LocalDataManager.Instance));

        var (keys, _) = TextTableFile.Decode(ClassName, File.ReadAllBytes(FilePath));
        // A renamed property fails here unless KeyOf maps it to the key it had, which keeps
        // existing saves readable.
        Assert.Equal(properties.Select(KeyOf), keys);

        // Each value that can't be read is reported with its key.
        File.WriteAllBytes(FilePath, TextTableFile.Encode(ClassName, "Any", keys!, [.. keys.Select(static _ => "?")]));
        using var log = new LogRecorder();
        using (Start())
            foreach (var property in properties) property.GetValue(LocalDataManager.Instance);
        Assert.Equal(properties.Select(static p => "ERROR PARSING DATA: " + KeyOf(p)),
            log.Errors.Where(static e => e.StartsWith("ERROR PARSING", StringComparison.Ordinal)));
    }

    /// <summary>Most values are kept under their own names.</summary>
    static string KeyOf(PropertyInfo property) => property.Name switch
    {
        "TotalGemsGained" => "TotalGems",
        "Trophies" => "perse",
        "NegativeTrophiesInCaseOfRageQuit" => "sdfsfsdfkldfk",
        "PlayfabId" => "sdofkfksof",
        "PlayfabCustomID" => "jjjjjsad",
        "UsePlayfabData" => "asdggksnmqwdkasasfdakf",
        "CountryCode" => "maaKoodi",
        "SelectedBodyType" => "BodyType",
        "LevelStarsSecondRound" => "LevelStarsSR",
        "LevelTimesSecondRound" => "LevelTimesSR",
        "LevelProgressRewardsClaimed" => "LevelRewardsClaimed",
        "PlayerBikes" => "dghrghrfh",
        "Friends" => "fffisdoaodkoasd",
        "FriendIdsWithDefaultProfile" => "afijfoijaoiefjoi",
        "ShouldInitializeFriendList" => "sfiseofkosekf",
        "FriendlyChallenges" => "challlllllllenge",
        "SentChallengesMatchHistory" => "FriendlyMatchHistory",
        "ReceivedChallengesMatchHistory" => "FriendlyMatchHistoryReceived",
        "PvPWinLossData" => "winLossData",
        "RankedMatchHistory" => "RankedMatchHistory2",
        "EventProgressData" => "eventProgressData",
        "LastFreeTicketReceivedTime" => "lololololooooool",
        "DailyTournamentRewardsReceived" => "traalaalaaaaaa",
        var name => name,
    };

    void SaveTrophies(int trophies)
    {
        using (Start()) LocalDataManager.Instance.Trophies = trophies;
    }

    sealed class LastWords : Component
    {
        protected override void OnDestroy() => LocalDataManager.Instance.Trophies = 7;
    }

    /// <summary>
    /// The caller must dispose the host before starting another on the same folder. No frame is
    /// run, so Instance has to be ready as soon as the component is added.
    /// </summary>
    HeadlessHost Start()
    {
        var host = new HeadlessHost(_folder);
        new SceneObject("data").AddComponent<LocalDataManager>();
        return host;
    }
}
