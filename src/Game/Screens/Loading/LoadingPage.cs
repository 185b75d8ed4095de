namespace Brackenride;

/// <summary>What a player sees while the game or a level loads: a rider on his way through the morning.</summary>
static class LoadingPage
{
    const float TrackTop = 236, TrackSpeed = 620, RiderHeight = 250;

    /// <summary>The share of the page's height above the place where the sky ends, behind the nearest hills.</summary>
    const float Horizon = 0.6f;

    static readonly Vector4 _sky = Colors.Rgba(0x2B5C9C), _valley = Colors.Rgba(0x1F3B6C);

    /// <summary>From far to near: colour, height of the strip's foot above the track, roll, trees, and speed as a share of the track's.</summary>
    static readonly (string Color, float Foot, float Roll, float Trees, float Speed)[] _hills =
    [
        ("#8FB0D6", 108, 48, 0, 0.012f), ("#6C94C6", 66, 40, 0, 0.024f), ("#4A73AC", 22, 34, 14, 0.05f),
        ("#31568E", -26, 28, 30, 0.1f), ("#1F3B6C", -64, 16, 52, 0.21f),
    ];

    public static void Build()
    {
        var canvas = PageLayer.Loading.NewCanvas("Loading page");
        var group = canvas.SceneObject.AddComponent<CanvasGroup>();
        var screen = new SceneObject("Loading screen").AddComponent<LoadingScreenUI>();
        screen.Focus = canvas.SceneObject.AddComponent<FocusScope>();
        Fill(canvas.Rect, screen);
        canvas.SceneObject.AddComponent<LoadingFade>(f => (f.Canvas, f.Group) = (canvas, group));
    }

    static void Fill(RectTransform page, LoadingScreenUI screen)
    {
        // The pictures are painted within moments; this is there at once, and keeps the pointer from what lies below.
        page.NewChild<LoadingSky>("Sky", static s => (s.Picture, s.First) = (PassingCountry.Sky(Horizon), new BoxStyle(_sky, _valley))).Over();
        for (var i = 0; i < _hills.Length; i++)
        {
            var (color, foot, roll, trees, speed) = _hills[i];
            var hills = PassingCountry.Hills($"passing hills {i}", color, roll, trees, i);
            page.NewChild<PassingStrip>("Hills", s => (s.Picture, s.Speed, s.CatchesPointer) = (hills, speed * TrackSpeed, false))
                .AcrossBottom(TrackTop + foot, PassingCountry.HillsHeight);
        }
        page.NewChild<PassingStrip>("Track", s => (s.Picture, s.Speed, s.CatchesPointer) = (PassingCountry.Track(), TrackSpeed, false))
            .AcrossBottom(TrackTop - PassingCountry.TrackHeight, PassingCountry.TrackHeight);
        page.NewChild<LoadingRider>("Rider", static r =>
        {
            (r.Rider, r.Wheel, r.Speed, r.CatchesPointer) = (Drawing("rider", 840, 728), Drawing("wheel", 256, 256), TrackSpeed, false);
        }).AcrossBottom(TrackTop - 4, RiderHeight);

        page.NewChild<Wordmark>("Wordmark", static w => w.CatchesPointer = false).Top(64, 640, 640 / Wordmark.Aspect);
        screen.LoadingTitleText = page.Shout("LOADING", 40);
        screen.LoadingTitleText.BottomLeft(32, 56, 400, 52);
        screen.DestinationText = page.Shout("", 30, 1);
        screen.DestinationText.BottomRight(32, 56, 700, 52);
        var bar = page.Box("Progress", new BoxStyle(Palette.Well) { Radius = 7 }).AcrossBottom(32, 14, 32, 32);
        screen.LoadingBar = bar.Rect().Photo(new Sprite(PassingCountry.Kerb()), 5).Over(2, 2, 2, 2);
    }

    static Texture Drawing(string name, int width, int height) =>
        Texture.FromSvg("drawing of a " + name, ContentFiles.ReadText($"Drawings/{name}.svg"), width, height);

    [PageSample("loading")]
    static void Show(RectTransform page)
    {
        var screen = new SceneObject("Loading screen", active: false).AddComponent<LoadingScreenUI>();
        Fill(page, screen);
        screen.Announce("Mill Race", patience: 0);
        screen.LoadingBar!.FillAmount = 0.4f;
    }
}
