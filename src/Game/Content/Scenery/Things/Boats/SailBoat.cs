/*
 * Builds a yacht on the shared hull with its bow towards +Z, then a mast, a boom and two sails.
 * Boom and sails all swing out to +X, as if the wind came from the other side. AddSail makes each
 * sail from its three corners.
 */
namespace Brackenride;

/// <summary>A small yacht under sail.</summary>
static class SailBoat
{
    public static void Build(Workbenches work, Dice dice)
    {
        var boat = work.Plain;
        BoatHull.Add(boat, 7, 2.3f, 1, dice.Pick([0xF8F6F0, 0x2F5F94, 0xC8402F, 0x2E7A6A]));
        boat.Paint = new Paint(0xC9A070, 0.6f);
        boat.Rod(new Vector3(0, 0.4f, 0.6f), new Vector3(0, 10, 0.6f), 0.07f, 5);
        boat.Beam(new Vector3(0, 1.6f, 0.6f), new Vector3(0.9f, 1.6f, -2.7f), 0.08f, 0.08f, Vector3.UnitY, 0, splits: 1);
        // A colour listed twice takes two of the three places in the draw. The lower corners lie
        // just above the boom and have to follow it.
        AddSail(boat, new Vector3(0, 9.8f, 0.5f), new Vector3(0, 1.8f, 0.5f), new Vector3(0.9f, 1.8f, -2.6f), dice.Pick([0xFFFBF2, 0xFFFBF2, 0xF4E4C0]));
        AddSail(boat, new Vector3(0, 8.6f, 0.75f), new Vector3(0, 1, 3.4f), new Vector3(0.7f, 1.3f, 0.5f), dice.Pick([0xFFFBF2, 0xF2B632, 0x2F8FB0, 0x4EA08A]));
    }

    /// <summary>Seen from both sides, and full of wind.</summary>
    static void AddSail(MeshBuilder boat, Vector3 head, Vector3 tack, Vector3 clew, int cloth)
    {
        var mark = boat.Count;
        boat.Paint = new Paint(cloth, 0.9f);
        // The middle of the three corners is pushed 0.45 to +X, and the triangles from there to
        // each edge turn the flat sail into a shallow bulge.
        var belly = (head + tack + clew) / 3 + Vector3.UnitX * 0.45f;
        foreach (var (a, b) in (ReadOnlySpan<(Vector3, Vector3)>)[(head, tack), (tack, clew), (clew, head)])
        {
            boat.Triangle(belly, a, b);
            boat.Triangle(belly, b, a);
        }
        // All corners get the same normal, so the light shows neither the folds between the
        // triangles nor a difference between the two sides. It has to be of length 1, hence
        // Normalize.
        foreach (ref var corner in boat.From(mark)) corner.Normal = Vector3.Normalize(new Vector3(1, 0.35f, 0.2f));
    }
}
