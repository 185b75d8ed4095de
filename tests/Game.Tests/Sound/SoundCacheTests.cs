/*
 * Checks that a sound is made once, kept in a file and made again when that file can't be read.
 * Fetch does what a start of the game would: it tries the file first and makes the sound only when
 * Read gives null. The recipe counts its calls, which tells the two ways apart.
 */
namespace Brackenride.Tests;

public sealed class SoundCacheTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("brackenride-sounds-").FullName;
    int _timesMade;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_sound_is_made_once_and_then_read_from_its_file()
    {
        var made = Fetch();
        var read = Fetch();

        Assert.Equal(1, _timesMade);
        Assert.Equal(made.Values, read.Values);
        Assert.Single(Directory.GetFiles(_folder));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    [InlineData(1000)]
    public void A_damaged_file_is_replaced_by_a_new_one(int bytesLeft)
    {
        var made = Fetch();
        var file = Directory.GetFiles(_folder).Single();
        // Cuts the file short: to nothing, near its start and further in. The slice throws if the
        // file has fewer bytes than asked for.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..bytesLeft]);

        Assert.Equal(made.Values, Fetch().Values);
        // Only a repaired file keeps the count at 2: one making at first, one after the damage,
        // none here.
        Fetch();

        Assert.Equal(2, _timesMade);
    }

    [Fact]
    public void Without_a_place_to_write_sounds_are_still_made()
    {
        Assert.NotEmpty(SoundLibrary.Make(Recipe(), new CacheFolder(null)).Values);
        // This folder is never created, so writing into it can't succeed. The sound must come back
        // all the same.
        Assert.NotEmpty(SoundLibrary.Make(Recipe(), new CacheFolder(Path.Combine(_folder, "missing"))).Values);
    }

    AudioSamples Fetch()
    {
        // A new cache and a new recipe for each call, so that nothing but the file can carry the
        // sound over.
        var cache = new CacheFolder(_folder);
        return SoundLibrary.Read(Recipe(), cache) ?? SoundLibrary.Make(Recipe(), cache);
    }

    SoundRecipe Recipe() => new("click", -24, () =>
    {
        _timesMade++;
        return InterfaceSounds.Click();
    });
}
