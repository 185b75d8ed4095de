/*
 * Builds a leaning pole, a canopy of ten cloth panels round its top and two chairs beside it, all
 * in the plain mesh. One random lean moves pole and canopy together, and one picked cloth colours
 * every other panel and both chairs.
 */
namespace Brackenride;

/// <summary>A parasol with two deck chairs in its shade.</summary>
static class Parasol
{
    static readonly int[] _cloths = [0xF0503C, 0x2FA6C4, 0xFFC23A, 0xF07AA0, 0x5AB07A];

    public static void Build(Workbenches work, Dice dice)
    {
        const int panels = 10;
        const float radius = 1.45f, height = 2.3f;
        var plain = work.Plain;
        var (lean, cloth) = (new Vector3(dice.Next(-0.25f, 0.25f), 0, dice.Next(-0.25f, 0.25f)), dice.Pick(_cloths));
        plain.Paint = new Paint(0xF8F4EA, 0.5f);
        plain.Rod(Vector3.UnitY * -0.3f, Vector3.UnitY * height + lean, 0.035f, 5);
        // Taken after the pole, so that the smoothing below starts at the canopy.
        var mark = plain.Count;
        var top = Vector3.UnitY * (height + 0.15f) + lean;
        for (var i = 0; i < panels; i++)
        {
            plain.Paint = new Paint(i % 2 == 0 ? cloth : 0xFBF7EE, 0.9f);
            Vector3 a = Rim(i), b = Rim(i + 1);
            // Each triangle and each hanging strip is added in both windings, so the cloth has a
            // face towards the sky and one towards the chairs.
            plain.Triangle(top, b, a);
            plain.Triangle(top, a, b);
            plain.Quad(a, b, b - Vector3.UnitY * 0.18f, a - Vector3.UnitY * 0.18f);
            plain.Quad(b, a, a - Vector3.UnitY * 0.18f, b - Vector3.UnitY * 0.18f);
        }
        plain.Smooth(mark, 15);
        foreach (var z in (ReadOnlySpan<float>)[-0.8f, 0.8f]) AddChair(plain, new Vector3(0.5f, 0, z + dice.Next(-0.1f, 0.1f)), cloth);

        Vector3 Rim(int panel)
        {
            // Panel 10 comes to a full turn and so meets panel 0, which closes the canopy.
            var (sin, cos) = MathF.SinCos(panel * MathF.Tau / panels);
            // The rim drops further on the side the pole leans to: a lean.X of 0.25 puts it 0.65
            // below the top there and 0.45 opposite.
            return top + new Vector3(cos * radius, -0.55f - lean.X * cos * 0.4f, sin * radius);
        }
    }

    static void AddChair(MeshBuilder plain, Vector3 foot, int cloth)
    {
        plain.Paint = new Paint(cloth, 0.9f);
        plain.Beam(foot + new Vector3(-0.2f, 0.32f, 0), foot + new Vector3(0.95f, 0.28f, 0), 0.05f, 0.6f, Vector3.UnitY, 0, splits: 1);
        plain.Beam(foot + new Vector3(-0.2f, 0.32f, 0), foot + new Vector3(-0.75f, 0.85f, 0), 0.05f, 0.6f, Vector3.UnitY, 0, splits: 1);
        plain.Paint = new Paint(0xE8D2A8, 0.8f);
        foreach (var x in (ReadOnlySpan<float>)[-0.2f, 0.85f]) plain.Box(new Vector3(0.06f, 0.32f, 0.56f), 0, Poses.At(foot + new Vector3(x, 0.15f, 0)));
    }
}
