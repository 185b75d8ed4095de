/*
 * Builds saloons and vans from flat outlines that are extruded across the car. The public builders
 * choose a pose and whether it is a wreck; Add does the work round the origin, with the nose
 * towards +z. It lays down hull, glass, roof, posts and fittings, bends them inwards with Rounded,
 * smooths them, adds the wheels, and then applies the pose. In the outlines X is the place along
 * the car and Y the height.
 */
namespace Brackenride;

/// <summary>Cars, on a street or written off long ago. They stand along z and look towards its far end.</summary>
static class Car
{
    /// <summary>
    /// Axle is the distance of both axles from the middle. Arch is 0.08 more than WheelRadius, the
    /// gap round a tyre. Above Belt the cabin begins to lean inwards.
    /// </summary>
    const float Half = 0.86f, Axle = 1.3f, WheelRadius = 0.33f, Arch = 0.41f, Sill = 0.27f, Belt = 0.94f;

    static readonly int[] _new = [0xC8402F, 0xF0EDE4, 0x2F6F8E, 0x46687A, 0xE0A63A, 0xA9B8BC, 0x5A8A6A, 0x7A5A74],
        _vans = [0xF2EEE4, 0xE8C27A, 0x9CC0BC, 0xD8DCE0], _old = [0x4E7A88, 0xA8543C, 0xB8985A, 0x76866A, 0xC4BCAC];

    /// <summary>A body as its side shows it: where the hull is highest, from its nose to its tail; the windows; and the posts between these.</summary>
    sealed record Shape(Vector2[] Top, Vector2[] Windows, float[] Posts);

    /// <summary>
    /// The order of points matters: Hull takes the first and last of Top for nose and tail, and Add
    /// reads Windows as front foot, front top, rear top, rear foot.
    /// </summary>
    static readonly Shape _saloon = new(
        [new(2.14f, 0.36f), new(2.17f, 0.58f), new(2.08f, 0.74f), new(1.78f, 0.83f), new(1.02f, Belt),
            new(-1.42f, Belt + 0.04f), new(-1.98f, Belt), new(-2.13f, 0.78f), new(-2.12f, 0.36f)],
        [new(1.10f, Belt - 0.03f), new(0.34f, 1.42f), new(-0.86f, 1.44f), new(-1.56f, Belt)], [0.02f]);

    /// <summary>Its windows end behind the driver.</summary>
    static readonly Shape _van = new(
        [new(2.14f, 0.36f), new(2.18f, 0.62f), new(2.08f, 0.84f), new(1.62f, 0.98f), new(0.50f, 1.10f),
            new(0.14f, 1.98f), new(-1.94f, 1.98f), new(-2.08f, 1.84f), new(-2.12f, 0.36f)],
        [new(1.60f, 0.96f), new(0.98f, 1.78f), new(0.30f, 1.86f), new(0.30f, 1.02f)], [0.42f]);

    public static void Build(Workbenches work, Dice dice) => Add(work, Matrix4x4.Identity, dice, isWreck: false);

    /// <summary>On the other side of the street.</summary>
    public static void BuildOncoming(Workbenches work, Dice dice) => Add(work, Poses.At(Vector3.Zero, new Vector3(0, 180, 0)), dice, isWreck: false);

    public static void BuildWreck(Workbenches work, Dice dice) =>
        Add(work, Poses.At(new Vector3(0, -0.12f, 0), new Vector3(0, dice.Next(-25, 25), dice.Next(-4, 4))), dice);

    /// <summary>As it comes out of the press.</summary>
    public static void BuildFlat(Workbenches work, Dice dice) =>
        Add(work, Matrix4x4.CreateScale(1.08f, 0.4f, 1.04f) * Poses.At(new Vector3(0, -0.08f, 0), new Vector3(0, dice.Next(-40, 40), dice.Next(-3, 3))),
            dice, canBeVan: false);

    /// <summary>Three wrecks on top of each other, each pressed flat by the next.</summary>
    public static void BuildStack(Workbenches work, Dice dice)
    {
        // A saloon squeezed to 0.84 is about 1.24 high and the step is 1.08, so the wheels of one
        // car reach below the roof of the one beneath. Vans, at 1.98, would stick far into the
        // next car, hence canBeVan: false.
        for (var i = 0; i < 3; i++)
            Add(work, Matrix4x4.CreateScale(1, 0.84f, 1) * Poses.At(new Vector3(dice.Next(-0.2f, 0.2f), i * 1.08f - 0.2f, dice.Next(-0.3f, 0.3f)),
                new Vector3(dice.Next(-4, 4), dice.Next(-12, 12), dice.Next(-3, 3))), dice, canBeVan: false);
    }

    /// <summary>
    /// Adds one car to the plain builder. The pose may hold a scale, since it is applied to the
    /// finished car.
    /// </summary>
    public static void Add(Workbenches work, Matrix4x4 pose, Dice dice, bool isWreck = true, bool canBeVan = true)
    {
        // Without canBeVan nothing is drawn from the dice here.
        var (car, isVan) = (work.Plain, canBeVan && dice.Next() < 0.3f);
        var (mark, shape) = (car.Count, isVan ? _van : _saloon);
        // Wrecks are asked about first, so a wrecked van takes its colour from _old as well.
        var paint = new Paint(dice.Pick(isWreck ? _old : isVan ? _vans : _new), isWreck ? 0.7f : 0.22f);
        var (glass, plastic) = (new Paint(isWreck ? 0x2A2622 : 0x2C3C48, isWreck ? 0.9f : 0.08f), new Paint(0x33373C, 0.7f));
        car.Paint = paint;
        AddSide(car, Hull(shape), 2 * Half, work.IsFine ? 0.07f : 0, 0);
        car.Paint = glass;
        // One slab of glass right across the car. It ends at 0.83 from the middle, and the posts
        // at 0.85, so these stand out before it.
        AddSide(car, shape.Windows, 2 * Half - 0.06f, 0, 0);
        // Nobody looks through below it, past the wheels.
        car.Paint = new Paint(0x1C1C1E, 0.95f);
        car.Box(new Vector3(2 * Half - 0.5f, 0.5f, 3.6f), 0, Poses.At(new Vector3(0, 0.48f, 0)));
        car.Paint = isWreck && dice.Next() < 0.5f ? new Paint(0x8E5636, 0.95f) : paint;
        // The roof of a saloon is a plate of its own, and so can have rusted by itself; a van has
        // its roof in the hull.
        if (!isVan) AddSide(car, [new(0.42f, 1.39f), new(0.26f, 1.47f), new(-0.84f, 1.48f), new(-0.98f, 1.40f)], 2 * Half - 0.02f, 0, 0);
        car.Paint = paint;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var aside = side * (Half - 0.035f);
            var windows = shape.Windows;
            AddPost(car, windows[0], windows[1], 0.05f, aside);
            AddPost(car, windows[3], windows[2], isVan ? 0.05f : 0.13f, aside);
            foreach (var post in shape.Posts) AddPost(car, new(post, Belt), new(post - 0.04f, isVan ? 1.84f : 1.44f), 0.05f, aside);
        }
        // Fittings go in before the bending, so that bumpers, lamps and mirrors follow the
        // narrowed body.
        if (work.IsFine) AddFittings(car, isWreck, plastic, isVan ? paint.Shaded(0.55f) : null);
        foreach (ref var corner in car.From(mark)) corner.Position = Rounded(corner.Position);
        // Smooths after the bending, so that it works on the final shape, and before the wheels,
        // which are thus neither bent nor smoothed with the body.
        car.Smooth(mark, 34);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            foreach (var axle in (ReadOnlySpan<float>)[-Axle, Axle])
                if (!isWreck || dice.Next() < 0.7f) AddWheel(car, new Vector3(side * (Half - 0.1f), WheelRadius, axle), side, isWreck);
        // Must be last: Rounded and the wheels count on the car's own axes, with height in Y and
        // length in Z.
        car.Move(mark, pose);
    }

    /// <summary>The outline with its wheel arches.</summary>
    static Vector2[] Hull(Shape shape)
    {
        // The outline runs along the underside from tail to nose, over both arches, and back over
        // the top from nose to tail. The rear arch goes from (-1.71, 0.27) over points at a height
        // of about 0.72 to (-0.89, 0.27). Were the axles swapped, the outline would cross itself.
        const int steps = 5;
        var outline = new List<Vector2>();
        foreach (var axle in (ReadOnlySpan<float>)[-Axle, Axle])
            for (var i = 0; i <= steps; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI * i / steps);
                outline.Add(new Vector2(axle - Arch * cos, Sill + (WheelRadius + Arch - Sill) * sin));
            }
        return [new(shape.Top[^1].X + 0.06f, Sill), .. outline, new(shape.Top[0].X - 0.06f, Sill), .. shape.Top];
    }

    /// <summary>A plate whose outline lies along the car.</summary>
    static void AddSide(MeshBuilder car, ReadOnlySpan<Vector2> outline, float width, float bevel, float aside) =>
        car.Extrude(outline, width, bevel, Poses.FromAxes(Vector3.UnitX * aside, Vector3.UnitZ, Vector3.UnitY, -Vector3.UnitX));

    /// <summary>
    /// The width is added on both sides of the line, so 0.05 makes a post 0.1 wide. Foot and top
    /// may differ along the car, which gives it its slant.
    /// </summary>
    static void AddPost(MeshBuilder car, Vector2 foot, Vector2 top, float width, float aside)
    {
        var across = Vector2.UnitX * width;
        AddSide(car, [foot + across, top + across, top - across, foot - across], 0.05f, 0, aside);
    }

    /// <summary>
    /// Adds what is seen from nearby; the stripe is null for saloons. An end of 1 is the nose, -1
    /// the tail.
    /// </summary>
    static void AddFittings(MeshBuilder car, bool isWreck, Paint plastic, Paint? stripe)
    {
        foreach (var end in (ReadOnlySpan<int>)[-1, 1])
        {
            car.Paint = plastic;
            car.Box(new Vector3(1.66f, 0.17f, 0.16f), 0.03f, Poses.At(new Vector3(0, 0.4f, end * 2.12f)));
            if (end > 0) car.Box(new Vector3(0.74f, 0.11f, 0.05f), 0, Poses.At(new Vector3(0, 0.62f, 2.15f)));
            car.Paint = new Paint(0xF4F1E6, 0.5f);
            // The plate is at height 0.42 and z = 2.2 in front, and at 0.66 and z = -2.13 behind,
            // closer in because it sits on the body above the bumper.
            car.Box(new Vector3(0.42f, 0.1f, 0.03f), 0, Poses.At(new Vector3(0, end > 0 ? 0.42f : 0.66f, end * 2.2f - (end > 0 ? 0 : -0.07f))));
            car.Paint = isWreck ? plastic : end > 0 ? new Paint(0xFFF4DA, 0.1f, glow: 0.25f) : new Paint(0xD8281E, 0.2f, glow: 0.18f);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                car.Box(new Vector3(0.36f, 0.14f, 0.1f), 0, Poses.At(new Vector3(side * 0.62f, end > 0 ? 0.64f : 0.80f, end * 2.1f)));
        }
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            car.Paint = plastic;
            car.Box(new Vector3(0.2f, 0.13f, 0.1f), 0, Poses.At(new Vector3(side * (Half + 0.08f), 1.02f, 0.86f)));
            // Each pair is the seam at the front of a door and its handle near the back: the first
            // door runs from 0.86 to the next seam at 0.01, with its handle at 0.16.
            foreach (var (seam, handle) in (ReadOnlySpan<(float, float)>)[(0.86f, 0.16f), (0.01f, -0.74f)])
            {
                car.Box(new Vector3(0.012f, 0.52f, 0.016f), 0, Poses.At(new Vector3(side * Half, 0.65f, seam)));
                car.Box(new Vector3(0.03f, 0.03f, 0.15f), 0, Poses.At(new Vector3(side * Half, 0.82f, handle)));
            }
            if (stripe is not { } color) continue;
            car.Paint = color;
            car.Box(new Vector3(0.014f, 0.42f, 1.9f), 0, Poses.At(new Vector3(side * Half, 1.42f, -0.96f)));
        }
    }

    static void AddWheel(MeshBuilder car, Vector3 hub, int side, bool isWreck)
    {
        // A lathe turns round Y. This quarter turn, mirrored by side, points that axis outwards,
        // so the dish of the rim shows on both sides of the car.
        var pose = Poses.At(hub, new Vector3(0, 0, -90 * side));
        car.Paint = new Paint(0x24242A, 0.9f);
        // The last point repeats the first, which closes the profile into a ring with room for the
        // rim.
        car.Lathe([new(WheelRadius, -0.1f), new(WheelRadius, 0.08f), new(0.21f, 0.11f), new(WheelRadius, -0.1f)], pose, 12);
        car.Paint = isWreck ? new Paint(0x8A5A3C, 0.9f) : new Paint(0xC6CCD2, 0.3f, 0.5f);
        car.Lathe([new(0, -0.05f), new(0.215f, 0.11f), new(0.16f, 0.05f), new(0, 0.1f)], pose, 9, 20);
    }

    /// <summary>Cabins lean inwards, and both ends are narrower than the middle.</summary>
    static Vector3 Rounded(Vector3 place)
    {
        // A roof at 1.48 leans by 0.2 * 0.54 = 0.108, so x = 0.85 becomes about 0.76. Below Belt
        // nothing leans.
        var lean = 0.20f * MathF.Max(0, place.Y - Belt);
        var end = 0.11f * Noise.SmoothStep(1.55f, 2.2f, MathF.Abs(place.Z));
        return place with { X = place.X * (1 - lean - end) };
    }
}
