using System.Globalization;

namespace Brackenride;

/// <summary>Says in the test mode how far each mission of a second round is, also those for which its page has no room.</summary>
sealed class MissionCounts : Component
{
    readonly char[] _counts = new char[160];
    Text _text = null!;

    protected override void OnCreate() =>
        _text = PageLayer.Level.NewCanvas("Mission counts").Rect.Say("", Skin.BodyText).OverScene().TopLeft(Skin.Margin, 200, 300, 150);

    protected override void OnUpdate()
    {
        var run = LevelController.Instance;
        _text.SceneObject.SetActive(run.IsSecondRoundLevel);
        if (!run.IsSecondRoundLevel || run.Missions is not { } wanted) return;
        _counts.AsSpan().TryWrite(CultureInfo.InvariantCulture, $"""
            Frontflips:{run.NumberOfFrontflipsDone}/{wanted.FrontFlips}
            Backflips:{run.NumberOfBackflipsDone}/{wanted.BackFlips}
            Doubleflips:{run.NumberOfDoubleflipsDone}/{wanted.DoubleFlips}
            Tripleflips:{run.NumberOfTripleflipsDone}/{wanted.TripleFlips}
            Wheelie:{run.WheelieDistance:0.0}/{wanted.WheelieDistance:0.0}
            """, out var length);
        _text.Set(_counts.AsSpan(0, length));
    }
}
