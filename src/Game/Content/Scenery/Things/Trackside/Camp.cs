/*
 * Models a tent round its own origin, with the entrance towards +z, turns it and moves it into
 * place, and then has Campfire add the fire and its guests in front.
 */
namespace Brackenride;

/// <summary>A tent, a fire, and those who slept beside it to see the riders in the morning.</summary>
static class Camp
{
    static readonly int[] _cloths = [0xE8742E, 0x2E8C9A, 0xE8B43A, 0xC8453A];

    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 0.85f, height = 1.12f;
        var (camp, cloth) = (work.Plain, new Paint(dice.Pick(_cloths), 0.85f));
        var tent = Poses.At(new Vector3(0.2f, 0, -1.5f), new Vector3(0, dice.Next(-25, 25), 0));
        var mark = camp.Count;
        camp.Paint = cloth;
        // Its sides sag between the poles.
        camp.Loft([Ring(-1.15f, 0.86f), Ring(-0.6f, 0.93f), Ring(0, 0.9f), Ring(0.6f, 0.95f), Ring(1.1f, 1)], 30);
        camp.Paint = new Paint(0x3A342E, 0.95f);
        // Lies 0.02 before the last ring of the cloth, at z = 1.1, and so shows as a dark opening.
        camp.Extrude([new(-0.34f, 0.02f), new(0.34f, 0.02f), new(0, 0.86f)], 0.02f, 0, Poses.At(new Vector3(0, 0, 1.12f)));
        camp.Paint = cloth.Shaded(0.75f);
        // The flaps are laid twice, with their corners in opposite order, so that they have a face
        // inside and outside.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            camp.Triangle(new Vector3(side * 0.36f, 0.02f, 1.14f), new Vector3(0, 0.88f, 1.14f), new Vector3(side * 0.7f, 0.02f, 1.4f));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            camp.Triangle(new Vector3(0, 0.88f, 1.14f), new Vector3(side * 0.36f, 0.02f, 1.14f), new Vector3(side * 0.7f, 0.02f, 1.4f));
        camp.Move(mark, tent);

        // Comes after the move, for the fire shares the plain builder and would otherwise be
        // turned and shifted with the tent.
        Campfire.Add(work, new Vector3(0.1f, 0, 0.9f), dice);

        // Five points from foot to foot over the ridge, in the same order for each ring, so that
        // Loft can join them. At half height the width is 0.42 instead of 0.5, which bows the
        // sides inwards.
        static Vector3[] Ring(float z, float size) => [new(-half * size, 0, z), new(-half * 0.42f * size, height * 0.5f * size, z),
            new(0, height * size, z), new(half * 0.42f * size, height * 0.5f * size, z), new(half * size, 0, z)];
    }
}
