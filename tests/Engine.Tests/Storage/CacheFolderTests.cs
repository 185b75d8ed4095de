/*
 * Checks that cache folders are tidied, made again and kept off a full disk, working on real files
 * in a temporary directory that is deleted after each test.
 */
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
        // Four hours without a start are imitated by the folder's write time. Opening "new" then
        // removes this one, while "running" was opened just now and stays.
        Directory.SetLastWriteTimeUtc(Path.Combine(_all.FullName, "forgotten"), DateTime.UtcNow.AddHours(-4));

        CacheFolder.Open(_all, "new");

        Assert.Equal(["new", "running"], _all.GetDirectories().Select(static d => d.Name).Order());
    }

    [Fact]
    public void A_folder_that_was_cleared_away_meanwhile_is_made_again()
    {
        var cache = CacheFolder.Open(_all, "1");
        Directory.Delete(Path.Combine(_all.FullName, "1"), recursive: true);

        // The cache object outlives its folder, so Write has to make the folder again before it
        // calls back.
        cache.Write("wood", static path => File.WriteAllText(path, "planks"));

        Assert.Equal("planks", cache.Read("wood", File.ReadAllText));
    }

    [Fact]
    public void The_last_room_on_a_disk_is_left_to_what_can_not_be_made_again()
    {
        // No disk has this much room, so nothing is written.
        new CacheFolder(_all.FullName) { RoomForOthers = long.MaxValue }.Write("wood", static path => File.WriteAllText(path, "planks"));
        // The disk may also fill up meanwhile.
        new CacheFolder(_all.FullName).Write("steel", static path =>
        {
            // Write has to remove the half file and keep the exception to itself.
            File.WriteAllText(path, "half a she");
            throw new IOException("No space left on device");
        });

        Assert.Empty(_all.GetFiles());
    }
}
