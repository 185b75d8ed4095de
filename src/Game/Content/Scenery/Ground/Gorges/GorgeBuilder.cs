namespace Brackenride;

/// <summary>The walls of a gorge: layers of rock, each a step behind the one below it, that run down into the ground on both sides of the track.</summary>
sealed class GorgeBuilder(Landscape land, Country country, int seed, bool isLow)
{
    const float CellLength = 32;

    /// <summary>Metres that a layer of rock is high more or less, and by how much the next one stands back.</summary>
    const float Layer = 2.7f, Ledge = 1.1f;

    /// <summary>The first layer lies below the ground, so that no hollow shows its edge. The last one is higher than any wall.</summary>
    const int FirstLayer = -2, LastLayer = 8;

    /// <summary>Metres behind the track's middle that rock never comes into.</summary>
    const float Clearing = 8.2f;

    /// <summary>How far below the boards the near wall ends, and how much of it lies in the ground.</summary>
    const float BelowBoards = 1.3f, Sunk = 0.35f, HighestRim = 4.5f;

    /// <summary>The near wall from its foot over its top: metres beside the track, and shares of its height.</summary>
    static readonly (float Aside, float Up)[] _rim = [(3.3f, -0.5f), (3.4f, 0.45f), (4.2f, 0.5f),
        (4.35f, 0.92f), (6, 1), (8.5f, 0.97f), (8.7f, 1.12f), (12, 1.1f), (17, 1), (22, -1)];

    /// <summary>Where the net has its points on each layer: at its foot, on its face, under its edge, on its edge.</summary>
    static readonly float[] _risers = [0, 0.5f, 0.86f, 1];

    static readonly Vector3[] _layers = [Colors.Rgb(0xF0EEEC), Colors.Rgb(0xE6DCD8), Colors.Rgb(0xFCFAF8), Colors.Rgb(0xDCB8AC), Colors.Rgb(0xEEE6E4)];

    readonly float _step = isLow ? 2.4f : 1;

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

    /// <summary>The wall ends with a whole layer, or its top would look mown.</summary>
    int TopAt(GorgeStretch gorge, float along)
    {
        var (layer, height) = (FirstLayer, HeightAt(gorge, along));
        while (layer + 1 < LastLayer && FootOf(layer + 2, along) < height) layer++;
        return layer;
    }

    /// <summary>How high above the wall's foot a layer begins: they are bent, and none is as thick as the next.</summary>
    float FootOf(int layer, float along) =>
        Layer * (layer + 0.5f * Noise.Hash(layer, seed) + 0.55f * Noise.Gradient(along * 0.013f, 1.5f, seed: seed)
            + 0.12f * Noise.Gradient(along * 0.09f, layer * 0.3f, seed: seed));

    /// <summary>A point of the wall's face, so far up a layer.</summary>
    Vector3 FaceAt(int layer, float share, float along)
    {
        var up = float.Lerp(FootOf(layer, along), FootOf(layer + 1, along), share);
        // Buttresses stand out and clefts run down between them; every layer is split into blocks of its own.
        var buttress = 3.8f * Noise.Gradient(along * 0.055f, up * 0.03f, seed: seed + 1)
            + 2.2f * MathF.Abs(Noise.Gradient(along * 0.16f, up * 0.04f, seed: seed + 2));
        var block = Noise.Hash((int)MathF.Floor(along / 3.1f + 5 * Noise.Hash(layer, seed + 3)), layer, seed + 4);
        var overhang = 0.45f * Noise.SmoothStep(0.2f, 0.9f, share);
        var aside = Clearing + 1.6f + MathF.Max(-1.6f, buttress) + Ledge * MathF.Max(layer, -1) + 1.2f * block - overhang;
        return land.Route.ToWorld(new Vector3(-MathF.Max(aside, Clearing), 0, along)) with { Y = land.Beside(-Clearing - 1, along).Y + up };
    }

    Mesh Wall(GorgeStretch gorge, float from, float to)
    {
        var rock = new MeshBuilder();
        var columns = (int)MathF.Ceiling((to - from) / _step);
        var rows = (LastLayer - FirstLayer) * _risers.Length;
        var (net, light) = (new Vector3[columns + 1, rows + 2], new float[columns + 1, rows + 2]);
        for (var i = 0; i <= columns; i++)
        {
            var along = from + (to - from) * i / columns;
            var top = TopAt(gorge, along);
            for (var k = 0; k < rows; k++)
            {
                var (layer, share) = (FirstLayer + k / _risers.Length, _risers[k % _risers.Length]);
                (net[i, k], light[i, k]) = layer <= top ? (FaceAt(layer, share, along), 0.45f + 0.55f * share) : (net[i, k - 1], 1);
            }
            // Over its top it goes on, and down behind.
            var back = land.Route.RightAt(along) * -1;
            net[i, rows] = net[i, rows - 1] + back * 4 + Vector3.UnitY * 0.6f * gorge.At(along);
            net[i, rows + 1] = net[i, rows - 1] + back * 12 - Vector3.UnitY * 22;
            light[i, rows] = light[i, rows + 1] = 1;
        }
        Cover(rock, net, light);
        return Finish(rock, "Gorge wall", cracks: 7, TintOf);
    }

    /// <summary>The other wall is cut open: one looks over its rim. It never hides the boards.</summary>
    Mesh NearRim(GorgeStretch gorge, float from, float to)
    {
        var rock = new MeshBuilder();
        var columns = (int)MathF.Ceiling((to - from) / _step);
        var (net, light) = (new Vector3[columns + 1, _rim.Length], new float[columns + 1, _rim.Length]);
        for (var i = 0; i <= columns; i++)
        {
            var along = from + (to - from) * i / columns;
            var block = Noise.Hash((int)MathF.Floor(along / 3.7f), 3, seed + 5);
            var height = MathF.Min(RoomAt(along), HighestRim * (0.75f + 0.25f * block)) * gorge.At(along)
                * Noise.SmoothStep(-0.6f, -0.3f, Noise.Gradient(along * 0.05f, 4.5f, seed: seed + 6));
            var shift = 0.9f * MathF.Abs(Noise.Gradient(along * 0.17f, 9.5f, seed: seed + 7)) + 0.7f * block;
            for (var k = 0; k < _rim.Length; k++)
            {
                var foot = land.Beside(_rim[0].Aside, along).Y;
                var place = land.Beside(_rim[k].Aside + shift, along);
                net[i, k] = place with { Y = _rim[k].Up < 0 ? place.Y + _rim[k].Up : foot + height * _rim[k].Up - Sunk };
                light[i, k] = 0.5f + 0.5f * Math.Clamp(_rim[k].Up, 0, 1);
            }
        }
        Cover(rock, net, light);
        rock.Flip(0);
        return Finish(rock, "Gorge rim", cracks: 4, static _ => _layers[1] * 0.94f);
    }

    /// <summary>Metres between the ground and what may stand in front of the boards, for some way to both sides: one looks ahead. None at a gap.</summary>
    float RoomAt(float along)
    {
        var room = float.PositiveInfinity;
        for (var near = along - 2; near <= along + 5; near++) room = MathF.Min(room, land.TrackAbove(near));
        return MathF.Max(0, room - BelowBoards);
    }

    static void Cover(MeshBuilder rock, Vector3[,] net, float[,] light)
    {
        for (var i = 0; i + 1 < net.GetLength(0); i++)
            for (var k = 0; k + 1 < net.GetLength(1); k++)
            {
                if (net[i, k] == net[i, k + 1] && net[i + 1, k] == net[i + 1, k + 1]) continue;
                var mark = rock.Count;
                rock.Quad(net[i, k], net[i, k + 1], net[i + 1, k + 1], net[i + 1, k]);
                float[] openness = [light[i, k], light[i, k + 1], light[i + 1, k + 1], light[i, k], light[i + 1, k + 1], light[i + 1, k]];
                var next = 0;
                foreach (ref var corner in rock.From(mark)) corner.Color = corner.Color with { W = openness[next++] };
            }
    }

    /// <param name="cracks">Metres that the texture spans.</param>
    Mesh Finish(MeshBuilder rock, string name, float cracks, Func<int, Vector3> tintOf)
    {
        rock.Smooth(0, 26);
        foreach (ref var corner in rock.From(0))
        {
            var place = corner.Position;
            var layer = (place.Y + 2 * Noise.Gradient(place.Z * 0.013f, 1.5f, seed: seed)) / Layer;
            var (id, share) = ((int)MathF.Floor(layer), Noise.SmoothStep(0.75f, 1, layer - MathF.Floor(layer)));
            var tint = Vector3.Lerp(tintOf(id), tintOf(id + 1), share) * (1 + 0.10f * Noise.Gradient(place.Z * 0.13f, place.Y * 0.2f, seed: seed));
            // Corners between the layers are dark, their edges worn pale.
            var openness = corner.Color.W;
            corner.Color = new Vector4(Vector3.Min(tint * country.Air.RockTint * (0.72f + 0.28f * openness), Vector3.One), openness);
            corner.Uv = (MathF.Abs(corner.Normal.Z) > 0.75f
                ? new Vector2(place.X, place.Y)
                : new Vector2(place.Z + 0.3f * place.X, place.Y + 0.8f * place.X)) / cracks;
        }
        return rock.ToMesh(name);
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
            if (FootOf(layer, along) < 0.5f || layer > TopAt(gorge, along)) continue;
            bed.Plant(model, Bed.Pose(FaceAt(layer, 0, along) + land.Route.RightAt(along) * 0.5f - Vector3.UnitY * 0.1f, turn, size), tint);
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
            if (top < 1) continue;
            var pose = Bed.Pose(FaceAt(top, 1, along) - land.Route.RightAt(along) * 2.5f - Vector3.UnitY * 0.2f, turn, size);
            crowns.Plant(model.Leaves, pose, tint);
            trunks.Plant(model.Wood, pose, Vector3.One);
        }
        return crowns.IsEmpty ? [] : [(materials[country.OtherTrees.Leaves], crowns.ToMesh("Gorge trees")), (materials.Wood, trunks.ToMesh("Gorge trunks"))];
    }
}
