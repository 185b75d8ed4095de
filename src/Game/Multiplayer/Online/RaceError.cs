using Brackenride.Online;

namespace Brackenride;

/// <summary>Why the race service didn't do what it was asked.</summary>
/// <param name="Status">As the service numbers what it refuses; 0 when nobody has answered.</param>
public readonly record struct RaceError(int Status, string Reason)
{
    public bool IsAway => Status == 0;

    public bool IsNotHere => Status == Refused.NotHere;

    public bool IsAboutStrangers => Status == Refused.NotFriends;

    public override string ToString() => Reason;
}
