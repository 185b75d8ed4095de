/*
 * Checks that the data folder can be claimed once until it is set anew, on a temporary folder.
 */
namespace Brackenride.Engine.Tests;

public sealed class DataFolderTests : IDisposable
{
    readonly string _folder = Path.Combine(Path.GetTempPath(), "data-" + Guid.NewGuid());

    public void Dispose()
    {
        DataFolder.Use(null);
        if (Directory.Exists(_folder)) Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Only_one_game_at_a_time_has_the_players_files()
    {
        DataFolder.Use(_folder);
        Assert.True(DataFolder.TryClaim());
        Assert.False(DataFolder.TryClaim());

        // Choosing the folder again gives up the claim, even for the same path.
        DataFolder.Use(_folder);
        Assert.True(DataFolder.TryClaim());
    }
}
