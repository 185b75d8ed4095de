/*
 * Fills a bar by time and chance. Each frame, Fill gives Step the share of time gone; Step moves
 * _progress toward it in random jumps with pauses, and lets _fill glide after. The bar and the
 * percentage show _fill, the words follow _progress. Both may lag when Fill ends, so Complete runs
 * the bar from _fill to the end.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>A bar that fills in small uneven steps, as loading does, with a word for each part of the way.</summary>
public sealed class SplashBar : Component
{
    const float ShareOfPauses = 0.1f, Stiffness = 1.2f;

    public static readonly string[] Messages =
    [
        "Checking network connection...", "Loading user profile data...", "Initializing game assets...",
        "Fetching remote configurations...", "Initializing Firebase services...",
        "Loading ads configuration...", "Preparing game environment...", "Syncing player data...", "Setting up audio manager...", "Loading game resources...",
        "Initializing leaderboard...", "Establishing server connection...", "Loading in-game tutorials...",
        "Setting up user preferences...", "Finalizing game setup...",
    ];

    /// <summary>
    /// Starts as the shared Messages array itself, so give a bar a new array rather than change
    /// elements. It can't be empty, as Fill reads the first entry.
    /// </summary>
    public string[] loadingTxt = Messages;
    public ProgressBar loadingBar = null!;
    public Text loadingText = null!, currentProgressTxt = null!;

    float _progress, _fill, _pause;

    /// <param name="loadDuration">Seconds of game time.</param>
    public IEnumerator<Wait?> Fill(float loadDuration)
    {
        (_progress, _fill, _pause) = (0, 0, 0);
        loadingText.Value = loadingTxt[0];
        for (var time = 0f; time < loadDuration; time += Time.Delta)
        {
            Step(Math.Min(1, time / loadDuration));
            yield return null;
        }
    }

    /// <summary>However far it has come, the rest is done now.</summary>
    public Tween Complete(string message, float seconds)
    {
        (loadingText.Value, currentProgressTxt.Value) = (message, "100%");
        return Tweens.Value(_fill, 1, seconds, share => loadingBar.Share = share).For(this);
    }

    void Step(float target)
    {
        if (_pause <= 0 && Chance.Range(0, 4) == 3)
        {
            _progress = Math.Min(target, _progress + Chance.Range(0.001f, 0.01f));
            if (Chance.Value < ShareOfPauses) _pause = Chance.Range(0.35f, 0.85f);
        }
        else _pause -= Time.Delta;
        // Closes a part of the gap by frame length: 0.05 s makes it 0.06, so _fill 0.5 and
        // _progress 0.6 give 0.506. The limit of 1 keeps a long frame from overshooting.
        _fill += (_progress - _fill) * Math.Min(1, Stiffness * Time.Delta);
        loadingBar.Share = _fill;
        currentProgressTxt.Value = string.Create(CultureInfo.InvariantCulture, $"{(int)(_fill * 100)}%");
        // With 15 messages, 0.5 gives 7.5 and so index 7. The limit is for _progress 1, which
        // would give 15.
        loadingText.Value = loadingTxt[Math.Min(loadingTxt.Length - 1, (int)(_progress * loadingTxt.Length))];
    }
}
