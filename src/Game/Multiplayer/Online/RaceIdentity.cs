using System.Security.Cryptography;
using System.Text;
using Brackenride.Online;

namespace Brackenride;

/// <summary>
/// Who the player is for other players. The game draws a secret at its first start, and the id follows from it:
/// it is there without a net, and the same everywhere.
/// The secret goes to the race service alone.
/// </summary>
sealed class RaceIdentity
{
    public const string FileName = "race-secret";

    const int SecretBytes = 32;

    readonly Lock _lock = new();
    readonly string _file = FilePath;
    bool _isKept;
    volatile bool _isLeaving;

    RaceIdentity(string secret, bool isKept)
    {
        (Secret, _isKept) = (secret, isKept);
        PlayerId = RaceService.IdOf(secret);
    }

    public string Secret { get; }

    public string PlayerId { get; }

    /// <summary>The account is being deleted, or has been. Nobody says hello in its name any more: it would be back, and its secret forgotten.</summary>
    public bool IsLeaving { get => _isLeaving; set => _isLeaving = value; }

    static string FilePath => Path.Combine(DataFolder.Path, FileName);

    public static RaceIdentity Load()
    {
        try { return SafeFile.Read(FilePath, Decode) is { } secret ? new RaceIdentity(secret, isKept: true) : Draw(); }
        catch (IOException error)
        {
            // For this time he is somebody else. His own secret must not be overwritten.
            Log.Warning($"Friends won't recognise the player. {error.Message}");
            return new RaceIdentity(Draw().Secret, isKept: true);
        }
    }

    public static RaceIdentity Draw() => new(RandomNumberGenerator.GetHexString(SecretBytes * 2, lowercase: true), isKept: false);

    /// <summary>Any thread may call it. The secret must be on the disk before anybody hears of it.</summary>
    public void Keep()
    {
        lock (_lock)
        {
            if (_isKept) return;
            SafeFile.Write(_file, Encoding.ASCII.GetBytes(Secret));
            // Others who use the machine could race in his name.
            if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(_file, UnixFileMode.UserRead | UnixFileMode.UserWrite);
            _isKept = true;
        }
    }

    static string Decode(byte[] content)
    {
        var text = Encoding.ASCII.GetString(content).Trim();
        return text.Length == SecretBytes * 2 ? text : throw new FormatException("It holds no secret.");
    }
}
