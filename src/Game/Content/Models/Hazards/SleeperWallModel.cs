namespace Brackenride;

/// <summary>Models old sleepers that lie on each other across the track, with two posts behind them. The place is on the track, in front of them.</summary>
static class SleeperWallModel
{
    public const float Height = 1, Thickness = 0.26f;

    public static Mesh Build(float width)
    {
        const int sleepers = 4;
        const float sleeper = Height / sleepers, post = 0.14f, foot = 0.5f;
        var mesh = new MeshBuilder();
        var dice = new Dice(5);
        for (var i = 0; i < sleepers; i++)
        {
            mesh.Paint = new Paint(new Vector3(dice.Next(0.62f, 0.85f)), 0.9f);
            var size = new Vector3(width + dice.Next(0.05f, 0.22f), sleeper - 0.008f, Thickness - dice.Next(0, 0.03f));
            mesh.Box(size, 0.02f, Poses.At(new Vector3(dice.Next(-0.04f, 0.04f), (i + 0.5f) * sleeper, -Thickness / 2)),
                uvOffset: new Vector2(dice.Next(), dice.Next()), uvScale: 0.6f);
        }
        mesh.Paint = new Paint(new Vector3(0.55f), 0.9f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Box(new Vector3(post, Height + foot + 0.12f, post), 0.015f,
                Poses.At(new Vector3(side * width * 0.36f, (Height - foot) / 2 + 0.06f, -Thickness - post / 2)),
                uvOffset: new Vector2(dice.Next(), dice.Next()), uvScale: 0.6f);
        return mesh.ToMesh("Sleeper wall");
    }
}
