/*
 * Checks which pieces of music the shelf keeps in memory, which it reads back from files and how
 * often it has to make one. Each piece is a clip whose recipe counts its calls and can run a
 * callback, so a test can look at the shelf in the middle of its work. Stock makes what is missing
 * and fills the cache folder, and Play then brings in one piece and lets go of the others.
 */
namespace Brackenride.Tests;

public sealed class MusicShelfTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("brackenride-music-").FullName;
    readonly AudioClip _menu = new("menu"), _forest = new("forest"), _sea = new("sea");
    int _timesMade;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task Only_the_piece_that_plays_is_in_memory()
    {
        var shelf = Shelf();
        await shelf.Play(_menu);
        shelf.Stock(new CacheFolder(_folder), first: _menu);
        Assert.Equal((true, false, false), InMemory);

        await shelf.Play(_sea);
        Assert.Equal((false, false, true), InMemory);
        // Three pieces and three makings: the sea was read from its file, and the menu, made
        // before the stocking, was not made twice.
        Assert.Equal(3, _timesMade);
    }

    [Fact]
    public void While_all_music_is_made_anew_levels_choose_among_what_is_there_or_comes_next()
    {
        var atHand = new List<(bool, bool, bool)>();
        MusicShelf shelf = null!;
        // The callback runs while a piece is being made. The variable is declared before, because
        // the lambda needs the shelf that is created with it.
        shelf = Shelf(() => atHand.Add((shelf.IsAtHand(_menu), shelf.IsAtHand(_forest), shelf.IsAtHand(_sea))));

        shelf.Stock(new CacheFolder(_folder), first: _sea);

        // The piece in the making counts as at hand already. The first one named is the sea, the
        // rest follow in the order of the dictionary.
        Assert.Equal([(false, false, true), (true, false, true), (true, true, true)], atHand);
    }

    [Fact]
    public async Task A_piece_whose_file_is_gone_is_made_again_and_nobody_waits_for_it()
    {
        var isAnswering = false;
        MusicShelf shelf = null!;
        // Asks from another thread, since a lock held by the making thread would let that thread
        // itself pass. The answer of the last making counts, which is that of the forest.
        shelf = Shelf(() => isAnswering = Task.Run(() => shelf.IsAtHand(_sea)).Wait(TimeSpan.FromSeconds(5)));
        shelf.Stock(new CacheFolder(_folder), first: _menu);
        File.Delete(Path.Combine(_folder, "forest.packed"));

        await shelf.Play(_forest);

        Assert.True(isAnswering);
        Assert.Equal((false, true, false), InMemory);
        // Three for the stock and one more for the lost file.
        Assert.Equal(4, _timesMade);
    }

    [Fact]
    public async Task Without_a_place_for_files_all_music_stays_in_memory()
    {
        var shelf = Shelf();
        shelf.Stock(new CacheFolder(null), first: _menu);
        await shelf.Play(_sea);

        Assert.Equal((true, true, true), InMemory);
        Assert.Equal(3, _timesMade);
    }

    (bool, bool, bool) InMemory => (_menu.IsReady, _forest.IsReady, _sea.IsReady);

    MusicShelf Shelf(Action? onMake = null) => new(new[] { _menu, _forest, _sea }.ToDictionary(static c => c, c => new SoundRecipe(c.Name, -20, () =>
    {
        _timesMade++;
        onMake?.Invoke();
        return InterfaceSounds.Click();
    })));
}
