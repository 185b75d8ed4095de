using System.Text;

namespace Brackenride;

/// <summary>Drives on this machine, each in a file of its own. What can't be read is logged and counts as missing.</summary>
static class DriveFile
{
    /// <summary>Whatever happens meanwhile, the old drive stays until the new one is whole. False when the disk takes no more.</summary>
    /// <param name="keepsBackup">Whether the old drive can stand in for the new one.</param>
    public static bool Write(string path, TrackData drive, bool keepsBackup)
    {
        if (drive.GetCompressed() is not { } packed) return false;
        packed.E ??= "";
        try { SafeFile.Write(path, Encoding.UTF8.GetBytes(Json.Write(packed)), keepsBackup); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Exception(error, "A drive could not be kept.");
            return false;
        }
        return true;
    }

    public static TrackData? Read(string path)
    {
        try { return SafeFile.Read(path, static content => Json.Read<TrackDataCompressed>(Encoding.UTF8.GetString(content))!.GetDecompressed()); }
        catch (IOException error)
        {
            Log.Exception(error);
            return null;
        }
    }
}
