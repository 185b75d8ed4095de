/*
 * Counts frames over at least half a second of real time, so a slowed or paused game doesn't
 * change the figure.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Says how many pictures a second the player sees.</summary>
public sealed class FpsCounter : Component
{
    const float Interval = 0.5f;

    public Text Label = null!;

    float _time;
    int _frames;

    protected override void OnUpdate()
    {
        _frames++;
        _time += Time.RealDelta;
        if (_time < Interval) return;
        // Divides by the time really passed: 31 frames in 0.51 s give 61.
        Label.Value = string.Create(CultureInfo.InvariantCulture, $"{_frames / _time:0} fps");
        (_time, _frames) = (0, 0);
    }
}
