namespace Brackenride;

/// <summary>
/// Ground behind the track that belongs to something of the level's own:
/// nothing of the country's may stand or grow there. Metres behind the track, and along it.
/// </summary>
public sealed record OtherGround(float From, float To, float Nearest, float Farthest)
{
    /// <param name="room">That something needs to all sides of the place.</param>
    public bool Covers(float aside, float along, float room) => along > From - room && along < To + room && aside < room - Nearest && aside > -Farthest - room;
}
