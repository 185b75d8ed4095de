/*
 * Checks that packed sound survives a trip through a file closely enough, and that a damaged file
 * is refused. PackedSound packs and writes to a temporary file, and PackedSamples unpacks
 * stretches of what is read back, which are compared with the source samples.
 */
namespace Brackenride.Engine.Tests;

public sealed class PackedSoundTests : IDisposable
{
    readonly string _file = Path.GetTempFileName();

    public void Dispose() => File.Delete(_file);

    [Fact]
    public void Packed_music_sounds_as_before_also_where_it_begins_anew()
    {
        // A length that no packet divides, and tones that go round without a seam.
        const int frames = AudioClip.Rate + 1234;
        // 220 cycles on the left and 331 on the right fit the length exactly, so the end runs on
        // into the beginning.
        var music = new AudioSamples([.. Enumerable.Range(0, frames * 2)
            .Select(static i => (short)(9000 * MathF.Sin(MathF.Tau * i / 2 * (i % 2 == 0 ? 220 : 331) / frames)))], 2);
        PackedSound.Pack(music).Write(_file);
        var packed = new PackedSamples(PackedSound.Read(_file)!);

        Assert.InRange(new FileInfo(_file).Length, 1, music.Values.Length * sizeof(short) / 5);
        // The order matters: 700 continues the stretch before it, frames - 900 jumps, frames - 200
        // runs over the end into the first 500 frames, 500 goes on from there, and the last one
        // jumps again.
        foreach (var from in (int[])[0, 700, frames - 900, frames - 200, 500, 30_000])
        {
            packed.Unpack(from, 700);
            var stretch = Enumerable.Range(from, 700).Select(static frame => frame % frames);
            var error = stretch.Average(frame => Math.Abs(music.Values[frame * 2 + 1] - packed.Values[packed.PlaceOf(frame) + 1]));
            // A shift by a single sample would make three times as much.
            Assert.InRange(error, 0, 120);
        }
    }

    [Theory]
    [InlineData(10)]
    [InlineData(2000)]
    public void A_file_that_was_cut_off_counts_as_missing(int bytesLeft)
    {
        PackedSound.Pack(new AudioSamples(new short[AudioClip.Rate], 1)).Write(_file);
        var whole = File.ReadAllBytes(_file);
        // Shows that the whole file can be read, so that null afterwards is due to the cut.
        Assert.NotNull(PackedSound.Read(_file));

        // Silence may pack into fewer than 2000 bytes; the minimum makes sure that at least one
        // byte is missing.
        File.WriteAllBytes(_file, whole[..Math.Min(bytesLeft, whole.Length - 1)]);

        Assert.Null(PackedSound.Read(_file));
    }
}
