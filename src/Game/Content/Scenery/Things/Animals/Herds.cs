/*
 * Sets single animals and small groups on the plain mesh, with the kinds described once as shared
 * Beast values. The Build methods for groups name the beasts and the width of the ring, and
 * AddGroup spreads them round the origin and lets each Beast add its own body. The dog and the
 * lamb skip the ring and are added directly.
 */
namespace Brackenride;

/// <summary>Animals that have grown used to motorbikes.</summary>
static class Herds
{
    /// <summary>
    /// Both kinds of cow share this array, so a change here reshapes both. It must stay above the
    /// beasts: static fields are set in the order they are written, and further down it would still
    /// be null when the cows take it.
    /// </summary>
    static readonly Vector3[] _cowHorns = [new(0.4f, 0.15f, 0), new(0.62f, 0.42f, -0.1f)];

    static readonly Beast
        _dog = new(0.72f, 0.6f, 0.16f, 0.27f) { Coats = [0x3A302A, 0xB07A42, 0x6A5444], Patches = [0x2E2824, 0xD8B084], Neck = 0.26f },
        _sheep = new(0.9f, 0.78f, 0.3f, 0.32f) { Coats = [0xF6F0E2, 0xF0E8D6, 0xFAF4E8, 0x8A7460], Face = 0x4A3E38, Neck = 0.1f, IsWoolly = true },
        _lamb = new(0.5f, 0.5f, 0.17f, 0.22f) { Coats = [0xFBF7EE], Face = 0x5A4C44, Neck = 0.12f, IsWoolly = true },
        _goat = new(0.85f, 0.78f, 0.23f, 0.32f)
            { Coats = [0xF4EEE2, 0x8E5E3C, 0xC89A68, 0x4E4440, 0xF4EEE2], Horns = [new(0.1f, 0.5f, 0.1f), new(0.2f, 0.8f, 0.5f), new(0.25f, 0.75f, 0.95f)] },
        _cow = new(1.7f, 1.35f, 0.44f, 0.52f)
            { Coats = [0xF6F0E6], Patches = [0x3A322E, 0x9A5A34], Muzzle = 0xE2A898, Neck = 0.02f, Horns = _cowHorns },
        _brownCow = new(1.7f, 1.35f, 0.44f, 0.52f)
            { Coats = [0xA8744A, 0x8E6242, 0xB4885E], Face = 0x7A5640, Muzzle = 0xD8C0AC, Neck = 0.02f, Horns = _cowHorns },
        _deer = new(1.05f, 1.05f, 0.24f, 0.34f) { Coats = [0xA87444, 0x94663C], Neck = 0.34f },
        _stag = new(1.15f, 1.15f, 0.27f, 0.36f) { Coats = [0x845A38], Neck = 0.34f, Horns = [new(0.35f, 0.5f, 0.2f), new(0.75f, 1, 0.3f), new(0.7f, 1.7f, 0)] };

    /// <summary>Keeps watch over what nobody else wants.</summary>
    public static void BuildDog(Workbenches work, Dice dice) => _dog.AddTo(work.Plain, Matrix4x4.Identity, dice, grazes: false);

    public static void BuildSheep(Workbenches work, Dice dice)
    {
        // The three sheep stand on a ring 1.45 from the middle, which leaves the middle free for
        // the lamb on the next line.
        AddGroup(work, dice, 2.9f, _sheep, _sheep, _sheep);
        _lamb.AddTo(work.Plain, Poses.At(new Vector3(0.2f, 0, 0.1f), new Vector3(0, dice.Next(0, 360), 0)), dice, grazes: false);
    }

    public static void BuildGoats(Workbenches work, Dice dice) => AddGroup(work, dice, 2.2f, _goat, _goat);

    public static void BuildCows(Workbenches work, Dice dice) => AddGroup(work, dice, 4, _cow, _cow);

    public static void BuildMountainCows(Workbenches work, Dice dice) => AddGroup(work, dice, 4, _brownCow, _brownCow);

    /// <summary>
    /// The order is the order round the ring, so the stag takes the second of three places, near
    /// 120 degrees.
    /// </summary>
    public static void BuildDeer(Workbenches work, Dice dice) => AddGroup(work, dice, 3, _deer, _stag, _deer);

    /// <summary>Round the place, each with something else in mind.</summary>
    static void AddGroup(Workbenches work, Dice dice, float across, params ReadOnlySpan<Beast> beasts)
    {
        for (var i = 0; i < beasts.Length; i++)
        {
            // Equal shares of a full turn, each shifted by up to 0.3 radians. With three beasts
            // the shares are 2.09 apart, so even two that lean towards each other keep about 1.49
            // between them.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / beasts.Length + dice.Next(-0.3f, 0.3f));
            // The width is a diameter, so 4 puts a beast 2 from the middle. Turn and grazing are
            // rolled before AddTo starts to use the same dice.
            beasts[i].AddTo(work.Plain, Poses.At(new Vector3(cos, 0, sin) * (across / 2), new Vector3(0, dice.Next(0, 360), 0)),
                dice, grazes: dice.Next() < 0.6f);
        }
    }
}
