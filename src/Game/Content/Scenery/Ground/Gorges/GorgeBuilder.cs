namespace Brackenride;

/// <summary>The walls of a gorge: layers of rock, each a step behind the one below it, that run down into the ground on both sides of the track.</summary>
sealed class GorgeBuilder(Landscape land, Country country, int seed, bool isLow)
{
    const float CellLength = 32;

    /// <summary>Metres that a layer of rock is high more or less, and by how much the next one stands back.</summary>
    const float Layer = 2.7f, Ledge = 1.1f;

    /// <summary>How far up a layer its edge begins to be round.</summary>
    const float Edge = 0.87f;

    /// <summary>The first layer lies below the ground, so that no hollow shows its edge. The last one is higher than any wall.</summary>
    const int FirstLayer = -2, LastLayer = 8;

    /// <summary>Metres behind the track's middle that rock never comes into, and between the edge of the wall's top and its back.</summary>
    const float Clearing = 8.2f, TopWidth = 4;

    /// <summary>How far below the boards the near wall ends, and how much of it lies in the ground.</summary>
    const float BelowBoards = 1.3f, Sunk = 0.35f, HighestRim = 4.5f;

    /// <summary>The near wall over its top down to its foot: metres beside the track, and shares of its height.</summary>
    static readonly (float Aside, float Up)[] _rim = [(22, -1), (17, 1), (12, 1.1f), (8.7f, 1.12f),
        (8.5f, 0.97f), (6, 1), (4.35f, 0.92f), (4.2f, 0.5f), (3.4f, 0.45f), (3.3f, -0.5f)];

    static readonly Vector3[] _layers = [Colors.Rgb(0xF0EEEC), Colors.Rgb(0xE6DCD8), Colors.Rgb(0xFCFAF8), Colors.Rgb(0xDCB8AC), Colors.Rgb(0xEEE6E4)];

    /// <summary>The tint of what the sun doesn't reach: the rock around lights it, or it would look like another stone under a blue sky.</summary>
    static readonly Vector3 _shaded = Colors.Rgb(0xFFDAB4);

    /// <summary>Metres between the net's columns on the high wall and on the near one.</summary>
    readonly float _step = isLow ? 2.4f : 0.5f, _rimStep = isLow ? 2.4f : 1;

    /// <summary>Where the net has its points on each layer: at its foot, on its face, round its edge.</summary>
    readonly float[] _risers = isLow ? [0, Edge, 1] : [0, 0.5f, Edge, 0.96f, 1];

    /// <summary>A point of the rock: how much of the sky it sees, and how far back its layer lies, for the texture to go on over ledges.</summary>
    readonly record struct Point(Vector3 Place, float Openness, float Back);

    public void AddTo(SceneryParts parts, SceneryMaterials materials)
    {
        foreach (var gorge in land.Gorges)
            for (var from = gorge.From; from < gorge.To; from += CellLength)
            {
                var (start, end) = (from, MathF.Min(from + CellLength, gorge.To));
                parts.Add(materials.Cliff, () => Wall(gorge, start, end), castsShadow: true, isStatic: true);
                parts.Add(materials.Cliff, () => NearRim(gorge, start, end), castsShadow: !isLow, isStatic: true);
                parts.Add(materials.Leaves, () => Bushes(gorge, start, end), castsShadow: false, isStatic: true);
                parts.Add(() => Trees(gorge, start, end, materials), castsShadow: false, isStatic: true);
            }
    }

    /// <summary>Above the ground behind the track.</summary>
    float HeightAt(GorgeStretch gorge, float along)
    {
        var height = 10.5f + 6 * Noise.Gradient(along * 0.019f, 2.5f, seed: seed) + 1.8f * Noise.Gradient(along * 0.12f, 7.5f, seed: seed);
        foreach (var rock in land.HighRocks) height = MathF.Max(height, rock.At(along));
        return gorge.At(along) * height;
    }

    /// <summary>The wall's last layer, and how high it ends: mostly it's whole, or the top would look mown. Its ends are round.</summary>
    (int Layer, float Height) TopAt(GorgeStretch gorge, float along)
    {
        var (layer, height) = (FirstLayer, HeightAt(gorge, along));
        while (layer + 1 < LastLayer && FootOf(layer + 1, along) < height) layer++;
        var (foot, end) = (FootOf(layer, along), FootOf(layer + 1, along));
        var worn = 1 - Math.Clamp(2 * (height - foot) / (end - foot) - 1, 0, 1);
        return (layer, float.Lerp(foot, end, MathF.Sqrt(1 - worn * worn)));
    }

    /// <summary>How high above the wall's foot a layer begins: they are bent, and none is as thick as the next.</summary>
    float FootOf(int layer, float along) =>
        Layer * (layer + 0.5f * Noise.Hash(layer, seed) + 0.55f * Noise.Gradient(along * 0.013f, 1.5f, seed: seed)
            + 0.12f * Noise.Gradient(along * 0.09f, layer * 0.3f, seed: seed));

    /// <summary>A point of the wall's face, so far up what weather has left of a layer.</summary>
    /// <param name="top">Where the wall ends.</param>
    Vector3 FaceAt(int layer, float share, float along, float top)
    {
        var (foot, height) = (FootOf(layer, along), FootOf(layer + 1, along) - FootOf(layer, along));
        var worn = 1 - Math.Clamp((top - foot) / height, 0, 1);
        var up = foot + share * (1 - worn) * height;
        // Buttresses stand out and clefts run down between them; every layer is split into blocks of its own.
        var buttress = 3.8f * Noise.Gradient(along * 0.055f, up * 0.03f, seed: seed + 1)
            + 2.2f * MathF.Abs(Noise.Gradient(along * 0.16f, up * 0.04f, seed: seed + 2));
        var at = along / 4.6f + 5 * Noise.Hash(layer, seed + 3) + 0.7f * Noise.Gradient(along * 0.11f, layer + 0.5f, seed: seed + 3);
        var (block, across) = ((int)MathF.Floor(at), at - MathF.Floor(at));
        var joint = float.Lerp(Noise.Hash(block, layer, seed + 4), Noise.Hash(block + 1, layer, seed + 4), across) * MathF.Pow(2 * across - 1, 2);
        var overhang = 0.45f * Noise.SmoothStep(0.2f, Edge, share) - 0.35f * MathF.Pow(MathF.Max(0, share - Edge) / (1 - Edge), 2);
        var aside = Clearing + 1.6f + MathF.Max(-1.6f, buttress) + Ledge * MathF.Max(layer, -1) + joint - (1 - worn) * overhang + 2 * worn * worn;
        return land.Route.ToWorld(new Vector3(-MathF.Max(aside, Clearing), 0, along)) with { Y = land.Beside(-Clearing - 1, along).Y + up };
    }

    /// <summary>How far the wall's top goes on behind its edge, before it falls away. Seen from above, the ends of layers are round too.</summary>
    Vector3 BehindTop(GorgeStretch gorge, float along, Vector3 edge)
    {
        var (top, before, after) = (TopAt(gorge, along).Height, TopAt(gorge, along - TopWidth).Height, TopAt(gorge, along + TopWidth).Height);
        var falls = MathF.Max(0, top - MathF.Min(before, after));
        return edge - land.Route.RightAt(along) * TopWidth + Vector3.UnitY * (0.6f * gorge.At(along) - falls);
    }

    Mesh Wall(GorgeStretch gorge, float from, float to)
    {
        var columns = Columns(from, to, _step);
        var rows = (LastLayer - FirstLayer) * _risers.Length;
        var net = new Point[columns.Length, rows + 2];
        for (var i = 0; i < columns.Length; i++)
        {
            var along = columns[i];
            var top = TopAt(gorge, along);
            for (var k = 0; k < rows; k++)
            {
                var (layer, share) = (FirstLayer + k / _risers.Length, _risers[k % _risers.Length]);
                net[i, k] = layer <= top.Layer
                    ? new Point(FaceAt(layer, share, along, top.Height), FootOf(layer, along) < top.Height ? 0.45f + 0.55f * share : 1, Ledge * layer)
                    : net[i, k - 1];
            }
            var edge = net[i, rows - 1];
            net[i, rows] = new Point(BehindTop(gorge, along, edge.Place), 1, edge.Back + TopWidth);
            net[i, rows + 1] = new Point(edge.Place - land.Route.RightAt(along) * 12 - Vector3.UnitY * 22, 1, edge.Back + 12);
        }
        return Cover("Gorge wall", net, cracks: 7);
    }

    /// <summary>The other wall is cut open: one looks over its rim. It never hides the boards.</summary>
    Mesh NearRim(GorgeStretch gorge, float from, float to)
    {
        var columns = Columns(from, to, _rimStep);
        var net = new Point[columns.Length, _rim.Length];
        for (var i = 0; i < columns.Length; i++)
        {
            var along = columns[i];
            var block = Noise.Hash((int)MathF.Floor(along / 3.7f), 3, seed + 5);
            var height = MathF.Min(RoomAt(along), HighestRim * (0.75f + 0.25f * block)) * gorge.At(along)
                * Noise.SmoothStep(-0.6f, -0.3f, Noise.Gradient(along * 0.05f, 4.5f, seed: seed + 6));
            var shift = 0.9f * MathF.Abs(Noise.Gradient(along * 0.17f, 9.5f, seed: seed + 7)) + 0.7f * block;
            for (var k = 0; k < _rim.Length; k++)
            {
                var foot = land.Beside(_rim[^1].Aside, along).Y;
                var place = land.Beside(_rim[k].Aside + shift, along);
                place.Y = _rim[k].Up < 0 ? place.Y + _rim[k].Up : foot + height * _rim[k].Up - Sunk;
                net[i, k] = new Point(place, 0.5f + 0.5f * Math.Clamp(_rim[k].Up, 0, 1), _rim[k].Aside);
            }
        }
        return Cover("Gorge rim", net, cracks: 4);
    }

    /// <summary>Metres between the ground and what may stand in front of the boards, for some way to both sides: one looks ahead. None at a gap.</summary>
    float RoomAt(float along)
    {
        var room = float.PositiveInfinity;
        for (var near = along - 2; near <= along + 5; near++) room = MathF.Min(room, land.TrackAbove(near));
        return MathF.Max(0, room - BelowBoards);
    }

    /// <summary>Where a piece of rock has its columns of points. The first and the last one lie in the pieces next to it.</summary>
    static float[] Columns(float from, float to, float step)
    {
        var count = (int)MathF.Ceiling((to - from) / step);
        return [.. Enumerable.Range(-1, count + 3).Select(i => from + (to - from) * i / count)];
    }

    /// <param name="cracks">Metres that the texture spans.</param>
    Mesh Cover(string name, Point[,] net, float cracks)
    {
        var rock = new MeshBuilder();
        var marks = new int[net.GetLength(0)];
        for (var i = 0; i + 1 < marks.Length; i++)
        {
            marks[i] = rock.Count;
            for (var k = 0; k + 1 < net.GetLength(1); k++)
            {
                var (a, b, c, d) = (net[i, k], net[i, k + 1], net[i + 1, k + 1], net[i + 1, k]);
                if (a == b && c == d) continue;
                var facing = Vector3.Abs(Vector3.Cross(c.Place - a.Place, d.Place - b.Place));
                var isEnd = facing.Z > MathF.Max(1.5f * facing.X, 0.7f * facing.Y);
                var mark = rock.Count;
                rock.Quad(a.Place, b.Place, c.Place, d.Place);
                Point[] corners = [a, b, c, a, c, d];
                for (var n = 0; n < corners.Length; n++)
                {
                    ref var corner = ref rock.From(mark)[n];
                    var (place, openness, back) = corners[n];
                    corner.Color = corner.Color with { W = openness };
                    corner.Uv = new Vector2(isEnd ? place.X : place.Z, isEnd ? place.Y : place.Y + back) / cracks;
                }
            }
        }
        rock.Smooth(0, 60);
        foreach (ref var corner in rock.From(0))
        {
            var place = corner.Position;
            var layer = (place.Y + 2 * Noise.Gradient(place.Z * 0.013f, 1.5f, seed: seed)) / Layer;
            var (id, share) = ((int)MathF.Floor(layer), Noise.SmoothStep(0.75f, 1, layer - MathF.Floor(layer)));
            var tint = Vector3.Lerp(TintOf(id), TintOf(id + 1), share) * (1 + 0.10f * Noise.Gradient(place.Z * 0.13f, place.Y * 0.2f, seed: seed));
            // Corners between the layers are dark, their edges worn pale.
            var openness = corner.Color.W;
            var shade = MathF.Max(Noise.SmoothStep(0.3f, -0.1f, Vector3.Dot(corner.Normal, country.Air.SunDirection)), 0.4f * corner.Normal.Y);
            tint *= Vector3.Lerp(Vector3.One, _shaded, MathF.Max(shade, 1 - openness));
            corner.Color = new Vector4(Vector3.Min(tint * country.Air.RockTint * (0.72f + 0.28f * openness), Vector3.One), openness);
        }
        var mesh = rock.ToMesh(name);
        // What lies in the neighbouring pieces was there for the normals: no seam shows between them.
        mesh.Triangles = mesh.Triangles[marks[1]..marks[^2]];
        return mesh;
    }

    Vector3 TintOf(int layer) => _layers[(int)(Noise.Hash(layer, seed) * _layers.Length)];

    /// <summary>Green holds on wherever a ledge has caught some earth.</summary>
    Mesh? Bushes(GorgeStretch gorge, float from, float to)
    {
        var dice = new Dice(seed + 13 + (int)from);
        var bed = new Bed();
        var models = PlantModels.Make(3, i => Bush.Build(i + 51, isLow ? 12 : 20));
        for (var i = 0; i < 13; i++)
        {
            var (along, layer) = (dice.Next(from, to), (int)dice.Next(0, LastLayer));
            var (size, model, turn, tint) = (dice.Next(0.3f, 0.9f), dice.Pick(models), dice.Turn(), Colors.Rgb(dice.Pick(country.Leaves)));
            var top = TopAt(gorge, along);
            if (FootOf(layer, along) < 0.5f || layer >= top.Layer) continue;
            bed.Plant(model, Bed.Pose(FaceAt(layer, 0, along, top.Height) + land.Route.RightAt(along) * 0.5f - Vector3.UnitY * 0.1f, turn, size), tint);
        }
        return bed.IsEmpty ? null : bed.ToMesh("Gorge bushes");
    }

    /// <summary>On the wall's top, against the sky.</summary>
    IEnumerable<(Material, Mesh)> Trees(GorgeStretch gorge, float from, float to, SceneryMaterials materials)
    {
        var dice = new Dice(seed + 17 + (int)from);
        var (crowns, trunks) = (new Bed(), new Bed());
        var models = PlantModels.Make(3, i => country.OtherTrees.Build(i + 11, 0.45f));
        for (var along = from + dice.Next(0, 9); along < to; along += dice.Next(3, 19))
        {
            var (top, model, turn, tint) = (TopAt(gorge, along), dice.Pick(models), dice.Turn(), Colors.Rgb(dice.Pick(country.Firs)));
            var size = dice.Next(4, 7.5f) / TreeModel.Height;
            if (top.Layer < 2) continue;
            var edge = FaceAt(top.Layer, 1, along, top.Height);
            var pose = Bed.Pose(Vector3.Lerp(edge, BehindTop(gorge, along, edge), 0.6f) - Vector3.UnitY * 0.2f, turn, size);
            crowns.Plant(model.Leaves, pose, tint);
            trunks.Plant(model.Wood, pose, Vector3.One);
        }
        return crowns.IsEmpty ? [] : [(materials[country.OtherTrees.Leaves], crowns.ToMesh("Gorge trees")), (materials.Wood, trunks.ToMesh("Gorge trunks"))];
    }
}
