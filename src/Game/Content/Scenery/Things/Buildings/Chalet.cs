/*
 * Builds a chalet with its ridge along X and its show side towards +X: stone foot, boarded upper
 * floor, roof, balcony and windows. Build rolls the length and hands half of it on as front, the
 * plane of the wooden gable, from which balcony and windows are measured. Half and Stone are
 * shared by these methods, so changing one moves walls and fittings together. The roof is passed
 * its own measures, which have to fit the walls.
 */
namespace Brackenride;

/// <summary>A wooden house on a foot of stone, under a wide roof that bears snow.</summary>
static class Chalet
{
    /// <summary>
    /// Half the width across the ridge, and the height at which stone gives way to wood.
    /// </summary>
    const float Half = 4, Stone = 2.2f;

    public static void Build(Workbenches work, Dice dice)
    {
        const float eaves = 5, ridge = 7, cellar = 2.5f;
        var (house, wood) = (work.Plain, work[SceneryStuff.Boards]);
        var length = dice.Next(8, 10);
        house.Paint = new Paint(0xDDD6CA, 0.95f);
        // The stone reaches from -2.5 to 2.2. It is 0.3 smaller than the wood each way, so the
        // upper floor juts out by 0.15 all round.
        house.Box(new Vector3(length - 0.3f, Stone + cellar, Half * 2 - 0.3f), 0, Poses.At(new Vector3(0, (Stone - cellar) / 2, 0)));
        wood.Paint = new Paint(dice.Pick([0xB4805A, 0xA0704C, 0xC49470]));
        var mark = wood.Count;
        wood.Extrude([new(-Half, Stone), new(Half, Stone), new(Half, eaves), new(0, ridge), new(-Half, eaves)], length, 0,
            Poses.At(Vector3.Zero, new Vector3(0, 90, 0)));
        // The boards lie on top of each other.
        wood.Project(mark, static p => new Vector2(p.Y * 0.5f, (p.X + p.Z) * 0.2f));
        // Eaves and ridge here are the middle of the shingle layer. Both slopes fall about 0.5 for
        // each unit outwards, and over the wall at 4 the layer's middle is at about 5.15 against
        // the wall's 5, so with 0.12 of thickness below it just clears the boards.
        AddRoof(work, length + 2.4f, Half + 1.3f, eaves - 0.5f, ridge + 0.17f, dice);
        AddBalcony(work, length / 2, dice);
        AddWindows(work, length / 2, dice);
    }

    static void AddBalcony(Workbenches work, float front, Dice dice)
    {
        var (house, wood) = (work.Plain, work[SceneryStuff.Boards]);
        wood.Paint = new Paint(0xF0C08A);
        wood.Box(new Vector3(1.1f, 0.14f, Half * 2), 0, Poses.At(new Vector3(front + 0.5f, Stone + 0.1f, 0)));
        wood.Box(new Vector3(0.12f, 0.1f, Half * 2), 0, Poses.At(new Vector3(front + 1, Stone + 0.9f, 0)));
        // Slats of 0.22 every 0.36 leave gaps of 0.14. They stand between the floor and the
        // handrail.
        for (var z = -Half + 0.1f; z < Half; z += 0.36f) wood.Box(new Vector3(0.06f, 0.8f, 0.22f), 0, Poses.At(new Vector3(front + 1, Stone + 0.5f, z)));
        house.Paint = new Paint(0x4E7A3A, 0.95f);
        house.Box(new Vector3(0.3f, 0.18f, Half * 1.8f), 0, Poses.At(new Vector3(front + 1.1f, Stone + 0.95f, 0)));
        // The flowers stop at 0.88 of Half and the box at 0.9, so none stands beyond its ends. The
        // uneven height and the colour listed twice keep the row from looking regular.
        for (var z = -Half * 0.88f; z < Half * 0.88f; z += 0.34f)
        {
            house.Paint = new Paint(dice.Pick([0xE8382F, 0xE8382F, 0xF0607A]), 0.9f);
            house.Sphere(new Vector3(front + 1.14f, Stone + dice.Next(1, 1.12f), z), new Vector3(0.2f, 0.15f, 0.2f), 6, 3);
        }
    }

    static void AddWindows(Workbenches work, float front, Dice dice)
    {
        var house = work.Plain;
        // The shutter colour is picked once here, so all the windows of a house match.
        Paint frame = new(0xF6EEDC, 0.9f), glass = new(0x3E4E58, 0.3f), shutter = new(dice.Pick([0x3E7A54, 0xB23A2E, 0x2F6FA0]), 0.9f);
        for (var i = -1; i <= 1; i++)
        {
            AddWindow(front, Stone + 1.65f, i * 2.4f);
            // The lower windows move back by 0.15 because the stone lies that much behind the
            // wood. The middle one is left out, which leaves two below and three above.
            if (i != 0) AddWindow(front - 0.15f, 1.1f, i * 2.4f);
        }

        // All layers are centred on the wall, so the thicker one shows in front: the glass at 0.16
        // covers the frame at 0.12 but leaves a rim of 0.1 round it, and the bar at 0.2 crosses
        // the glass. The shutters start 0.56 from the middle, just outside the frame's 0.55.
        void AddWindow(float x, float y, float z)
        {
            Add(frame, thick: 0.12f, width: 1.1f, height: 1.2f);
            Add(glass, thick: 0.16f, width: 0.9f, height: 1);
            Add(frame, thick: 0.2f, width: 0.07f, height: 1);
            foreach (var side in (ReadOnlySpan<float>)[-0.8f, 0.8f]) Add(shutter, thick: 0.14f, width: 0.48f, height: 1.2f, side);

            // The paint is set anew for each layer, as the mesh keeps the last one for whatever is
            // added next.
            void Add(Paint paint, float thick, float width, float height, float aside = 0)
            {
                house.Paint = paint;
                house.Box(new Vector3(thick, height, width), 0, Poses.At(new Vector3(x, y, z + aside)));
            }
        }
    }

    /// <summary>Shingles between boards, with stones on them for the wind, and a chimney.</summary>
    static void AddRoof(Workbenches work, float length, float half, float eaves, float ridge, Dice dice)
    {
        const float thick = 0.24f;
        // The distance of the first stone from the end is rolled once, so each row on both sides
        // starts alike and differs only in the steps that follow.
        var (shingles, plain, stones) = (work[SceneryStuff.RoofTiles], work.Plain, dice.Next(0.3f, 0.7f));
        shingles.Paint = new Paint(dice.Pick([0xB8A08C, 0xC4A888, 0xA89890]));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Slope is the unit direction from eave to ridge and up stands square to it. Their
            // product is half * (ridge - eaves) minus the same again, which is zero on either
            // side.
            Vector3 foot = new(0, eaves, side * half), top = new(0, ridge, 0), slope = (top - foot) / Vector3.Distance(foot, top),
                up = Vector3.Normalize(new Vector3(0, half, side * (ridge - eaves)));
            shingles.Beam(foot, top, length, thick, Vector3.UnitX, 0, splits: 1, uvScale: 0.6f);
            plain.Paint = new Paint(0xA87848, 0.9f);
            // A board covers the roof's edge at each end. At 0.42 it is taller than the shingles'
            // 0.24, and it starts 0.1 below the foot.
            foreach (var end in (ReadOnlySpan<int>)[-1, 1])
                plain.Beam(foot - slope * 0.1f + Vector3.UnitX * (end * length / 2),
                    top + Vector3.UnitX * (end * length / 2), 0.16f, 0.42f, Vector3.UnitX, 0, splits: 1);
            if (!work.IsFine) continue;
            foreach (var share in (ReadOnlySpan<float>)[0.16f, 0.5f, 0.84f])
            {
                // Half the thickness brings the row to the shingles' surface, and 0.04 more lets
                // the batten of 0.09 lie on it.
                var row = Vector3.Lerp(foot, top, share) + up * (thick / 2 + 0.04f);
                plain.Paint = new Paint(0x8E6844, 0.9f);
                plain.Box(new Vector3(length - 0.5f, 0.09f, 0.12f), 0, Poses.At(row));
                plain.Paint = new Paint(0x7E766E, 0.95f);
                // The stones lie 0.14 up the slope from their batten, which seems to hold them.
                // Steps of 1.2 to 3.4 leave uneven gaps, and the loop ends 0.4 before the edge.
                for (var x = -length / 2 + stones; x < length / 2 - 0.4f; x += dice.Next(1.2f, 3.4f))
                    plain.Sphere(row + slope * 0.14f + new Vector3(x, 0.08f, 0), new Vector3(0.22f, 0.15f, 0.18f), 5, 3);
            }
        }
        plain.Paint = new Paint(0xD4CABC, 0.95f);
        // The chimney stands off the ridge, where the roof is about 0.67 lower. Its foot is 0.85
        // below the ridge, so it ends inside the shingles.
        plain.Box(new Vector3(0.8f, 1.7f, 0.8f), 0, Poses.At(new Vector3(-length * 0.2f, ridge, -half * 0.25f)));
        plain.Paint = new Paint(0x6E645C, 0.9f);
        plain.Box(new Vector3(1, 0.12f, 1), 0, Poses.At(new Vector3(-length * 0.2f, ridge + 0.95f, -half * 0.25f)));
    }
}
