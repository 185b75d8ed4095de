namespace Brackenride.Engine;

/// <summary>A place from which sounds come. Changes to its values are heard at once, also in sounds that are under way.</summary>
public sealed class AudioSource : Component
{
    /// <summary>Up to here a sound in the world is heard in full.</summary>
    const float NearDistance = 1;

    /// <summary>The latest playback that <see cref="Play"/> began; one-shots run beside it.</summary>
    Voice? _voice;

    public AudioClip? Clip;
    public AudioMixerGroup? Group;
    public bool Loop;
    public float Volume = 1;
    public float Pitch = 1;

    /// <summary>Seconds in which a clip dies away when the next one takes its place.</summary>
    public float FadeOut;

    /// <summary>Seconds into the clip at which it begins.</summary>
    public float StartPosition;

    /// <summary>
    /// Whether the sound comes from the object's place in the world. The main camera hears it: it fades evenly with the distance, is gone at
    /// <see cref="MaxDistance"/>, and stands still with the game's time.
    /// </summary>
    public bool Is3D;

    public float MaxDistance = 500;

    /// <summary>How far to the left and right a sound in the world may go: 1 to where it is, 0 not at all.</summary>
    public float Width = 1;

    /// <summary>Also true while the source waits for its delay or is paused.</summary>
    public bool IsPlaying => Main is not null;

    /// <summary>How many seconds of the clip have been played.</summary>
    public float Position => Main?.Position ?? 0;

    Voice? Main => _voice is { IsOneShot: false, IsSounding: true } voice && voice.Source == this ? voice : null;

    /// <summary>Lets the next playback begin at any place of the clip: a loop that always starts alike is soon known by heart.</summary>
    public void StartAnywhere() => StartPosition = Chance.Range(0, Clip?.Length ?? 0);

    /// <summary>Plays the clip; what the source played before ends.</summary>
    public void Play() => PlayDelayed(0);

    public void PlayDelayed(float seconds)
    {
        Main?.Stop(FadeOut);
        if (Clip is not null && IsActiveAndEnabled) _voice = AudioSystem.Voices.Begin(this, Clip, isOneShot: false, 1, StartPosition, seconds);
    }

    /// <summary>Plays a clip once beside whatever else the source plays.</summary>
    public void PlayOneShot(AudioClip clip, float volume = 1)
    {
        if (IsActiveAndEnabled && !AudioSystem.IsHurried) AudioSystem.Voices.Begin(this, clip, isOneShot: true, volume);
    }

    /// <summary>Ends everything that comes from this source.</summary>
    public void Stop() => AudioSystem.Voices.Stop(this);

    public void Pause() => AudioSystem.Voices.Pause(this, true);

    public void Resume() => AudioSystem.Voices.Pause(this, false);

    protected internal override void OnDisable() => Stop();

    /// <summary>How loud and how fast the source is heard now, with its groups and its place in the world.</summary>
    internal void Hear(out float left, out float right, out float pitch)
    {
        left = right = Math.Max(0, Volume) * (Group?.TotalGain ?? 1);
        pitch = Math.Max(0, Pitch * (Group?.TotalPitch ?? 1));
        if (!Is3D || Camera.Main is not { } ears) return;

        var away = Transform.Position - ears.Transform.Position;
        var distance = away.Length();
        var near = 1 - Math.Clamp((distance - NearDistance) / Math.Max(MaxDistance - NearDistance, 1e-3f), 0, 1);

        // In the middle both sides play at full level; at the far left or right all of the power goes to one.
        var side = distance < NearDistance ? 0 : Width * Vector3.Dot(away / distance, ears.Transform.Right);
        left *= near * MathF.Sqrt(Math.Max(0, 1 - side));
        right *= near * MathF.Sqrt(Math.Max(0, 1 + side));
    }
}
