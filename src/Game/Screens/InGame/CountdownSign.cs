using System.Globalization;

namespace Brackenride;

/// <summary>Counts riders in: three, two, one, and a "GO!" that can still be read when they are off.</summary>
public sealed class CountdownSign : Component
{
    const float SecondsOfGo = 0.7f;

    public Text Number = null!;

    /// <summary>Lies behind the digits.</summary>
    public SceneObject Disc = null!;

    /// <summary>What it says; 0 is "GO!", and -1 nothing.</summary>
    int _shown = -1;
    float _secondsOfGo;

    internal static CountdownSign Add(RectTransform page, float y)
    {
        var disc = page.Glass("Countdown", 70).Middle(140, 140, 0, y);
        disc.SceneObject.SetActive(false);
        var number = page.Shout("", 84, 0.5f).Middle(300, 140, 0, y);
        return page.SceneObject.AddComponent<CountdownSign>(s => (s.Disc, s.Number) = (disc.SceneObject, number));
    }

    protected override void OnUpdate()
    {
        var run = LevelController.Instance;
        if (run.IsCountdownOn)
        {
            var left = run.CountdownLeftTime;
            Show(Math.Max(0, (int)MathF.Ceiling(left)));
            // Each digit stands for half a second and fades in the other half.
            Fade(left + 1 - _shown);
            _secondsOfGo = 0;
        }
        else if (_shown >= 0)
        {
            // Whoever has left the level doesn't ride.
            if (!run.IsGameRunning || _secondsOfGo > SecondsOfGo) Show(-1);
            else
            {
                Show(0);
                Fade(SecondsOfGo - _secondsOfGo);
            }
            _secondsOfGo += Time.Delta;
        }
    }

    protected override void OnDisable() => Show(-1);

    void Show(int number)
    {
        if (number == _shown) return;
        _shown = number;
        Disc.SetActive(number > 0);
        Number.Value = number switch { < 0 => "", 0 => "GO!", _ => number.ToString(CultureInfo.InvariantCulture) };
        if (number >= 0) SoundController.Instance?.PlayCountdownBeep(isFinalBeep: number == 0);
    }

    void Fade(float rest) => Number.Color = Colors.White with { W = Math.Clamp(2 * rest, 0, 1) };
}
