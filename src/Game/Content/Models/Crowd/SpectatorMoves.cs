namespace Brackenride;

/// <summary>What spectators do all the time. Each round ends as it begins.</summary>
static class SpectatorMoves
{
    /// <summary>Degrees by which an arm is lifted aside, for the left one; the right one does the same on its side.</summary>
    const float Down = -6, Up = -158;

    public static readonly AnimationClip[] All = [Cheer(), Clap(), Wave(), Watch(), Jump()];

    /// <summary>Of a pennant over the heads.</summary>
    public static readonly AnimationClip Swing = new AnimationClip("Swing", 1.4f, loops: true)
        .Turn((0, new(0, 0, 16)), (0.7f, new(0, 0, -16)), (1.4f, new(0, 0, 16)));

    /// <summary>Both arms up, pumping.</summary>
    static AnimationClip Cheer() => Arms(new AnimationClip("Cheer", 1.2f, loops: true)
        .Move((0, default), (0.3f, new(0, 0.03f, 0)), (0.6f, default), (0.9f, new(0, 0.03f, 0)), (1.2f, default)),
        (0, Up), (0.3f, Up + 34), (0.6f, Up), (0.9f, Up + 34), (1.2f, Up));

    /// <summary>Over the head.</summary>
    static AnimationClip Clap() => Arms(new AnimationClip("Clap", 0.9f, loops: true).Turn((0, default), (0.45f, new(0, 7, 0)), (0.9f, default)),
        (0, -150), (0.15f, -178), (0.3f, -150), (0.45f, -178), (0.6f, -150), (0.75f, -178), (0.9f, -150));

    /// <summary>One arm swings slowly from side to side, the other rests.</summary>
    static AnimationClip Wave() => new AnimationClip("Wave", 2.2f, loops: true).Turn((0, new(0, 0, 3)), (1.1f, new(0, 0, -3)), (2.2f, new(0, 0, 3)))
        .Part("Left arm").Turn((0, new(0, 0, Up + 25)), (0.55f, new(0, 0, Up - 14)),
            (1.1f, new(0, 0, Up + 25)), (1.65f, new(0, 0, Up - 14)), (2.2f, new(0, 0, Up + 25)))
        .Part("Right arm").Turn((0, new(0, 0, -Down)), (2.2f, new(0, 0, -Down)));

    /// <summary>Looks after each bike.</summary>
    static AnimationClip Watch() => Arms(new AnimationClip("Watch", 4.6f, loops: true)
        .Turn((0, new(0, -18, 0)), (1.8f, new(2, 22, 0)), (2.6f, new(2, 20, 0)), (4.6f, new(0, -18, 0))),
        (0, Down), (2, Down - 5), (4.6f, Down));

    static AnimationClip Jump() => Arms(new AnimationClip("Jump", 1.6f, loops: true)
        .Move((0, default), (0.2f, new(0, 0.22f, 0)), (0.4f, default), (0.6f, new(0, 0.22f, 0)), (0.8f, default), (1.6f, default)),
        (0, -120), (0.2f, Up), (0.4f, -120), (0.6f, Up), (0.8f, -120), (1.2f, -90), (1.6f, -120));

    static AnimationClip Arms(AnimationClip clip, params ReadOnlySpan<(float Time, float Lift)> keys)
    {
        foreach (var (arm, side) in (ReadOnlySpan<(string, int)>)[("Left arm", 1), ("Right arm", -1)])
        {
            var turns = new (float, Vector3)[keys.Length];
            for (var i = 0; i < keys.Length; i++) turns[i] = (keys[i].Time, new Vector3(0, 0, side * keys[i].Lift));
            clip.Part(arm).Turn(turns);
        }
        return clip;
    }
}
