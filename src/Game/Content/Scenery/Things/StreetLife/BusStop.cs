/*
 * Builds a shelter along z with its back at x = -0.7 and its open side towards +x, a poster at the
 * +z end, and a pole with a round sign beyond the -z end. It all goes into one mesh, where the
 * paint set last holds for the shapes that follow. The people come last, at places that fit the
 * bench and the ground around it.
 */
namespace Brackenride;

/// <summary>A shelter with a lit poster, and those who wait. The bus comes behind it.</summary>
static class BusStop
{
    static readonly int[] _posters = [0xE8A03A, 0x3E8EA0, 0xB85A78, 0x5E9A62];

    public static void Build(Workbenches work, Dice dice)
    {
        const float length = 3.8f, height = 2.45f;
        var stop = work.Plain;
        stop.Paint = new Paint(0x3C4A52, 0.4f);
        foreach (var z in (ReadOnlySpan<float>)[-1, 0, 1])
            stop.Box(new Vector3(0.08f, height, 0.08f), 0, Poses.At(new Vector3(-0.7f, height / 2, z * (length / 2 - 0.06f))));
        foreach (var y in (ReadOnlySpan<float>)[0.5f, height - 0.3f]) stop.Box(new Vector3(0.06f, 0.07f, length), 0, Poses.At(new Vector3(-0.7f, y, 0)));
        stop.Box(new Vector3(1.75f, 0.1f, length + 0.3f), 0.03f, Poses.At(new Vector3(0, height, 0), new Vector3(0, 0, 2)));
        stop.Paint = new Paint(0xA9C8CC, 0.08f);
        // Reaches from 0.55 to 2.1 and so fits between the rails at 0.5 and 2.15.
        stop.Box(new Vector3(0.02f, height - 0.9f, length - 0.1f), 0, Poses.At(new Vector3(-0.72f, 0.5f + (height - 0.8f) / 2, 0)));
        // The poster looks along the street, and down to the track.
        stop.Paint = new Paint(0x2E363C, 0.5f);
        stop.Box(new Vector3(1.3f, 1.95f, 0.16f), 0.02f, Poses.At(new Vector3(0, 1.1f, length / 2), new Vector3(0, 34, 0)));
        var poster = dice.Pick(_posters);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The first pose counts in the poster's own space: 0.09 to either side puts the sheet
            // just outside the case, which is 0.16 thick. The second turns it with the case; the
            // other way round, the offset would go along the street's z.
            var pose = Poses.At(new Vector3(0, 0, side * 0.09f)) * Poses.At(new Vector3(0, 1.12f, length / 2), new Vector3(0, 34, 0));
            stop.Paint = new Paint(poster, 0.4f, glow: 0.2f);
            stop.Box(new Vector3(1.1f, 1.7f, 0.01f), 0, pose);
            stop.Paint = new Paint(0xFFF2D8, 0.4f, glow: 0.24f);
            // The disc is 0.016 thick and the sheet 0.01, so it stands out by 0.003 and is not
            // swallowed.
            stop.Lathe([new(0, -0.008f), new(0.34f, -0.008f), new(0.34f, 0.008f), new(0, 0.008f)],
                Poses.At(new Vector3(0, 0.24f, 0), new Vector3(90, 0, 0)) * pose, 12);
            stop.Box(new Vector3(0.8f, 0.1f, 0.016f), 0, Poses.At(new Vector3(0, -0.45f, 0)) * pose);
        }
        stop.Paint = new Paint(0xC89A62, 0.8f);
        stop.Box(new Vector3(0.4f, 0.05f, length * 0.6f), 0, Poses.At(new Vector3(-0.42f, 0.46f, -0.4f)));
        stop.Paint = new Paint(0x3C4A52, 0.4f);
        stop.Rod(new Vector3(0.5f, 0, -length / 2 - 0.8f), new Vector3(0.5f, 2.7f, -length / 2 - 0.8f), 0.04f, 6);
        stop.Paint = new Paint(0x2F7F9A, 0.4f);
        stop.Lathe([new(0, -0.03f), new(0.27f, -0.03f), new(0.27f, 0.03f), new(0, 0.03f)],
            Poses.At(new Vector3(0.5f, 2.6f, -length / 2 - 0.8f), new Vector3(0, 0, 90)), 12);
        // The bench has its top at 0.485 and goes from z = -1.54 to 0.74, so whoever moves the
        // bench has to move this seat too.
        Person.AddSitting(stop, new Vector3(-0.38f, 0.48f, -1), dice.Next(-20, 20), dice);
        Person.AddStanding(stop, new Vector3(0.2f, 0, 0.5f), dice.Next(-50, 50), dice);
        if (dice.Next() < 0.6f) Person.AddStanding(stop, new Vector3(0.35f, 0, -length / 2 - 0.2f), dice.Next(-60, 20), dice);
    }
}
