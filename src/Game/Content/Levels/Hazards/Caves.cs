namespace Brackenride;

/// <summary>Stretches of a gorge under an overhang of its rock, with stones that hang from it and others that grow towards them.</summary>
public static class Caves
{
    /// <summary>Metres from the track back into the gorge's wall, and from there out over the track; a little less at its ends.</summary>
    const float Wall = 15, EndsBehind = 3, CeilingInFront = 5;

    /// <summary>Metres over which the overhang comes out, and within which no stones hang from it.</summary>
    const float Rise = 7;

    const float Spacing = 6, Depth = 2, Relief = 1.5f;

    static readonly SharedAssets<string, Material> _materials = new();

    static readonly AnimationCurve _hanging = AnimationCurve.Straight((0, 0.02f), (0.3f, 0.2f), (0.7f, 0.45f), (1, 1)), _standing = _hanging.Reversed();

    /// <summary>No sky lights it, and little of the sun.</summary>
    static Material Ceiling =>
        _materials.Get("Ceiling",
            static () => new Material("Cave ceiling")
                { MainTexture = SceneryTextures.Cliff, IsDoubleSided = true, Color = new Vector4(Colors.Rgb(0x74665E), 1) });

    static Material Rock =>
        _materials.Get("Rock",
            static () => new Material("Cave rock") { MainTexture = SceneryTextures.Cliff, IsDoubleSided = true, Color = new Vector4(Colors.Rgb(0xE8D8C8), 1) });

    /// <summary>The next metres lie under rock, whatever the track does there.</summary>
    /// <param name="height">Metres of air above the track: jumps need room.</param>
    public static Course Cave(this Course course, float length = 60, float height = 6)
    {
        var from = course.Here;
        course.Note<List<HighRock>>().Add(new HighRock(from.Z, from.Z + length, Above: height + 11));
        return course.Put("Cave", from, cave =>
        {
            var dice = new Dice(400 + (int)from.Z);
            var vault = AddRock("Vault");
            vault.Material = Ceiling;
            (vault.Resolution, vault.UvScale, vault.MaxDelta, vault.Scale, vault.Seed) = (0.9f, 0.22f, Relief, 160, 300 + from.Z);
            (vault.CustomParams.WallHeight, vault.CustomParams.CeilingLength, vault.CustomParams.WallAngle) = (Depth, Wall + CeilingInFront, 8);
            vault.AbortChildren();
            var edge = new SceneObject("Edge", vault.Transform).Transform;
            // Backwards, for the ceiling to reach towards the camera.
            for (var along = length; along >= 0; along -= Spacing)
            {
                var (aside, up) = EdgeAt(along);
                Place(new SceneObject("Marker", edge), aside, up, along);
            }
            vault.CreateCustomWall();
            AddBrow();

            for (var along = Rise; along < length - Rise; along += dice.Next(3, 7))
            {
                var size = dice.Next(3.4f, 6);
                AddStone(_hanging, -dice.Next(2.6f, 5.5f), height + Relief - size, along, size);
                AddStone(_standing, -dice.Next(3.4f, 5.5f), -4, along + dice.Next(-1.5f, 1.5f), size + 1);
            }

            // Where wall and ceiling meet.
            (float Aside, float Up) EdgeAt(float along)
            {
                var inside = (Math.Min(along, length - along) / Rise).Clamp01();
                return (-float.Lerp(Wall + EndsBehind, Wall, inside), height);
            }

            // The ceiling is as thin as a sheet. Its front edge lies behind a thick brow, which also covers its back.
            void AddBrow()
            {
                const float step = 1.4f;
                (float Aside, float Up)[] shape = [(-1.4f, 0.6f), (0.1f, -0.5f), (0.8f, 0.5f), (0.9f, 1.5f),
                    (-0.1f, 2.1f), (-0.6f, 3.2f), (-2.8f, 3.6f), (-3.6f, 4.7f), (-8, 4.4f), (-14, 0)];
                var (rock, last) = (new MeshBuilder(), new Vector3[shape.Length]);
                for (var along = 0f; along <= length; along += step)
                {
                    var (aside, up) = EdgeAt(along);
                    var next = new Vector3[shape.Length];
                    for (var i = 0; i < shape.Length; i++)
                    {
                        var block = Noise.Hash((int)(along / 4.2f), (i + 1) / 3, 21);
                        var place = new Vector3(aside + Wall + CeilingInFront + shape[i].Aside + block, 0, from.Z + along);
                        next[i] = course.Route.ToWorld(place) with
                            { Y = course.HeightAt(from.Z + along) + up + shape[i].Up + 0.5f * Noise.Gradient(along * 0.13f, 0.5f, seed: 23) };
                        if (i > 0 && along > 0) rock.Quad(last[i - 1], last[i], next[i], next[i - 1]);
                    }
                    if (along == 0 || along + step > length) Close(next);
                    last = next;
                }
                rock.Smooth(0, 26);
                foreach (ref var corner in rock.From(0))
                {
                    var (place, open) = (corner.Position, Noise.SmoothStep(-0.7f, 0.3f, corner.Normal.Y));
                    corner.Color = new Vector4(new Vector3(0.62f + 0.38f * open), 0.4f + 0.6f * open);
                    corner.Uv = (MathF.Abs(corner.Normal.Z) > 0.75f
                        ? new Vector2(place.X, place.Y)
                        : new Vector2(place.Z + 0.3f * place.X, place.Y + 0.8f * place.X)) / 7;
                }
                var brow = new SceneObject("Brow");
                brow.Transform.SetParent(cave.Transform);
                brow.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.IsStatic) = (brow.Own(rock.ToMesh("Brow")), Rock, true));

                void Close(Vector3[] end)
                {
                    var middle = end.Aggregate(Vector3.Add) / end.Length;
                    for (var i = 0; i < end.Length; i++) rock.Triangle(middle, end[i], end[(i + 1) % end.Length]);
                }
            }

            void AddStone(AnimationCurve shape, float aside, float up, float along, float size)
            {
                var stone = AddRock("Stone");
                Place(stone.SceneObject, aside, up, along);
                (stone.Lol, stone.Height, stone.Width, stone.Resolution, stone.MaxDelta, stone.Scale, stone.Seed) =
                    (shape, size, 0.26f * size, 4, 0.12f, 3000, along);
                stone.CreateDripStone();
            }

            void Place(SceneObject part, float aside, float up, float along) =>
                part.Transform.Position = course.Route.ToWorld(new Vector3(aside, course.HeightAt(from.Z + along) + up, from.Z + along));

            CaveCreator AddRock(string name) => new SceneObject(name, cave.Transform).AddComponent<CaveCreator>(static c => c.Material = Rock);
        });
    }
}
