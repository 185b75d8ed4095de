namespace Brackenride;

/// <summary>Keeps the reminders in a file in the player's data folder. Nobody is bothered at a desktop.</summary>
public sealed class ReminderFile : IReminderService
{
    public const string FileName = "reminders.json";

    /// <summary>Of this run: they take the place of those that earlier ones have left in the file.</summary>
    readonly List<Reminder> _scheduled = [];

    public static string FilePath => Path.Combine(DataFolder.Path, FileName);

    public void Schedule(IReadOnlyList<Reminder> reminders)
    {
        _scheduled.AddRange(reminders);
        Write();
    }

    public void CancelScheduled()
    {
        _scheduled.Clear();
        Write();
    }

    public void CancelDisplayed() { }

    void Write()
    {
        try
        {
            Directory.CreateDirectory(DataFolder.Path);
            File.WriteAllText(FilePath, JsonTool.SerializeObject(_scheduled));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"The reminders can't be written: {error.Message}"); }
    }
}
