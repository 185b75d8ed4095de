/*
 * Builds tyre noises by sending short pulses and noise through resonant bodies and mixing the
 * layers on a Tape. The public methods only choose the numbers; Roll, Land and Skid do the work.
 * Roll and Skid return looping tapes, so their noise and filters are told to loop too, while Land
 * returns one blow with outdoor reverb. Each call starts its own SoundDice from a fixed seed, so
 * adding, removing or reordering a draw shifts the later draws of that sound.
 */
namespace Brackenride;

/// <summary>
/// What the tyres do on planks, earth and steel: rolling, landing, sliding.
/// Rolling loops are made at 10 m/s; the game plays them at pitch = speed / 10, from 0.6 to 1.6.
/// </summary>
public static class GroundSounds
{
    /// <summary>A hollow deck of planks on trestles.</summary>
    static readonly ResonantBody Planks = new(
        new(92, 0.17, 0.7), new(148, 0.17, 0.9), new(231, 0.15, 1), new(318, 0.12, 0.85), new(467, 0.10, 0.8),
        new(655, 0.08, 0.62), new(910, 0.06, 0.5), new(1320, 0.042, 0.4), new(1900, 0.030, 0.3), new(2750, 0.020, 0.2));

    /// <summary>
    /// Shared by RollDirt and both dirt landings, so a change here is heard in three sounds.
    /// </summary>
    static readonly ResonantBody Earth = new(
        new(74, 0.10, 0.5), new(112, 0.08, 0.8), new(178, 0.06, 0.9), new(290, 0.04, 0.8), new(460, 0.028, 0.6), new(760, 0.018, 0.4));

    /// <summary>A steel grid deck: many modes that don't belong together.</summary>
    static readonly ResonantBody Steel = ResonantBody.Dense(3, 46, 130, 9500, 1.0, -0.08);

    /// <summary>
    /// Struck only in Land, once per wheel and together with the deck.
    /// </summary>
    static readonly ResonantBody Tyre = new(new(71, 0.14, 0.9), new(126, 0.10, 0.8), new(214, 0.07, 0.6), new(360, 0.04, 0.35));

    /// <summary>
    /// Seams are counted per loop: 2 seconds at 10 m/s is 20 m, so 34 seams lie about 0.59 m apart
    /// and RollMetal's 20 lie 1 m apart.
    /// </summary>
    public static Tape RollWood() => Roll(Planks, tap: 0.0005, seams: 34, seamWeight: 1, hum: 0.16, grit: 0.20, gritHz: 1700, seed: 61);
    public static Tape RollDirt() => Roll(Earth, tap: 0.0012, seams: 0, seamWeight: 0, hum: 0.06, grit: 0.5, gritHz: 1900, seed: 62);
    public static Tape RollMetal() => Roll(Steel, tap: 0.00022, seams: 20, seamWeight: 0.6, hum: 0.3, grit: 0.22, gritHz: 2800, seed: 63);

    static Tape Roll(ResonantBody deck, double tap, int seams, double seamWeight, double hum, double grit, double gritHz, uint seed)
    {
        const double seconds = 2;
        var dice = new SoundDice(seed);

        // The knobs of the tyre drum on the ground 205 times a second, never twice alike.
        var touch = new Tape(seconds, loops: true);
        // The jitter stays below half a step of 4.9 ms, so neighbouring taps can't swap places.
        // The first one may be asked for up to 2 ms before zero.
        for (var i = 0; i < 410; i++) touch.Lay((i + dice.Between(-0.4, 0.4)) * seconds / 410, Tap(tap * 1.4), hum * dice.Between(0.2, 1));
        // The second wheel hits each seam 0.37 of a gap later, at 0.7 of the weight. With no
        // seams, as on earth, the body never runs, so the division by seams isn't reached.
        for (var i = 0; i < seams; i++)
            for (var wheel = 0; wheel < 2; wheel++)
                touch.Lay((i + wheel * 0.37 + dice.Between(-0.06, 0.06)) * seconds / seams,
                    Tap(tap), seamWeight * dice.Between(0.25, 1) * (wheel == 0 ? 1 : 0.7));

        var drum = deck.Answer(touch.Left.Copy().Plus(Waveform.Pink(seconds, seed + 100, loop: true), 0.02), loop: true).Peak();

        // Grains that the tyre throws and crushes.
        var grains = new Tape(seconds, loops: true);
        // Grit sets the number of grains as well as their level: 0.5 gives 1400 in the loop, 0.20
        // about 560.
        var count = (int)(1400 * grit * 2);
        for (var i = 0; i < count; i++)
            grains.Lay(dice.Between(0, seconds), Grain(dice, gritHz), Math.Pow(dice.Between(0.1, 1), 3));
        var surface = Waveform.Pink(seconds, seed + 200, loop: true).Band(gritHz * 0.55, 0.45, loop: true);

        // More grit takes weight from the deck and gives it to grains and surface: earth at 0.5
        // mixes 0.70, 0.45 and 0.335, wood at 0.20 mixes 0.88, 0.18 and 0.17.
        return new(drum.HighPass(70, loop: true).Gain(1 - grit * 0.6).Plus(grains.Left.Peak(), grit * 0.9)
            .Plus(surface.Peak(), grit * 0.55 + 0.06), loops: true);
    }

    /// <summary>
    /// The take does nothing but shift the seed. The bases of the six landings lie ten apart, so
    /// takes 0 to 9 keep their main seeds distinct.
    /// </summary>
    public static Tape LandWoodSoft(uint take) => Land(Planks, hard: false, deckGain: 1.1, contact: 0.0006, scatter: 0, seed: 710 + take);
    public static Tape LandWoodHard(uint take) => Land(Planks, hard: true, deckGain: 1.5, contact: 0.00022, scatter: 0.1, seed: 720 + take);
    public static Tape LandDirtSoft(uint take) => Land(Earth, hard: false, deckGain: 1.2, contact: 0.0007, scatter: 0.5, seed: 730 + take);
    public static Tape LandDirtHard(uint take) => Land(Earth, hard: true, deckGain: 1.4, contact: 0.0004, scatter: 1, seed: 740 + take);
    public static Tape LandMetalSoft(uint take) => Land(Steel, hard: false, deckGain: 0.25, contact: 0.0003, scatter: 0, seed: 750 + take);
    public static Tape LandMetalHard(uint take) => Land(Steel, hard: true, deckGain: 0.45, contact: 0.00009, scatter: 0, seed: 760 + take);

    /// <summary>Rear wheel, front wheel, the fork that swallows the blow, then chain and frame. No two come down alike.</summary>
    static Tape Land(ResonantBody deck, bool hard, double deckGain, double contact, double scatter, uint seed)
    {
        var dice = new SoundDice(seed);
        var tape = new Tape(hard ? 1.0 : 0.6);
        var force = hard ? 1 : 0.6;
        // Drawn once, before the wheels, so that both strike the deck at the same shifted pitch.
        var plank = dice.Around(0.06);

        foreach (var (at, weight) in new[] { (0.0, 1.0), ((hard ? 0.042 : 0.065) * dice.Around(0.35), 0.65 * dice.Around(0.3)) })
        {
            tape.Lay(at, Tyre.Strike(0.0018, hard ? 0.88 : 1.05, hard ? 0.8 : 1.2, dice), 0.45 * force * weight);
            tape.Lay(at, deck.Strike(contact, (hard ? 0.97 : 1.04) * plank, hard ? 0.9 : 1.5, dice), deckGain * force * weight);
            // Scatter raises this burst from 0.35 at 0 to 1.45 at 1, before force and weight. Both
            // wheels use the same noise seed.
            tape.Lay(at, Waveform.Noise(0.09, seed + 5).HighPass(150).LowPass(hard ? 3000 : 1900).Fade(0.001, 0.08), (0.35 + 1.1 * scatter) * force * weight);
        }

        tape.Lay(0.015, ChassisSounds.Damper(hard ? 0.22 : 0.15, seed + 1), hard ? 0.10 : 0.06);
        // Scatter 1 lays 260 grains, 0.5 lays 130 and 0 none. They are dealt round after round
        // over 40 slots of 14 ms. In C# -i % 40 equals -(i % 40), so slot 0 has the factor 1 and
        // slot 16 about 0.37.
        for (var i = 0; i < scatter * 260; i++)
            tape.Lay(0.02 + i % 40 * 0.014 + dice.Between(0, 0.05), Grain(dice, 1500), 0.2 * force * dice.Between(0.1, 1) * Math.Exp(-i % 40 / 16.0));
        // Soft landings end here; the frame's clunk and the chain's slap belong to hard ones only.
        if (!hard) return Reverb.Outdoors(tape, 0.12);

        tape.Lay(0.055 * dice.Around(0.2), ChassisSounds.Clunk(seed + 2), 0.22 * dice.Around(0.4));
        return Reverb.Outdoors(tape.Lay(0.075 * dice.Around(0.2), ChassisSounds.ChainSlap(seed + 3, 7), 0.16 * dice.Around(0.4)));
    }

    public static Tape SkidHard() => Skid(rubber: 0.75, scrapeHz: 1300, stones: 0, seed: 81);
    public static Tape SkidDirt() => Skid(rubber: 0.08, scrapeHz: 950, stones: 900, seed: 86);

    /// <summary>A locked wheel: rubber sticks and slips, or ploughs through earth and stones.</summary>
    static Tape Skid(double rubber, double scrapeHz, int stones, uint seed)
    {
        const double seconds = 1.6;
        var dice = new SoundDice(seed);
        var (grip, gravel) = (new Tape(seconds, loops: true), new Tape(seconds, loops: true));
        // The slip rate swings twice per loop between 360 and 460 a second, give or take 75. It
        // can't fall below 285, so the step stays positive and the loop ends; whole swings bring
        // the rate back to its start at the seam.
        for (var t = 0.0; t < seconds; t += 1 / (410 + 50 * Math.Sin(Math.Tau * t / seconds * 2) + dice.Between(-75, 75)))
            grip.Lay(t, Tap(0.0006), dice.Between(0.4, 1));
        for (var i = 0; i < stones; i++) gravel.Lay(dice.Between(0, seconds), Grain(dice, 2100), Math.Pow(dice.Between(0.2, 1), 3));

        var squeal = new ResonantBody(new(820, 0.020, 1), new(1240, 0.016, 0.7), new(1690, 0.012, 0.5), new(2600, 0.010, 0.35), new(430, 0.02, 0.5))
            .Answer(grip.Left, loop: true).Peak();
        var scrape = Waveform.Pink(seconds, seed + 1, loop: true).Band(scrapeHz, 0.5, loop: true).Peak();
        var rumble = Waveform.Pink(seconds, seed + 2, loop: true).LowPass(300, loop: true).HighPass(90, loop: true).Peak();
        return new(scrape.Gain(0.75).Plus(squeal, rubber).Plus(gravel.Left, 0.5).Plus(rumble, 0.4), loops: true);
    }

    /// <summary>
    /// A raised cosine: 0 at the start, 1 at half the width, 0 at the end, so the pulse has no hard
    /// edge. A narrower tap reaches higher: its spectrum first drops to nothing at 2 / width, which
    /// is 4 kHz for 0.5 ms.
    /// </summary>
    static float[] Tap(double width) => Waveform.Make(width, t => 0.5 - 0.5 * Math.Cos(Math.Tau * t / width));

    /// <summary>
    /// Takes three draws from the caller's dice, in the order written, so changing their number
    /// alters what the caller draws next.
    /// </summary>
    static float[] Grain(SoundDice dice, double hz) =>
        new ResonantBody(new Resonance(hz * dice.Around(0.8), dice.Between(0.002, 0.009), 1),
            new Resonance(hz * 2.3 * dice.Around(0.5), 0.002, 0.5)).Strike(0.00003);
}
