/*
 * Rings coins, glass and mallet notes for things collected, each on a stereo Tape that ends in
 * Reverb.Place. Melodic lines advance by a running time, while loose coins and sparks get theirs
 * from a seeded SoundDice. Coin and Coins share Clink, which strikes the one Disc body.
 */
namespace Brackenride;

/// <summary>Things that a rider picks up or is given.</summary>
public static class PickupSounds
{
    /// <summary>A minted disc: two of them ring against each other.</summary>
    static readonly ResonantBody Disc = new(
        new(4180, 0.42, 1), new(4265, 0.38, 0.7), new(7120, 0.30, 0.75), new(7310, 0.28, 0.5),
        new(9980, 0.2, 0.5), new(12650, 0.15, 0.35), new(15100, 0.1, 0.2));

    /// <summary>A hidden thing found: glass steps upwards and a soft chord that stays.</summary>
    public static Tape Collectible()
    {
        var tape = new Tape(2, stereo: true);
        var at = 0.0;
        foreach (var note in new[] { "F#5", "A5", "B5", "E6", "F#6" })
        {
            // The time steers the pan: the glass moves from -0.4 to 0.28 while the celesta goes
            // from 0.3 to -0.04, so they cross on the way up.
            tape.Lay(at, Mallets.Glass(NotePitch.Of(note), 0.7), 0.4, -0.4 + at * 2);
            tape.Lay(at, Mallets.Celesta(NotePitch.Of(note), 0.7), 0.5, 0.3 - at);
            at += 0.085;
        }
        // The chord has a fixed start, 20 ms after the last step at 0.34 s; changing the pace
        // above doesn't move it.
        foreach (var note in new[] { "D5", "A5", "E6" })
            tape.Lay(0.36, Mallets.Vibraphone(NotePitch.Of(note), 0.6), 0.4);
        return Reverb.Place(tape, 0.3, 0.8, 1.7, 7000);
    }

    public static Tape Coin()
    {
        var dice = new SoundDice(161);
        return Reverb.Place(new Tape(0.6, stereo: true)
            .Lay(0, Clink(dice, 1), 0.5, -0.1)
            .Lay(0.045, Clink(dice, 1.06), 0.35, 0.15)
            .Lay(0.004, Mallets.Glockenspiel(NotePitch.Of("A6"), 0.7), 0.45), 0.08, 0.4, 0.4, 9000);
    }

    /// <summary>A handful into a tin, with a rising line on top.</summary>
    public static Tape Coins()
    {
        var dice = new SoundDice(162);
        var tape = new Tape(1.1, stereo: true);
        // The power crowds the coins towards the start: a draw of 0.5 falls at 0.28 s of 0.75.
        for (var i = 0; i < 26; i++)
            tape.Lay(0.75 * Math.Pow(dice.Between(0, 1), 1.4), Clink(dice, dice.Around(0.10)), dice.Between(0.12, 0.5), dice.Between(-0.7, 0.7));
        var at = 0.0;
        // The time is raised before it is used, so the line starts at 0.07 s and ends at 0.28 s.
        foreach (var note in new[] { "D6", "F#6", "A6", "D7" }) tape.Lay(at += 0.07, Mallets.Glockenspiel(NotePitch.Of(note), 0.7), 0.35);
        return Reverb.Place(tape, 0.1, 0.4, 0.5, 9000);
    }

    public static Tape Gems()
    {
        var dice = new SoundDice(163);
        var tape = new Tape(1.2, stereo: true);
        var at = 0.0;
        foreach (var note in new[] { "B5", "E6", "F#6", "B6" })
        {
            tape.Lay(at, Mallets.Glass(NotePitch.Of(note), 0.9), 0.5, dice.Between(-0.5, 0.5));
            at += 0.06;
        }
        // Pitches are drawn between semitones, from 5 below B7 to 7 above, so the sparks form no
        // tune.
        for (var i = 0; i < 12; i++)
            tape.Lay(dice.Between(0.05, 0.6), Mallets.Glass(NotePitch.Of("B7") + dice.Between(-5, 7), 0.5), 0.07, dice.Between(-0.9, 0.9));
        return Reverb.Place(tape, 0.2, 0.5, 1, 10000);
    }

    static float[] Clink(SoundDice dice, double pitch) => Disc.Strike(0.000008, pitch, dice: dice);
}
