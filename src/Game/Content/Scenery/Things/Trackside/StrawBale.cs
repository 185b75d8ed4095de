/*
 * Shapes a bale from a finely split box, pinches it where the strings run, and adds loose stalks
 * and the strings themselves. Add does all this round the origin and moves the lot to its pose at
 * the end, so the shaping can rely on fixed axes: X along the bale, Y up from the ground. Pile
 * calls it two or three times.
 */
namespace Brackenride;

/// <summary>A pressed bale with stalks sticking out and two strings round it. It lies on its pose's origin.</summary>
static class StrawBale
{
    static readonly Vector3 _size = new(0.96f, 0.46f, 0.50f);

    /// <summary>Two or three of them.</summary>
    public static void Pile(Workbenches work, Dice dice)
    {
        var straw = work[SceneryStuff.Straw];
        Add(straw, Poses.At(Vector3.Zero, new Vector3(0, dice.Next(78, 102), 0)), dice);
        // Turned by about 90 degrees, the bales lie lengthwise along Z, and 1.02 between centres
        // leaves a narrow gap between two of 0.96.
        Add(straw, Poses.At(new Vector3(0.1f, 0, 1.02f), new Vector3(0, dice.Next(82, 98), 0)), dice);
        // In seven of ten piles a third bale lies across that gap, raised by exactly one bale's
        // height.
        if (dice.Next() < 0.7f) Add(straw, Poses.At(new Vector3(0.03f, 0.46f, 0.45f), new Vector3(0, dice.Next(70, 110), 0)), dice);
    }

    public static void Add(MeshBuilder straw, Matrix4x4 pose, Dice dice)
    {
        // Everything from here on belongs to this bale; the caller's earlier corners in the same
        // mesh stay untouched.
        var mark = straw.Count;
        var tone = dice.Next(0.88f, 1f);
        // A random start in the texture keeps neighbouring bales from looking alike.
        var offset = new Vector2(dice.Next(), dice.Next());
        straw.Paint = new Paint(new Vector3(tone));
        // The shaping below can only move corners that exist, hence the splits; a coarse bale has
        // too few to show the pinch.
        straw.Box(_size, 0.05f, Poses.At(new Vector3(0, _size.Y / 2, 0)), splits: straw.IsFine ? 9 : 1, edgePaint: new Paint(new Vector3(tone)));
        foreach (ref var corner in straw.From(mark))
        {
            var p = corner.Position;
            // The strings pull it in where they run; between them it swells.
            var tight = MathF.Exp(-MathF.Pow((MathF.Abs(p.X) - 0.24f) * 18, 2));
            var swell = 1 + 0.05f * MathF.Cos(p.X * 9) - 0.07f * tight + 0.02f * Noise.Gradient(p.X * 7, p.Z * 7 + p.Y * 5);
            // Height is scaled about the middle of the bale and depth about zero, while X stays,
            // so the length does not change.
            corner.Position = new Vector3(p.X, (p.Y - _size.Y / 2) * swell + _size.Y / 2, p.Z * swell);
            // The ends show cut stalks, the sides show them lying.
            corner.Uv = offset + (MathF.Abs(corner.Normal.X) > 0.7f
                ? new Vector2(p.Y, p.Z) * 2.2f
                : new Vector2(p.X, MathF.Abs(corner.Normal.Y) > 0.7f ? p.Z : p.Y) * new Vector2(0.9f, 1.1f));
            // Uses the height before swelling: the fourth component rises from about 0.5 at the
            // ground to 1 at 0.3 and above.
            corner.Color = corner.Color with { W = 0.5f + 0.5f * Noise.SmoothStep(-0.05f, 0.3f, p.Y) };
        }
        straw.Smooth(mark, 50);

        // Stalks and strings follow Smooth, so it cannot alter the normals that AddStalk sets.
        for (var i = 0; i < 90 && straw.IsFine; i++) AddStalk(straw, dice);
        straw.Paint = new Paint(0xB5482F);
        // These places must match the 0.24 in the pinch above. There the bale shrinks to about
        // 0.90 of its size, so strings at 0.97 stand out from the straw.
        foreach (var x in (ReadOnlySpan<float>)[-0.24f, 0.24f])
            straw.Box(new Vector3(0.014f, _size.Y * 0.97f, _size.Z * 0.97f), 0, Poses.At(new Vector3(x, _size.Y / 2, 0)));
        straw.Move(mark, pose);
    }

    static void AddStalk(MeshBuilder straw, Dice dice)
    {
        // One draw picks the face: 45 percent go on top, 35 on a long side and 20 on an end.
        var side = dice.Next();
        Vector3 root, outwards;
        if (side < 0.45f) (root, outwards) = (new Vector3(dice.Next(-0.47f, 0.47f), _size.Y, dice.Next(-0.24f, 0.24f)), Vector3.UnitY);
        else if (side < 0.8f) (root, outwards) = (new Vector3(dice.Next(-0.47f, 0.47f), dice.Next(0.02f, _size.Y), 0.25f), Vector3.UnitZ);
        else (root, outwards) = (new Vector3(0.48f, dice.Next(0.02f, _size.Y), dice.Next(-0.24f, 0.24f)), Vector3.UnitX);
        // Half of the side and end stalks are mirrored to the opposite face. Top stalks are not,
        // as theirs would be the underside.
        if (dice.Next() < 0.5f && side >= 0.45f)
            (root, outwards) = (root with { X = side < 0.8f ? root.X : -root.X, Z = side < 0.8f ? -root.Z : root.Z }, -outwards);
        var tip = root + outwards * dice.Next(0.02f, 0.09f) + new Vector3(dice.Next(-0.12f, 0.12f), dice.Next(-0.07f, 0.05f), dice.Next(-0.10f, 0.10f));
        // Half the width of a stalk, at right angles to its direction.
        var across = Vector3.Normalize(Vector3.Cross(tip - root, Vector3.UnitX + outwards * 0.3f)) * 0.006f;
        var mark = straw.Count;
        straw.Paint = new Paint(new Vector3(dice.Next(0.85f, 1f)));
        straw.Triangle(root - across, root + across, tip, new(0.1f, 0.5f), new(0.1f, 0.51f), new(0.2f, 0.5f));
        straw.Triangle(root + across, root - across, tip, new(0.1f, 0.5f), new(0.1f, 0.51f), new(0.2f, 0.5f));
        // Normals lean upwards from the face, alike for both windings, so that a stalk does not
        // turn dark from one side.
        foreach (ref var corner in straw.From(mark)) corner.Normal = Vector3.Normalize(outwards + Vector3.UnitY * 0.5f);
    }
}
