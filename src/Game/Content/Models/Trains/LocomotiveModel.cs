/*
 * Builds a locomotive as one mesh whose two ends look the same. The body is three layers stacked
 * from floor to top, each a side outline stretched over the full width; windows, grilles, rails
 * and tank are then added per side, and a face per end. The local functions share the builder and
 * its current paint, so parts take the paint that was set last. All heights follow from the floor
 * and the given roof.
 */
namespace Brackenride;

/// <summary>
/// Models a diesel locomotive with a cab at each end. Its front end lies on the origin, on the rails' foot; a deck for its roof comes on top.
/// </summary>
static class LocomotiveModel
{
    public const float Length = 9.5f;

    const float HalfWidth = 1.05f;

    static readonly Paint _red = new(0xD8402B, 0.35f, 0.1f), _cream = new(0xF4EBDC, 0.45f), _dark = new(0x2A2A2E, 0.55f), _glass = new(0x1C2A38, 0.08f, 0.2f);

    public static Mesh Build(float roof)
    {
        var mesh = new MeshBuilder();
        mesh.AddRunningGear(Length);
        var (floor, top) = (RunningGear.FloorHeight, roof - 0.2f);
        // Halfway up; the cream band starts here and is 12 cm high.
        var belt = floor + (top - floor) * 0.5f;

        // Bow and stern are the same.
        AddBody(_red, floor, belt, bow: 0.42f, bowAbove: 0.4f);
        AddBody(_cream, belt, belt + 0.12f, 0.4f, 0.42f);
        // Where two layers meet, their setbacks are equal: 0.4 below and above the belt's foot,
        // 0.42 at its top. A change to one number needs its neighbour changed, or the front gets a
        // step. From here the front leans back to 0.75.
        AddBody(_red, belt + 0.12f, top, 0.42f, 0.75f);

        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var aside = side * (HalfWidth + 0.01f);
            mesh.Paint = _glass;
            foreach (var end in (ReadOnlySpan<float>)[-1.5f, 1.5f - Length]) Plate(new Vector3(0.03f, 0.62f, 0.8f), new Vector3(aside, top - 0.48f, end));
            mesh.Paint = _dark;
            // Three grilles of six slats, 1.35 m apart around the middle. The slats go down from
            // the top in steps of 10 cm.
            for (var grille = 0; grille < 3; grille++)
                for (var i = 0; i < 6; i++)
                    Plate(new Vector3(0.05f, 0.05f, 1.1f), new Vector3(aside, top - 0.24f - i * 0.1f, -Length / 2 + (grille - 1) * 1.35f));
            foreach (var end in (ReadOnlySpan<float>)[-2.25f, 2.25f - Length])
                Plate(new Vector3(0.02f, top - floor - 0.25f, 0.04f), new Vector3(aside, (top + floor) / 2, end));
            mesh.Paint = new Paint(0x8C96A3, 0.3f, 0.7f);
            foreach (var end in (ReadOnlySpan<float>)[-2.1f, 2.1f - Length])
                mesh.Rod(new Vector3(side * (HalfWidth + 0.07f), floor + 0.1f, end), new Vector3(side * (HalfWidth + 0.07f), belt + 0.5f, end), 0.02f, 6);
            mesh.Paint = _dark;
            // Hangs between the bogies: it ends at -3.65 and -5.85, while their frames reach -3
            // and -6.5.
            mesh.Box(new Vector3(0.3f, 0.5f, 2.2f), 0.06f, Poses.At(new Vector3(side * 0.85f, floor - 0.42f, -Length / 2)));
        }
        AddFace(-1);
        AddFace(1);
        return mesh.ToMesh("Locomotive");

        void AddBody(Paint paint, float from, float to, float bow, float bowAbove)
        {
            mesh.Paint = paint;
            // The outline holds (along, height) and is turned so that its first number becomes z.
            // The last two points mirror the first two about the middle.
            mesh.Extrude([new(-bow, from), new(-bowAbove, to), new(bowAbove - Length, to), new(bow - Length, from)],
                2 * HalfWidth, 0.05f, Poses.At(default, new Vector3(0, -90, 0)));
        }

        void Plate(Vector3 size, Vector3 place) => mesh.Box(size, 0.008f, Poses.At(place));

        void AddFace(int end)
        {
            // Remembers where this face begins, so that the move at the end takes only its own
            // parts along.
            var mark = mesh.Count;
            mesh.Paint = _glass;
            foreach (var side in (ReadOnlySpan<float>)[-0.48f, 0.48f])
                mesh.Box(new Vector3(0.8f, 0.62f, 0.04f), 0.01f, Poses.At(new Vector3(side, top - 0.48f, -0.585f), new Vector3(-18, 0, 0)));
            foreach (var side in (ReadOnlySpan<float>)[-0.72f, 0.72f])
            {
                mesh.Paint = _dark;
                mesh.Rod(new Vector3(side, floor + 0.45f, -0.5f), new Vector3(side, floor + 0.45f, -0.36f), 0.15f, 14);
                mesh.Paint = new Paint(0xFFF3C8, 0.2f, 0, 1.5f);
                // Ends 1 cm before its dark housing and is narrower, so it shows as a bright disc
                // in a dark ring.
                mesh.Rod(new Vector3(side, floor + 0.45f, -0.4f), new Vector3(side, floor + 0.45f, -0.35f), 0.11f, 14);
            }
            // Eight blocks of 0.26 span 2.08 m, just less than the body's 2.1.
            for (var i = 0; i < 8; i++)
            {
                mesh.Paint = i % 2 == 0 ? new Paint(0xF7B32B, 0.45f) : _dark;
                mesh.Box(new Vector3(0.26f, 0.16f, 0.05f), 0.005f, Poses.At(new Vector3((i - 3.5f) * 0.26f, floor + 0.1f, -0.4f)));
            }
            // The face is built at the front. For the rear it is turned half round and moved back:
            // z = -0.4 becomes 0.4, then -9.1.
            if (end > 0) mesh.Move(mark, Poses.At(new Vector3(0, 0, -Length), new Vector3(0, 180, 0)));
        }
    }
}
