/*
 * Makes a hut on a deck of boards: piles and deck go to the wood builder, everything else to the
 * plain one. The hut's outline is drawn across its width, stretched along its depth and turned by
 * 90 degrees, so that the gable looks along +X, towards the landing. Trim, panes and door are then
 * placed from front, the X of that gable wall. Small things follow only in a fine build.
 */
namespace Brackenride;

/// <summary>A painted hut on piles, with a landing before it.</summary>
static class PierHut
{
    static readonly int[] _walls = [0xC8402F, 0x2F7FA0, 0xF0E8D8, 0xE0A03A, 0x4E8A7A], _doors = [0x2F5F8A, 0xC8503A, 0x3E6E5A, 0xE8B44A];

    public static void Build(Workbenches work, Dice dice)
    {
        const float deck = 1.5f, depth = 5, piles = 5;
        var (hut, wood) = (work.Plain, work[SceneryStuff.Boards]);
        var (width, height) = (dice.Next(4.5f, 6), dice.Next(2.6f, 3.2f));
        wood.Paint = new Paint(0xB49674);
        wood.Box(new Vector3(depth + 4, 0.2f, width + 2), 0, Poses.At(new Vector3(1, deck, 0)));
        // Three pairs of piles. The outer pair, at x = 4.6, goes on 0.9 above the deck as posts of
        // the landing.
        foreach (var x in (ReadOnlySpan<float>)[-2.8f, 1, 4.6f])
            foreach (var z in (ReadOnlySpan<int>)[-1, 1])
                wood.Rod(new Vector3(x, -piles, z * width * 0.55f), new Vector3(x, deck + (x > 4 ? 0.9f : 0), z * width * 0.55f), 0.16f, 6);
        hut.Paint = new Paint(dice.Pick(_walls), 0.9f);
        hut.Extrude([new(-width / 2, 0), new(width / 2, 0), new(width / 2, height), new(0, height + width * 0.42f), new(-width / 2, height)],
            depth, 0, Poses.At(new Vector3(-0.5f, deck + 0.1f, 0), new Vector3(0, 90, 0)));
        hut.Paint = new Paint(0x5A5F66, 0.85f);
        // The underside meets the gable's peak, while the eaves reach 0.4 past the walls and lie
        // lower. The extra 0.8 of depth lets the roof stand out 0.4 before the front.
        hut.Extrude([new(-width / 2 - 0.4f, height - 0.35f), new(0, height + width * 0.42f), new(width / 2 + 0.4f, height - 0.35f),
            new(width / 2 + 0.4f, height - 0.15f), new(0, height + width * 0.42f + 0.25f), new(-width / 2 - 0.4f, height - 0.15f)],
            depth + 0.8f, 0, Poses.At(new Vector3(-0.5f, deck + 0.1f, 0), new Vector3(0, 90, 0)));
        // The hut is 5 deep and moved back by 0.5, so its front wall is at x = 2.
        var front = depth / 2 - 0.5f;
        var (trim, glass) = (new Paint(0xF8F4EA, 0.8f), new Paint(0x34505E, 0.3f));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            hut.Paint = trim;
            // One board for either slope, from the eaves up to the ridge. At front + 0.42 it sits
            // just before the edge of the roof.
            hut.Beam(new Vector3(front + 0.42f, deck + height - 0.15f, side * (width / 2 + 0.4f)),
                new Vector3(front + 0.42f, deck + height + width * 0.42f + 0.2f, 0), 0.08f, 0.24f, Vector3.UnitX, 0, splits: 1);
            hut.Box(new Vector3(0.14f, height, 0.16f), 0, Poses.At(new Vector3(front, deck + 0.1f + height / 2, side * (width / 2 - 0.05f))));
        }
        // AddPane uses trim and glass, so both must be set before this call.
        AddPane(new Vector3(front, deck + 1.6f, width * 0.25f), new Vector2(1, 1));
        AddPane(new Vector3(front, deck + height + width * 0.13f, 0), new Vector2(0.6f, 0.6f));
        hut.Paint = trim;
        hut.Box(new Vector3(0.12f, 2.2f, 1.2f), 0, Poses.At(new Vector3(front, deck + 1.2f, -width * 0.2f)));
        hut.Paint = new Paint(dice.Pick(_doors), 0.7f);
        hut.Box(new Vector3(0.16f, 2, 0.96f), 0, Poses.At(new Vector3(front, deck + 1.1f, -width * 0.2f)));
        // The draws for size and colours come before this line, so the hut takes the same ones
        // whether the build is fine or not.
        if (!work.IsFine) return;

        // Whoever lives here catches fish.
        hut.Paint = new Paint(0x5E7A36, 0.9f);
        hut.Box(new Vector3(0.3f, 0.2f, 1.1f), 0, Poses.At(new Vector3(front + 0.2f, deck + 0.98f, width * 0.25f)));
        // The flowers stand 0.22 apart, from -0.44 to 0.44, which keeps them within the box of
        // 1.1.
        for (var i = 0; i < 5; i++)
        {
            hut.Paint = new Paint(i % 2 > 0 ? 0xF0506A : 0xFFF0E0, 0.9f);
            hut.Sphere(new Vector3(front + 0.24f, deck + 1.14f, width * 0.25f + (i - 2) * 0.22f), new Vector3(0.11f), 5, 4);
        }
        // A lifebelt of eight straight pieces, 45 degrees apart. Each is turned by its own angle
        // to follow the ring. At a radius of 0.32 the middles are about 0.245 apart, so pieces of
        // 0.28 overlap and close it.
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            hut.Paint = new Paint(i % 2 > 0 ? 0xE8402E : 0xFBF7EE, 0.6f);
            hut.Box(new Vector3(0.12f, 0.13f, 0.28f), 0,
                Poses.At(new Vector3(front + 0.1f, deck + 1.6f + 0.32f * cos, -width * 0.42f + 0.32f * sin), new Vector3(-(i + 0.5f) * 45, 0, 0)));
        }
        if (dice.Next() < 0.5f) Person.AddStanding(hut, new Vector3(front + 1.6f, deck + 0.1f, dice.Next(-1.5f, 1.5f)), dice.Next(-40, 40), dice);

        // Size is the width along Z, then the height. The two glass halves are thicker than the
        // frame, 0.16 against 0.12, so they show before it, and the space between them stays as a
        // bar. It leaves hut.Paint on glass, so the caller must set its own colour next.
        void AddPane(Vector3 place, Vector2 size)
        {
            hut.Paint = trim;
            hut.Box(new Vector3(0.12f, size.Y, size.X), 0, Poses.At(place));
            hut.Paint = glass;
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                hut.Box(new Vector3(0.16f, size.Y * 0.8f, size.X * 0.36f), 0, Poses.At(place + Vector3.UnitZ * (side * size.X * 0.21f)));
        }
    }
}
