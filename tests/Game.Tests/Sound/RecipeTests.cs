/*
 * Checks the parts from which sounds and music are made: the loudness and the seam of loops, the
 * leading of voices through chords, the fills in a song and the count of a bar. The tests call
 * these parts directly and need no host, as all of it is plain calculation.
 */
namespace Brackenride.Tests;

public sealed class RecipeTests
{
    [Theory]
    [InlineData("engine-limiter")]
    [InlineData("skid-hard")]
    [InlineData("roll-dirt")]
    public void A_loop_closes_without_a_step_and_is_as_loud_as_the_mix_wants_it(string name)
    {
        var recipe = SoundCatalogue.Effects.Single(r => r.Name == name);

        var tape = Loudness.Finish(recipe.Make(), recipe.Lufs);

        var sound = tape.Left;
        var steps = Enumerable.Range(1, sound.Length - 1).Select(i => Math.Abs(sound[i] - sound[i - 1])).Order().ToArray();
        // Played in a loop, the last sample is followed by the first. That step may be no larger
        // than the step at 99.9 % of the sorted ones, so it can't stand out as a click.
        Assert.True(Math.Abs(sound[0] - sound[^1]) <= steps[(int)(steps.Length * 0.999)]);
        Assert.Equal(recipe.Lufs, Loudness.Of(tape), 0.5);
        Assert.True(sound.Max(Math.Abs) < 0.94f);
    }

    [Fact]
    public void The_chords_of_a_piece_are_led_back_to_its_start()
    {
        var voices = new Harmony("D | Bm7 | G A | D").Voices(3, NotePitch.Of("D3"), NotePitch.Of("D5"));

        // Two settings for each bar, and nobody has to jump.
        Assert.Equal(8, voices.Length);
        // The modulo compares the last setting with the first as well, because the piece is
        // repeated.
        for (var i = 0; i < voices.Length; i++)
            for (var voice = 0; voice < 3; voice++)
                Assert.InRange(Math.Abs(voices[i][voice] - voices[(i + 1) % voices.Length][voice]), 0, 5);
    }

    [Fact]
    public void A_fill_takes_the_place_of_the_last_bar_of_each_part()
    {
        var song = new Song(120, swing: 0, new("theme", "D | G"), new("break", "A | A | D"), new("return", "D | G"));

        // A bar has 16 steps, and the pattern behind ">" replaces the last bar of a part. The
        // theme hits at 0 and 16 + 12 = 28. The return begins after five bars, at 80, and its fill
        // hits at 96 + 12 = 108.
        Assert.Equal([0, 28, 80, 108], Hits("theme return"));
        // Two dots take in the parts between as well: the break adds 32, 48 and, in its own last
        // bar, 64 + 12 = 76.
        Assert.Equal([0, 28, 32, 48, 76, 80, 108], Hits("theme..return"));

        double[] Hits(string parts) =>
            [.. song[parts].SelectMany(static bars => SheetMusic.Rhythm("x............... > ............x...", bars)).Select(static hit => hit.At)];
    }

    [Fact]
    public void A_bar_that_is_not_full_is_an_error() =>
        Assert.Contains("Bar 2 has 15", Assert.Throws<FormatException>(() => SheetMusic.Melody("D5:16 | E5:8 F#5:7")).Message);
}
