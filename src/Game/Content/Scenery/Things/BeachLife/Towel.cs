/*
 * Puts a striped towel, a bag, a ball and, most of the time, a person into the mesh, and then
 * turns the whole group together.
 */
namespace Brackenride;

/// <summary>Somebody lies in the sun, with what he has brought along.</summary>
static class Towel
{
    static readonly int[] _cloths = [0x2FA6B4, 0xF2B64A, 0xF08A7A, 0x7A8AD0, 0xF6EFE0, 0x6AB488];

    public static void Build(Workbenches work, Dice dice)
    {
        var (beach, cloth, turn) = (work.Plain, dice.Pick(_cloths), dice.Next(-40, 40));
        var mark = beach.Count;
        // Five strips of 0.38 lie edge to edge, and i - 2 centres them on the origin.
        for (var i = 0; i < 5; i++)
        {
            beach.Paint = new Paint(i % 2 == 0 ? cloth : 0xFBF6EA, 0.95f);
            beach.Box(new Vector3(0.38f, 0.12f, 0.95f), 0, Poses.At(new Vector3((i - 2) * 0.38f, 0.03f, 0)));
        }
        beach.Paint = new Paint(dice.Pick(_cloths), 0.8f);
        beach.Box(new Vector3(0.3f, 0.34f, 0.46f), 0.06f, Poses.At(new Vector3(-0.6f, 0.2f, 0.9f), new Vector3(0, 20, 0)));
        AddBall(beach, new Vector3(0.5f, 0.24f, -1), dice);
        if (dice.Next() < 0.85f) Person.AddLying(beach, new Vector3(0.86f, 0.18f, 0), dice);
        // The turn comes last, after the ball has been striped, because AddBall measures its
        // stripes from the place it had before.
        beach.Move(mark, Poses.At(Vector3.Zero, new Vector3(0, turn, 0)));
    }

    static void AddBall(MeshBuilder beach, Vector3 place, Dice dice)
    {
        var mark = beach.Count;
        beach.Paint = new Paint(0xFBF6EA, 0.4f);
        beach.Sphere(place, new Vector3(0.22f), 9, 6);
        var stripe = Colors.Rgb(dice.Pick(_cloths));
        // The angle as a share of a turn runs from -0.5 to 0.5. Adding 1 before multiplying gives
        // 3 to 9, so the cast never rounds towards zero from both sides and all six wedges come
        // out equally wide.
        beach.Tint(mark, p => (int)((MathF.Atan2(p.Z - place.Z, p.X - place.X) / MathF.Tau + 1) * 6) % 2 == 0 ? stripe : Vector3.One);
    }
}
