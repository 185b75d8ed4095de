namespace Brackenride;

/// <summary>Flat pieces with leaves on them, which together look like a crown.</summary>
static class LeafCards
{
    /// <summary>Leaves let light through and take snow.</summary>
    static readonly Vector4 _surface = new(1, 0, 0.8f, 1);

    /// <summary>Finishes the corners from a mark on: shaded as part of a round whole, darker inside.</summary>
    public static void Shade(this MeshBuilder mesh, int mark, Func<Vector3, (Vector3 Normal, float Openness)> shade)
    {
        foreach (ref var corner in mesh.From(mark))
        {
            (corner.Normal, var openness) = shade(corner.Position);
            corner.Color = corner.Color with { W = openness };
            corner.Surface = _surface;
        }
    }

    /// <summary>
    /// A square that faces outwards and towards one of the plant's two broad sides, more or less: seen edge-on, cards would look like splinters.
    /// </summary>
    public static void Card(this MeshBuilder mesh, Vector3 center, Vector3 outwards, float half, Dice dice)
    {
        var broadSide = (outwards.X < 0 ? -1 : 1) * dice.Next(0.5f, 1);
        var facing = Vector3.Normalize(outwards * new Vector3(0.7f, 0.45f, 0.7f) + new Vector3(broadSide, dice.Next(-0.35f, 0.35f), dice.Next(-0.35f, 0.35f)));
        var side = Vector3.Normalize(Vector3.Cross(MathF.Abs(facing.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX, facing));
        var (sin, cos) = MathF.SinCos(dice.Turn());
        var up = Vector3.Cross(facing, side);
        var a = (side * cos + up * sin) * half;
        var b = (up * cos - side * sin) * half;
        mesh.Quad(center - a - b, center + a - b, center + a + b, center - a + b, new(0, 0), new(1, 0), new(1, 1), new(0, 1));
    }

    /// <summary>Turns a plant so that either broad side looks at the track.</summary>
    public static float BroadSideTurn(this Dice dice) => (dice.Next() < 0.5f ? 0 : MathF.PI) + dice.Next(-0.45f, 0.45f);

    /// <summary>Points spread evenly over a ball.</summary>
    public static Vector3 OnBall(int index, int count, float turn)
    {
        var y = 1 - 2 * (index + 0.5f) / count;
        var (sin, cos) = MathF.SinCos(index * 2.39996f + turn);
        var around = MathF.Sqrt(1 - y * y);
        return new Vector3(around * cos, y, around * sin);
    }
}
