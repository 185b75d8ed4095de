namespace Brackenride;

/// <summary>Ground behind the track that belongs to something of the level's own: nothing of the country's may stand or grow there. Metres behind the track, and along it.</summary>
public sealed record OtherGround(float From, float To, float Nearest, float Farthest)
{
    public bool Covers(float aside, float along) => along > From && along < To && aside < -Nearest && aside > -Farthest;
}
