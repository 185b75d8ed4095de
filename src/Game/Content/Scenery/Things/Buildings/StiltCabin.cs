/*
 * Makes a cabin on six legs from boards, corrugated steel and plain parts, in three builders that
 * hold a Paint each. Heights are counted from deck, so the porch, rail, walls and roof move
 * together if it changes. Small random shifts and tilts make it look crooked.
 */
namespace Brackenride;

/// <summary>A crooked cabin of grey boards on long legs, with a lamp in its window.</summary>
static class StiltCabin
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float deck = 2.2f, depth = 4.5f, width = 5, height = 2.6f;
        var (cabin, wood) = (work.Plain, work[SceneryStuff.Boards]);
        wood.Paint = new Paint(0x9C8C74);
        // Only the foot is shifted, by up to 0.4. The upper end stays in place, so that the legs
        // still carry the deck.
        foreach (var x in (ReadOnlySpan<float>)[-2, 3.4f])
            foreach (var z in (ReadOnlySpan<float>)[-2.3f, 0, 2.3f])
                wood.Rod(new Vector3(x + dice.Next(-0.4f, 0.4f), -2, z), new Vector3(x, deck, z), 0.13f, 5);
        wood.Box(new Vector3(depth + 2.2f, 0.18f, width + 0.6f), 0, Poses.At(new Vector3(0.6f, deck, 0)));
        wood.Paint = new Paint(0xB8A68A);
        // Tilted by up to 2 degrees about X and Z.
        wood.Box(new Vector3(depth, height, width), 0,
            Poses.At(new Vector3(-0.4f, deck + height / 2, 0), new Vector3(dice.Next(-2, 2), 0, dice.Next(-2, 2))), uvScale: 0.6f);
        // A rail round the porch, on which nets dry.
        wood.Paint = new Paint(0xA08C70);
        foreach (var z in (ReadOnlySpan<float>)[-2.6f, -0.9f, 0.9f, 2.6f]) wood.Rod(new Vector3(3.5f, deck, z), new Vector3(3.5f, deck + 1, z), 0.06f, 5);
        wood.Rod(new Vector3(3.5f, deck + 1, -2.7f), new Vector3(3.5f, deck + 0.95f, 2.7f), 0.05f, 5);
        cabin.Paint = new Paint(0x5E8A80, 0.95f);
        // A net with a ragged lower edge, turned to lie along the rail and hung 0.08 before it.
        cabin.Extrude([new(-1.7f, 0.95f), new(-0.2f, 0.93f), new(-0.45f, 0.3f), new(-0.9f, 0.12f), new(-1.5f, 0.36f)],
            0.06f, 0, Poses.At(new Vector3(3.58f, deck, 0), new Vector3(0, 90, 0)));
        // Meant for the box under the roof further down. The steel between has its own builder and
        // leaves this colour alone.
        cabin.Paint = new Paint(0x8C7A62, 0.95f);
        var tin = work[SceneryStuff.Corrugated];
        tin.Paint = new Paint(0xB09A84);
        // The roof is one sheet, which falls by 1.1 from back to front.
        tin.Beam(new Vector3(-3.2f, deck + height + 0.9f, 0), new Vector3(3.2f, deck + height - 0.2f, 0),
            width + 1.2f, 0.1f, Vector3.UnitZ, 0, splits: 1, uvScale: 0.6f);
        cabin.Box(new Vector3(depth, 0.8f, width - 0.2f), 0, Poses.At(new Vector3(-0.5f, deck + height + 0.1f, 0)));
        cabin.Paint = new Paint(0xFFC860, 0.8f, glow: 0.6f);
        // Window and door are centred on the front wall at x = 1.85 and show 0.07 before it,
        // enough to stay visible when the walls tilt.
        cabin.Box(new Vector3(0.14f, 0.8f, 0.8f), 0, Poses.At(new Vector3(depth / 2 - 0.4f, deck + 1.4f, 1.3f)));
        cabin.Paint = new Paint(0x4A3E32, 0.9f);
        cabin.Box(new Vector3(0.14f, 1.9f, 0.9f), 0, Poses.At(new Vector3(depth / 2 - 0.4f, deck + 1, -0.9f)));
    }
}
