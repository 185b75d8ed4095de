using System.Text;

namespace Brackenride;

/// <summary>Keeps the reminders in a file in the player's data folder. Nobody is bothered at a desktop.</summary>
public sealed class ReminderFile : IReminderService
{
    public const string FileName = "reminders.json";

    readonly List<Reminder> _scheduled = [];

    public static string FilePath => Path.Combine(DataFolder.Path, FileName);

    public void Schedule(Reminder reminder)
    {
        _scheduled.Add(reminder);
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
            File.WriteAllText(FilePath, JsonTool.SerializeObject(_scheduled), Encoding.UTF8);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"The reminders can't be written: {error.Message}"); }
    }
}
