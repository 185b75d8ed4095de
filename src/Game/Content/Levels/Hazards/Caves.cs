namespace Brackenride;

/// <summary>Stretches under an overhang of rock, with stones that hang from it and others that grow towards them.</summary>
public static class Caves
{
    /// <summary>Metres behind the track: trees stand farther back, and the ends of the rock lie among them.</summary>
    const float Wall = 7.2f, EndsBehind = 12, CeilingInFront = 5;

    /// <summary>Metres over which the rock comes out of the ground.</summary>
    const float Rise = 14, FallAtEnds = 9;

    const float Spacing = 6, Depth = 12, Relief = 2.2f;

    static readonly SharedAssets<string, Material> _materials = new();

    static readonly AnimationCurve _hanging = AnimationCurve.Straight((0, 0.02f), (0.3f, 0.2f), (0.7f, 0.45f), (1, 1)), _standing = _hanging.Reversed();

    static Material Rock => _materials.Get("Rock", static () => new Material("Cave rock") { MainTexture = SceneryTextures.Rock, IsDoubleSided = true });

    /// <summary>The next metres lie under rock, whatever the track does there.</summary>
    /// <param name="height">Metres of air above the track: jumps need room.</param>
    public static Course Cave(this Course course, float length = 60, float height = 6)
    {
        var from = course.Here;
        return course.Put("Cave", from, cave =>
        {
            var dice = new Dice(400 + (int)from.Z);
            var vault = AddRock("Vault");
            (vault.Resolution, vault.UvScale, vault.MaxDelta, vault.Scale, vault.Seed) = (0.9f, 0.22f, Relief, 160, 300 + from.Z);
            (vault.CustomParams.WallHeight, vault.CustomParams.CeilingLength, vault.CustomParams.WallAngle) = (height + Depth, Wall + CeilingInFront, 8);
            vault.AbortChildren();
            var edge = new SceneObject("Edge", vault.Transform).Transform;
            // Backwards, for the ceiling to reach towards the camera.
            for (var along = length; along >= 0; along -= Spacing)
            {
                var inside = (Math.Min(along, length - along) / Rise).Clamp01();
                Place(new SceneObject("Marker", edge), -float.Lerp(Wall + EndsBehind, Wall, inside), height - FallAtEnds * (1 - inside) * (1 - inside), along);
            }
            vault.CreateCustomWall();

            for (var along = Rise; along < length - Rise; along += dice.Next(3, 7))
            {
                var size = dice.Next(3.4f, 6);
                AddStone(_hanging, -dice.Next(2.6f, 5.5f), height + Relief - size, along, size);
                AddStone(_standing, -dice.Next(3.4f, 5.5f), -4, along + dice.Next(-1.5f, 1.5f), size + 1);
            }

            void AddStone(AnimationCurve shape, float aside, float up, float along, float size)
            {
                var stone = AddRock("Stone");
                Place(stone.SceneObject, aside, up, along);
                (stone.Lol, stone.Height, stone.Width, stone.Resolution, stone.MaxDelta, stone.Scale, stone.Seed) = (shape, size, 0.26f * size, 4, 0.12f, 3000, along);
                stone.CreateDripStone();
            }

            void Place(SceneObject part, float aside, float up, float along) =>
                part.Transform.Position = course.Route.ToWorld(new Vector3(aside, course.HeightAt(from.Z + along) + up, from.Z + along));

            CaveCreator AddRock(string name) => new SceneObject(name, cave.Transform).AddComponent<CaveCreator>(static c => c.Material = Rock);
        });
    }
}
