/*
 * Builds two kinds of scrap: a flat scatter of twelve pieces with one tyre, and a big heap. The
 * heap is a lumpy cone that closes the view between the loose pieces strewn over it. Both place
 * their pieces on a spiral, turning 2.4 radians per piece while the distance grows with a square
 * root, which covers the ground evenly. Colours and sizes come from the dice, so the order of
 * draws decides the result.
 */
namespace Brackenride;

/// <summary>Scrap: sheets, pipes, tyres and wrecks.</summary>
static class ScrapHeap
{
    public static readonly int[] Colors = [0xA8623A, 0x8C5234, 0xB4764C, 0x6E747A, 0x9AA2A6, 0xC8402F, 0x3E7A94, 0xD9A83A, 0x5C4A40];

    /// <summary>What has fallen off a lorry: it lies flat and hides nothing.</summary>
    public static void BuildScattered(Workbenches work, Dice dice)
    {
        var (scrap, sheets) = (work.Plain, work[SceneryStuff.Corrugated]);
        for (var i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The distance grows from 0 to about 1.66, while the upper limit of the height sinks
            // from 0.28 to 0.06, so the scatter is highest in the middle. With more than 13 pieces
            // that limit would fall below 0.03.
            var place = new Vector3(cos, 0, sin) * (0.5f * MathF.Sqrt(i)) + Vector3.UnitY * dice.Next(0.03f, 0.28f - 0.02f * i);
            var turn = new Vector3(dice.Next(-14, 14), dice.Next(0, 360), dice.Next(-14, 14));
            var paint = new Paint(dice.Pick(Colors), 0.7f);
            (scrap.Paint, sheets.Paint) = (paint, paint);
            // The index deals out the kinds in turn: four sheets, four pipes and four blocks.
            if (i % 3 == 0) sheets.Box(new Vector3(dice.Next(0.7f, 1.1f), 0.025f, dice.Next(0.8f, 1.5f)), 0, Poses.At(place, turn), uvScale: 1);
            else if (i % 3 == 1)
                scrap.Rod(place, place + Vector3.Transform(Vector3.UnitZ * dice.Next(0.9f, 1.9f), Rotations.Euler(turn)), dice.Next(0.035f, 0.09f), 7);
            else scrap.Box(new Vector3(dice.Next(0.2f, 0.5f), dice.Next(0.08f, 0.3f), dice.Next(0.2f, 0.6f)), 0.02f, Poses.At(place, turn));
        }
        TyreStack.Add(scrap, new Vector3(dice.Next(0.6f, 1.1f), 0, dice.Next(-0.8f, 0.8f)), 1, dice);
    }

    /// <summary>A mountain of it.</summary>
    public static void Build(Workbenches work, Dice dice)
    {
        var heap = work.Plain;
        float radius = dice.Next(4.5f, 7), height = radius * dice.Next(0.62f, 0.85f);
        var mark = heap.Count;
        heap.Paint = new Paint(0x6A4C3A, 0.95f);
        // The outline starts 2 below the ground, so no gap shows under the rim where the terrain
        // falls away.
        heap.Lathe([new(radius * 1.05f, -2), new(radius * 0.95f, 0), new(radius * 0.55f, height * 0.55f), new(0, height * 0.92f)], Matrix4x4.Identity, 12, 60);
        // The push depends on position alone, so corners that share a place move together and the
        // surface does not tear.
        foreach (ref var corner in heap.From(mark))
            corner.Position *= 1 + 0.14f * Noise.Gradient(corner.Position.X * 0.8f, corner.Position.Z * 0.8f + corner.Position.Y);
        // Has to follow the displacement, so that it works on the final shape.
        heap.Smooth(mark, 25);

        var count = heap.IsFine ? 150 : 60;
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var out01 = MathF.Sqrt((i + 0.5f) / count);
            // Follows the cone from near its peak down to 0.1 at the rim; with 150 pieces out01
            // runs from about 0.06 to 0.998.
            var place = new Vector3(cos * out01 * radius, height * (1 - MathF.Pow(out01, 1.25f)) * 0.98f + 0.1f, sin * out01 * radius);
            var turn = new Vector3(dice.Next(-50, 50), dice.Next(0, 360), dice.Next(-50, 50));
            heap.Paint = new Paint(dice.Pick(Colors), 0.75f);
            // Coarse heaps have 60 pieces instead of 150, so each is half as big again to cover
            // the cone.
            var size = heap.IsFine ? 1 : 1.5f;
            if (i % 9 == 4) heap.Rod(place, place + Vector3.Transform(Vector3.UnitY * dice.Next(1.2f, 2.6f), Rotations.Euler(turn)), dice.Next(0.06f, 0.2f), 6);
            else heap.Box(new Vector3(dice.Next(0.4f, 1.5f), dice.Next(0.08f, 0.6f), dice.Next(0.5f, 1.7f)) * size, 0, Poses.At(place, turn));
        }
        // The tyres and the car are left to the fine mesh.
        if (!heap.IsFine) return;
        for (var i = 0; i < 3; i++) TyreStack.Add(heap, new Vector3(radius * 0.8f, 0, (i - 1) * 2.6f), 1, dice);
        Car.Add(work, Poses.At(new Vector3(radius * 0.42f, height * 0.5f, dice.Next(-1.5f, 1.5f)),
            new Vector3(dice.Next(10, 35), dice.Next(0, 360), dice.Next(-20, 20))), dice);
    }
}
