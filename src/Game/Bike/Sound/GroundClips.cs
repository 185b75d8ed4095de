namespace Brackenride;

/// <summary>How one kind of ground sounds under a tyre. Landings have several takes, soft and hard ones.</summary>
sealed class GroundClips(string roll, string skid, string land)
{
    public AudioClip Roll { get; } = SoundLibrary.Get(roll);

    public AudioClip Skid { get; } = SoundLibrary.Get(skid);

    public AudioClip[] Soft { get; } = SoundLibrary.GetTakes(land + "-soft");

    public AudioClip[] Hard { get; } = SoundLibrary.GetTakes(land + "-hard");
}
