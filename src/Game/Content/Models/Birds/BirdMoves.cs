/*
 * Holds the clips of birds on the ground and in the air, as keys of seconds and degrees. Ground
 * turns the whole bird and keeps its wings folded, while Flap writes the keys of both flying
 * clips. The part names match the objects that BirdTemplates hangs on a bird. Each clip ends in
 * the pose it starts with, so that it loops without a jump.
 */
namespace Brackenride;

/// <summary>How birds move. Their wings are folded by turning them back along the body.</summary>
static class BirdMoves
{
    const float Folded = -80;

    /// <summary>
    /// Shortens a folded wing from 0.62 to 0.34; at full length it would stick out far behind the
    /// tail.
    /// </summary>
    static readonly Vector3 _small = new(0.55f, 1, 1);

    /// <summary>Stands, looks about and pecks.</summary>
    public static readonly AnimationClip Ground = new AnimationClip("ground", 4, loops: true)
        .Turn((0, new(14, 0, 0)), (0.6f, new(14, 14, 0)), (1.9f, new(14, 14, 0)), (2.1f, new(-20, 8, 0)), (2.25f, new(-8, 8, 0)),
            (2.4f, new(-20, 8, 0)), (2.7f, new(14, -12, 0)), (3.6f, new(14, -12, 0)), (4, new(14, 0, 0)))
        .Part("Right wing").Turn((0, new(0, Folded, -12))).Stretch((0, _small)).Part("Left wing").Turn((0, new(0, -Folded, 12))).Stretch((0, _small));

    public static readonly AnimationClip Fly = Flap("fly", 0.34f, beats: 1, length: 0.34f);

    /// <summary>Some beats, then a long rest on still wings.</summary>
    public static readonly AnimationClip Soar = Flap("soar", 0.42f, beats: 3, length: 4.5f);

    static AnimationClip Flap(string name, float seconds, int beats, float length)
    {
        var clip = new AnimationClip(name, length, loops: true);
        foreach (var (wing, side) in (ReadOnlySpan<(string, int)>)[("Right wing", 1), ("Left wing", -1)])
        {
            // A beat starts and ends at 8 degrees, so neighbouring beats share a key.
            var keys = new List<(float, Vector3)> { (0, At(8)) };
            for (var beat = 0; beat < beats; beat++)
                keys.AddRange([(seconds * (beat + 0.3f), At(44)), (seconds * (beat + 0.7f), At(-30)), (seconds * (beat + 1), At(8))]);
            // Soar beats until 1.26 s and holds still to 4.5 s. Fly is exactly one beat long and
            // gets no second key at its end.
            if (length > seconds * beats) keys.Add((length, At(8)));
            clip.Part(wing).Turn(keys.ToArray());

            Vector3 At(float lift) => new(0, 0, side * lift);
        }
        return clip;
    }
}
