namespace Brackenride.Online;

/// <summary>The service says no, in one line that is fit for the log.</summary>
public sealed class Refused(int status, string why) : Exception(why)
{
    /// <summary>Nobody knows the player yet: a game that says hello is let in.</summary>
    public const int UnknownPlayer = 401;

    /// <summary>What was asked for isn't here.</summary>
    public const int NotHere = 404;

    /// <summary>Only friends can do that.</summary>
    public const int NotFriends = 403;

    /// <summary>So many rides have come from this address today that another one has to wait.</summary>
    public const int NoRoom = 507;

    public Refused(string why) : this(400, why) { }

    /// <summary>As a web server would number it.</summary>
    public int Status => status;
}
