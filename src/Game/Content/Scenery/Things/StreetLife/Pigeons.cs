/*
 * Scatters eight birds, each a body, a tail and a head modelled at the origin and then moved to
 * its place.
 */
namespace Brackenride;

/// <summary>Pigeons that look for crumbs.</summary>
static class Pigeons
{
    static readonly int[] _coats = [0x8A94A4, 0x6E7A8C, 0xA4A8AE, 0xE4E0D8];

    public static void Build(Workbenches work, Dice dice)
    {
        var birds = work.Plain;
        for (var i = 0; i < 8; i++)
        {
            var mark = birds.Count;
            var coat = dice.Pick(_coats);
            var isPecking = dice.Next() < 0.5f;
            birds.Paint = new Paint(coat, 0.8f);
            birds.Sphere(new Vector3(0, 0.15f, 0), new Vector3(0.15f, 0.09f, 0.085f), 6, 4);
            birds.Box(new Vector3(0.14f, 0.02f, 0.07f), 0, Poses.At(new Vector3(-0.18f, 0.14f, 0)));
            birds.Paint = new Paint(0x3E6A66, 0.4f);
            // The head is the whole difference between pecking and looking up: low and forward, or
            // high over the breast.
            birds.Sphere(isPecking ? new Vector3(0.19f, 0.07f, 0) : new Vector3(0.13f, 0.27f, 0), new Vector3(0.055f), 5, 3);
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Steps of 2.4 radians with a root for the radius spread the birds evenly, from 0.23
            // to 1.13 off the middle, without two meeting.
            birds.Move(mark, Poses.At(new Vector3(cos, 0, sin) * (0.42f * MathF.Sqrt(i + 0.3f)), new Vector3(0, dice.Next(0, 360), 0)));
        }
    }
}
