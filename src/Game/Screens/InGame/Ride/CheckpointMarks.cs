namespace Brackenride;

/// <summary>Shows on the way to the goal where the checkpoints are: dark while they wait, teal once they are taken.</summary>
public sealed class CheckpointMarks : Graphic
{
    const float Size = 14;

    static readonly BoxStyle _waiting = new(Skin.Ink) { Radius = Size / 2, Border = 2.5f, BorderColor = Palette.Cream with { W = 0.55f } };
    static readonly BoxStyle _taken = new(Palette.Teal) { Radius = Size / 2, Border = 2.5f, BorderColor = Palette.Cream };

    readonly List<(CheckPoint Post, float Share)> _posts = [];

    /// <summary>A bike has come into the level; the posts may be new as well.</summary>
    public void Find()
    {
        _posts.Clear();
        if (LevelPath.Instance is not { } path) return;
        foreach (var post in Scenes.FindAll<CheckPoint>()) _posts.Add((post, path.GetPathPosition(post.Transform.Position).Percentage01.Clamp01()));
    }

    protected override void Draw(Rectangle area)
    {
        foreach (var (post, share) in _posts)
            Canvas2D.Box(new Rectangle(area.X + area.Width * share - Size / 2, area.Center.Y - Size / 2, Size, Size), post.IsTaken ? _taken : _waiting);
    }
}
