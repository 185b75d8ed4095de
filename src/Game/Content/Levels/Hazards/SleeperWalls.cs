namespace Brackenride;

/// <summary>Where the track begins, a wall keeps those who ride backwards from falling off it.</summary>
public static class SleeperWalls
{
    /// <summary>Metres, far above what is seen: whoever leans back against it at full speed rolls over backwards.</summary>
    const float StopHeight = 4;

    internal static Course SleeperWall(this Course course, Vector3 place) => course.Put("Sleeper wall", place, static wall =>
    {
        // Wheels would climb it if it were ground to them.
        wall.Layer = Layers.HarmlessScenery;
        wall.Show("Sleeper wall", static () => SleeperWallModel.Build(LooseParts.DeckWidth), LooseParts.Wood);
        wall.AddComponent<BoxCollider>(static c => (c.Size, c.Center) =
            (new Vector3(LooseParts.DeckWidth, StopHeight, SleeperWallModel.Thickness), new Vector3(0, StopHeight / 2, -SleeperWallModel.Thickness / 2)));
    });
}
