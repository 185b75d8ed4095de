namespace Brackenride;

/// <summary>
/// Models the cup for who wins a tournament: gold, with two handles and a star, on a dark plinth. It is as high as its pose's unit and looks along +z.
/// </summary>
static class CupModel
{
    static readonly Paint _gold = new(0xFFB840, 0.2f, 0.72f, 0.05f), _star = new(0xFFF0C4, 0.3f, 0.3f, 0.05f), _plinth = new(0x2B3556, 0.35f);

    public static void AddCup(this MeshBuilder mesh, Matrix4x4 pose)
    {
        var mark = mesh.Count;
        mesh.Paint = _plinth;
        mesh.Lathe([new(0, 0), new(0.235f, 0), new(0.25f, 0.015f), new(0.235f, 0.125f), new(0.22f, 0.14f), new(0, 0.14f)], Matrix4x4.Identity, 48);
        mesh.Paint = _gold;
        mesh.Lathe([new(0, 0.13f), new(0.19f, 0.13f), new(0.2f, 0.155f), new(0.185f, 0.175f), new(0.11f, 0.2f),
            new(0.06f, 0.245f), new(0.046f, 0.31f), new(0.075f, 0.325f), new(0.085f, 0.345f), new(0.075f, 0.365f),
            new(0.055f, 0.38f), new(0.12f, 0.41f), new(0.2f, 0.465f), new(0.258f, 0.54f), new(0.292f, 0.63f), new(0.3f, 0.72f), new(0.292f, 0.82f),
            new(0.287f, 0.9f), new(0.3f, 0.945f), new(0.325f, 0.97f), new(0.328f, 0.99f), new(0.315f, 1), new(0.295f, 0.985f),
            new(0.27f, 0.9f), new(0.28f, 0.72f), new(0.2f, 0.52f), new(0, 0.46f)], Matrix4x4.Identity, 64, 50);
        mesh.Paint = _star;
        mesh.Extrude(StarOutline.Of(0.145f), 0.08f, 0.014f, Poses.At(new(0, 0.725f, 0.274f)));
        mesh.Paint = _gold;
        var handle = mesh.Count;
        mesh.Tube(Paths.Through([new(0.275f, 0.86f, 0), new(0.385f, 0.905f, 0), new(0.475f, 0.85f, 0), new(0.475f, 0.74f, 0),
            new(0.41f, 0.64f, 0), new(0.34f, 0.575f, 0), new(0.25f, 0.57f, 0)], 8), static t => new Vector2(0.036f - 0.012f * t), 14);
        mesh.MirrorAcrossX(handle);
        mesh.Move(mark, pose);
    }
}
