/*
 * Models low-detail figures out of tubes, boxes and spheres in a shared mesh builder. The entry
 * points differ in place, turn, posture and whether the figure bathes, and they leave the
 * modelling to Add. Add draws the colours, shapes the body round its own origin with the feet near
 * height 0 and the face towards +x, writes sway weights into the new corners, and at last moves
 * them to the pose. A turn of 0 therefore looks along +x.
 */
namespace Brackenride;

/// <summary>People who are about their own business, and therefore don't move much. They look along x, to where the track is.</summary>
static class Person
{
    static readonly int[] _skins = [0xF3C9A5, 0xE0A880, 0xB98058, 0x7E5238], _tops = [0x2E7F8E, 0xE8B04A, 0xF0E8D8, 0x7A5A8E, 0x4E7A52, 0xC86A4A, 0x3A4A66,
        0xD88A9A], _trousers = [0x2F3E58, 0x5A5248, 0x8A7A62, 0x3A3A40, 0x6A7A8A], _hair = [0x2A1E18, 0x5A3A22, 0xA87838, 0x1C1C22, 0x8A8A8E];

    enum Posture { Standing, Walking, Sitting, Playing }

    /// <summary>Somebody who watches the riders.</summary>
    public static void Build(Workbenches work, Dice dice) =>
        Add(work.Plain, Poses.At(Vector3.Zero, new Vector3(0, dice.Next(-30, 30), 0)), dice, Posture.Standing);

    /// <summary>One or two who walk along the street.</summary>
    public static void BuildWalkers(Workbenches work, Dice dice)
    {
        // The turn is drawn once, so that two walkers go the same way; 90 or -90 degrees swings
        // them from +x onto the line of the street. They are 0.62 apart in x, which is then side
        // by side.
        var (count, turn) = (dice.Next() < 0.5f ? 1 : 2, dice.Next() < 0.5f ? 90 : -90);
        for (var i = 0; i < count; i++)
            Add(work.Plain, Poses.At(new Vector3(i * 0.62f, 0, dice.Next(-0.15f, 0.15f)), new Vector3(0, turn + dice.Next(-8, 8), 0)), dice, Posture.Walking);
    }

    /// <summary>
    /// Takes the height of the seat, not of the ground: the figure is lowered by 0.46, so a seat at
    /// 0.46 puts the feet at height 0 and the hips, at 0.52, just above the boards.
    /// </summary>
    public static void AddSitting(MeshBuilder plain, Vector3 seat, float turn, Dice dice) =>
        Add(plain, Poses.At(seat - Vector3.UnitY * 0.46f, new Vector3(0, turn, 0)), dice, Posture.Sitting);

    public static void AddStanding(MeshBuilder plain, Vector3 foot, float turn, Dice dice) =>
        Add(plain, Poses.At(foot, new Vector3(0, turn, 0)), dice, Posture.Standing);

    /// <summary>On his back, in what one wears on a beach; the feet are at the place, and the head away from the track.</summary>
    public static void AddLying(MeshBuilder plain, Vector3 feet, Dice dice) =>
        Add(plain, Poses.At(feet, new Vector3(0, 0, 90)), dice, Posture.Standing, bathes: true);

    /// <summary>Reaches for a ball.</summary>
    public static void AddPlaying(MeshBuilder plain, Vector3 foot, float turn, Dice dice) =>
        Add(plain, Poses.At(foot, new Vector3(0, turn, 0)), dice, Posture.Playing, bathes: true);

    public static void BuildBather(Workbenches work, Dice dice) => Add(work.Plain, Poses.At(Vector3.Zero, new Vector3(0, dice.Next(-80, 80), 0)),
        dice, dice.Next() < 0.5f ? Posture.Standing : Posture.Walking, bathes: true);

    /// <summary>
    /// Works on the corners added since mark, so others may already have put things into the same
    /// builder.
    /// </summary>
    static void Add(MeshBuilder plain, Matrix4x4 pose, Dice dice, Posture posture, bool bathes = false)
    {
        var mark = plain.Count;
        // Bathers draw a colour for trousers too, although it isn't shown, so the number of draws
        // doesn't depend on bathes.
        var (skin, top, legs, hair) = (new Paint(dice.Pick(_skins), 0.8f), new Paint(dice.Pick(_tops), 0.9f),
            new Paint(dice.Pick(_trousers), 0.9f), new Paint(dice.Pick(_hair), 0.7f));
        var (isSitting, stride) = (posture == Posture.Sitting, posture is Posture.Walking or Posture.Playing ? 0.26f : 0.02f);
        // The body and head are placed relative to the hip, so lowering it seats the whole upper
        // body. Standing, the hair ends at 0.86 + 0.81 + 0.14 = 1.81.
        var hip = isSitting ? 0.52f : 0.86f;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var step = side * stride;
            var (knee, ankle) = isSitting
                ? (new Vector3(0.44f, 0.5f, side * 0.12f), new Vector3(0.48f, 0.08f, side * 0.13f))
                : (new Vector3(step * 0.6f + 0.03f, 0.47f, side * 0.1f), new Vector3(step, 0.08f, side * 0.1f));
            plain.Paint = bathes ? skin : legs;
            plain.Tube([new(0, hip, side * 0.09f), knee, ankle], static t => new Vector2(0.095f - 0.04f * t), 5);
            // Coarse figures do without shoes and arms, except players, whose posture is told by
            // their raised hands.
            if (!plain.IsFine && posture != Posture.Playing) continue;
            plain.Paint = bathes ? skin : hair;
            plain.Box(new Vector3(0.26f, 0.08f, 0.1f), 0, Poses.At(ankle + new Vector3(0.05f, -0.04f, 0)));
            plain.Paint = bathes ? skin : top;
            // Arms swing against the legs: with a stride of 0.26 the foot at side 1 is at x =
            // 0.26, and the hand of that side at -0.8 * 0.26 + 0.05 = -0.158.
            var hand = posture == Posture.Playing
                ? new Vector3(0.3f, hip + 0.95f, side * 0.22f)
                : isSitting ? new Vector3(0.36f, hip + 0.1f, side * 0.16f) : new Vector3(-step * 0.8f + 0.05f, hip - 0.06f, side * 0.27f);
            plain.Tube([new(0, hip + 0.52f, side * 0.19f), new(-0.04f - step * 0.2f, hip + 0.24f, side * 0.26f), hand],
                static t => new Vector2(0.055f - 0.018f * t), 4);
        }
        plain.Paint = top;
        // The first radius grows from 0.17 to 0.191 at t = 0.7, then shrinks to 0.07 at t = 1,
        // which makes shoulders and a neck out of one tube.
        plain.Tube([new(0, hip - 0.06f, 0), new(-0.01f, hip + 0.22f, 0), new(0, hip + 0.48f, 0), new(0, hip + 0.6f, 0)],
            static t => new Vector2(0.17f + 0.03f * t - 0.13f * MathF.Max(0, t - 0.7f) / 0.3f, 0.12f), 7);
        plain.Paint = skin;
        plain.Sphere(new Vector3(0.01f, hip + 0.77f, 0), new Vector3(0.12f, 0.145f, 0.115f), 7, 5);
        plain.Paint = hair;
        // Set back and up from the head: its front ends at x = 0.10 and that of the head at 0.13,
        // so the face stays free.
        plain.Sphere(new Vector3(-0.025f, hip + 0.81f, 0), new Vector3(0.125f, 0.14f, 0.125f), 6, 4);
        // The higher up, the more it moves. Feet and seats stay where they are, and so does whoever lies.
        foreach (ref var corner in plain.From(mark))
            corner.Surface = corner.Surface with { Z = Noise.SmoothStep(hip - 0.6f, hip + 0.8f, corner.Position.Y) * MathF.Max(0, pose.M22) };
        // Must come after the weights, which take Position.Y as height above the figure's own
        // feet. M22 is 1 for an upright pose and about 0 for one tipped by 90 degrees.
        plain.Move(mark, pose);
    }
}
