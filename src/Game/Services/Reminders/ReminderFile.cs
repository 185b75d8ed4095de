namespace Brackenride;

/// <summary>Keeps the reminders in a file in the player's data folder. Nobody is bothered at a desktop.</summary>
public sealed class ReminderFile : IReminderService
{
    public const string FileName = "reminders.json";

    public static string FilePath => Path.Combine(DataFolder.Path, FileName);

    public void Schedule(IReadOnlyList<Reminder> reminders)
    {
        try
        {
            Directory.CreateDirectory(DataFolder.Path);
            File.WriteAllText(FilePath, JsonTool.SerializeObject(reminders));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"The reminders can't be written: {error.Message}"); }
    }

    public void CancelDisplayed() { }
}
