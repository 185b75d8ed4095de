/*
 * Open covers the host, builds the page on a canvas of its own and stops game time. OnUpdate then
 * counts in real time, lets the player close the page after LeastLength and raises Finished at
 * Length. Close undoes what Open did and raises Closed. A Closed without a Finished before it
 * means that the ad was given up.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>
/// A sample ad over the whole window. The game stands still behind it, as if the player had left.
/// Whoever closes it before its time is over has earned nothing.
/// </summary>
public sealed class SampleAdPage : Component, ICancelHandler
{
    /// <summary>Seconds of real time.</summary>
    const float Length = 5, LeastLength = 2;

    Text _countdown = null!;
    GenericButton _close = null!;
    ProgressBar _time = null!;
    float _shownFor;
    /// <summary>
    /// The countdown doesn't begin with -1, so the first call of TellTime writes its text.
    /// </summary>
    int _secondsTold = -1;
    bool _isRewarded;

    public Listeners Clicked { get; } = new();

    /// <summary>It was watched long enough.</summary>
    public Listeners Finished { get; } = new();

    public Listeners Closed { get; } = new();

    /// <summary>Null when there is one already.</summary>
    internal static SampleAdPage? Open(SampleProduct ad, bool isRewarded)
    {
        // Leaves before anything is changed, so a caller that gets null has nothing to undo.
        if (Host.Current!.IsCovered) return null;
        Host.Current.IsCovered = true;
        var canvas = PageLayer.FullScreenAds.NewCanvas("Sample ad");
        // A change of scene behind the ad must not take the page away without Close, or the host
        // would stay covered.
        canvas.SceneObject.KeepAcrossLoads();
        var page = Build(canvas.Rect, ad, isRewarded);
        // The page is the key to this hold on the time scale, and Close releases it with the same
        // one.
        TimeScale.Set(page, 0);
        return page;
    }

    public bool OnCancel()
    {
        // Returns true even while the ad can't be closed yet, so the cancel counts as handled.
        if (_close.SceneObject.IsSwitchedOn) Close();
        return true;
    }

    protected override void OnUpdate()
    {
        // Past the full length nothing runs any more, which is why Finished is raised only once.
        if (_shownFor >= Length) return;
        _shownFor += Time.RealDelta;
        _time.Share = 1 - _shownFor / Length;
        // A reward page has its button from the start, so this concerns the others, once, after 2
        // seconds.
        if (!_close.SceneObject.IsSwitchedOn && _shownFor >= LeastLength) LetClose();
        // Rounded up: 4.2 seconds left read as 5, and 0 appears only when the time is over.
        TellTime((int)MathF.Ceiling(Length - _shownFor));
        if (_shownFor >= Length) Finished.Raise();
    }

    [PageSample("ad", SamplePlace.Garage)]
    static void Show(RectTransform page) => Build(page, SampleProduct.Next(), isRewarded: true);

    static SampleAdPage Build(RectTransform canvas, SampleProduct ad, bool isRewarded)
    {
        var page = canvas.NewChild("Page").Fill();
        page.Box("Ground", new BoxStyle(Colors.Rgba(0x24365E), Colors.Rgba(0x0E1730))).Over(-3000, -3000, -3000, -3000).CatchesPointer = true;
        var card = page.Box("Card", Skin.Window).Over(150, 84, 150, 120).Rect();
        SampleAdCard.Fill(card.NewChild("Ad").Fill(16, 16, 16, 16), ad, 46);
        var look = page.Push("Have a look", Skin.Primary, 64).Bottom(32, 280, 64);

        var pill = page.Box("Time", Skin.Glass with { Radius = 26 }).TopLeft(Skin.Margin, 18, isRewarded ? 250 : 130, 52).Rect();
        var time = pill.Progress(1, isRewarded ? Palette.Gold : Palette.Teal, 6).AcrossBottom(9, 6, 18, 18);
        var close = page.Push("", Skin.Secondary, 52, "close").TopRight(Skin.Margin, 18, 52, 52);
        return page.SceneObject.AddComponent<SampleAdPage>(p =>
        {
            (p._isRewarded, p._time, p._close) = (isRewarded, time, close);
            p._countdown = pill.Say("", 18, FontWeight.Bold, 0.5f).Over(bottom: 10);
            look.AddListener(p.Clicked.Raise);
            close.AddListener(p.Close);
            // A reward can be given up at once.
            close.SceneObject.SetActive(isRewarded);
            page.SceneObject.AddComponent<FocusScope>(f => f.First = close);
        });
    }

    void TellTime(int seconds)
    {
        if (seconds == _secondsTold) return;
        _secondsTold = seconds;
        var left = seconds.ToString(CultureInfo.InvariantCulture);
        _countdown.Value = (_isRewarded, seconds) switch
        {
            (true, > 0) => $"Your reward in {left} s",
            (true, _) => "The reward is yours",
            (_, > 0) => left + " s",
            _ => "Thank you",
        };
    }

    void LetClose()
    {
        _close.SceneObject.SetActive(true);
        _close.Select();
    }

    void Close()
    {
        // The parent is the canvas made in Open, so the page goes with it. Closed comes last: a
        // listener may then open the next ad, which Open would refuse while the host is covered.
        Transform.Parent!.SceneObject.Destroy();
        TimeScale.Release(this);
        Host.Current!.IsCovered = false;
        Closed.Raise();
    }
}
