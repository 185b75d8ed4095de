/*
 * Builds a goods wagon as two meshes, a steel frame and wooden boards, which fit together only
 * when both methods get the same roof height. BuildFrame puts posts, diagonals and the doors'
 * rails on the shared running gear, and BuildBoards fills the space between them. Both work out
 * bottom and top with the same formula, so a change to one must be made in the other. The wagon
 * runs from z = 0 back to -Length.
 */
namespace Brackenride;

/// <summary>
/// Models a goods wagon of boards with a sliding door on each side. Its front end lies on the origin, on the rails' foot; a deck for its roof comes on top.
/// </summary>
static class BoxWagonModel
{
    public const float Length = 8;

    const float HalfWidth = 1.02f, EndGap = 0.42f;

    static readonly Paint _steel = new(0x4A3B36, 0.6f, 0.2f);

    public static Mesh BuildFrame(float roof)
    {
        var mesh = new MeshBuilder();
        mesh.AddRunningGear(Length);
        var (bottom, top) = (RunningGear.FloorHeight, roof - 0.2f);
        var (front, back) = (-EndGap, EndGap - Length);
        // Must come after AddRunningGear, which leaves the paint of its last wheel on the builder.
        mesh.Paint = _steel;
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var aside = side * (HalfWidth + 0.03f);
            for (var i = 0; i <= 6; i++)
            {
                // Seven posts divide the 7.16 m between the ends into six bays of about 1.19 m,
                // from -0.42 to -7.58.
                var along = front + (back - front) * i / 6;
                mesh.Beam(new Vector3(aside, bottom, along), new Vector3(aside, top, along), 0.1f, 0.08f, Vector3.UnitZ);
            }
            foreach (var height in (ReadOnlySpan<float>)[bottom + 0.05f, top - 0.05f])
                mesh.Beam(new Vector3(aside, height, front), new Vector3(aside, height, back), 0.1f, 0.1f, Vector3.UnitY);
            // Each pair names the post at whose foot a diagonal starts and the one at whose top it
            // ends, so both lean inwards from the wagon's ends.
            foreach (var (from, to) in (ReadOnlySpan<(int, int)>)[(0, 1), (6, 5)])
                mesh.Beam(new Vector3(aside, bottom, front + (back - front) * from / 6),
                    new Vector3(aside, top, front + (back - front) * to / 6), 0.07f, 0.05f, Vector3.UnitZ);
            // The door stands out and hangs on a rail.
            mesh.Paint = new Paint(0x8C96A3, 0.4f, 0.6f);
            // The rail runs from -2.7 to -6.3, while the door covers about -3 to -5: the longer
            // part behind it is where it would slide.
            mesh.Beam(new Vector3(side * (HalfWidth + 0.12f), top - 0.06f, -Length / 2 + 1.3f),
                new Vector3(side * (HalfWidth + 0.12f), top - 0.06f, -Length / 2 - 2.3f), 0.05f, 0.05f, Vector3.UnitY);
            mesh.Rod(new Vector3(side * (HalfWidth + 0.2f), bottom + 0.75f, -Length / 2 + 0.9f),
                new Vector3(side * (HalfWidth + 0.2f), bottom + 1.15f, -Length / 2 + 0.9f), 0.025f, 6);
            mesh.Paint = _steel;
        }
        return mesh.ToMesh("Wagon frame");
    }

    public static Mesh BuildBoards(float roof)
    {
        const int boards = 9;
        var mesh = new MeshBuilder();
        var dice = new Dice(31);
        var (bottom, top) = (RunningGear.FloorHeight, roof - 0.2f);
        var height = (top - bottom) / boards;
        var length = Length - 2 * EndGap;
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            for (var i = 0; i < boards; i++)
            {
                var middle = bottom + (i + 0.5f) * height;
                Board(new Vector3(0.05f, height - 0.012f, length), new Vector3(side * HalfWidth, middle, -Length / 2));
                // Here side picks the end wall, not the side: 3.58 - 4 gives -0.42 and -3.58 - 4
                // gives -7.58, where the outer posts stand.
                Board(new Vector3(2 * HalfWidth, height - 0.012f, 0.05f), new Vector3(0, middle, side * length / 2 - Length / 2));
            }
        // Eight upright boards at a pitch of 0.25 make a door 2 m wide, with gaps of 12 mm. They
        // lie 0.1 outside the wall.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            for (var i = 0; i < 8; i++)
                Board(new Vector3(0.05f, top - bottom - 0.2f, 0.238f),
                    new Vector3(side * (HalfWidth + 0.1f), (bottom + top) / 2, -Length / 2 + (i - 3.5f) * 0.25f));
        // The texture's grain runs along v.
        foreach (ref var corner in mesh.From(0)) corner.Uv = new Vector2(corner.Uv.Y, corner.Uv.X);
        // The swap of u and v above goes over the whole mesh from corner 0, so boards added after
        // it would keep their grain across.
        return mesh.ToMesh("Wagon boards");

        void Board(Vector3 size, Vector3 place)
        {
            mesh.Paint = new Paint(new Vector3(dice.Next(0.8f, 1)), 0.85f);
            mesh.Box(size, 0.006f, Poses.At(place), uvOffset: new Vector2(dice.Next(), dice.Next()), uvScale: 0.5f);
        }
    }
}
