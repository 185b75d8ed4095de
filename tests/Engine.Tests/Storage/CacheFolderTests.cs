namespace Brackenride.Engine.Tests;

public sealed class CacheFolderTests : IDisposable
{
    readonly DirectoryInfo _all = Directory.CreateTempSubdirectory("cache");

    public void Dispose() => _all.Delete(recursive: true);

    [Fact]
    public void Files_of_another_version_stay_until_it_has_not_been_started_for_hours()
    {
        CacheFolder.Open(_all, "running").Write("wood", static path => File.WriteAllText(path, "planks"));
        CacheFolder.Open(_all, "forgotten").Write("wood", static path => File.WriteAllText(path, "planks"));
        Directory.SetLastWriteTimeUtc(Path.Combine(_all.FullName, "forgotten"), DateTime.UtcNow.AddHours(-4));

        CacheFolder.Open(_all, "new");

        Assert.Equal(["new", "running"], _all.GetDirectories().Select(static d => d.Name).Order());
    }

    [Fact]
    public void A_folder_that_was_cleared_away_meanwhile_is_made_again()
    {
        var cache = CacheFolder.Open(_all, "1");
        Directory.Delete(Path.Combine(_all.FullName, "1"), recursive: true);

        cache.Write("wood", static path => File.WriteAllText(path, "planks"));

        Assert.Equal("planks", cache.Read("wood", File.ReadAllText));
    }
}
