/*
 * Checks when NotificationControl reminds a player who has left, and that old reminders go away.
 * The first test puts in a Calendar that keeps reminders in memory and passes a fixed time of
 * leaving. The others go through the host and read the reminder file, so there the real clock
 * counts.
 */
using System.Globalization;

namespace Brackenride.Tests;

public sealed class ReminderTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Each reminder is written as days after the day of leaving, then the time. Leaving at 02:15
    /// moves the reminders eight hours on to 10:15, while 18:55 and 23:30 stay as they are.
    /// </summary>
    [Theory]
    [InlineData("18:55", "2 18:55, 3 18:55, 7 18:55, 14 18:55, 28 18:55")]
    [InlineData("23:30", "1 23:30, 2 23:30, 3 23:30, 7 23:30, 14 23:30, 28 23:30")]
    [InlineData("02:15", "1 10:15, 2 10:15, 3 10:15, 7 10:15, 14 10:15, 28 10:15")]
    public void Nobody_is_called_back_in_the_night(string left, string reminders)
    {
        var calendar = new Calendar();
        NotificationControl.Service = calendar;
        var day = new DateTime(2026, 3, 1);

        NotificationControl.SendDefaultNoty(day + TimeSpan.Parse(left, CultureInfo.InvariantCulture));

        Assert.Equal(reminders, string.Join(", ", calendar.Reminders.Select(r => $"{(r.Due.Date - day).Days} {r.Due:HH:mm}")));
    }

    [Fact]
    public void Leaving_twice_keeps_one_schedule_and_coming_back_none()
    {
        NotificationControl.GetInstance().SendNotiSpecial("Brackenride", "The race begins!", 60);
        var counts = new List<int>();
        foreach (var isBack in (bool[])[false, true, false])
        {
            _host.SetForeground(isBack);
            counts.Add(Json.Read<List<Reminder>>(File.ReadAllText(ReminderFile.FilePath))!.Count);
        }

        Assert.Equal(0, counts[1]);
        // The default schedule has five or six reminders depending on the hour, and the special
        // one makes it six or seven. Coming back drops the special one for good, so the second
        // leaving has one less.
        Assert.InRange(counts[0], 6, 7);
        Assert.InRange(counts[2], 5, 6);
    }

    [Fact]
    public void The_next_game_starts_without_the_reminders_of_the_last()
    {
        NotificationControl.GetInstance();
        // Dispose is called on this host again after the test, so it has to bear that.
        _host.Dispose();
        using var next = new HeadlessHost();

        NotificationControl.GetInstance().SendNotiSpecial("Brackenride", "The race begins!", 60);

        Assert.Single(Json.Read<List<Reminder>>(File.ReadAllText(ReminderFile.FilePath))!);
    }

    sealed class Calendar : IReminderService
    {
        public List<Reminder> Reminders { get; } = [];

        public void Schedule(IReadOnlyList<Reminder> reminders) => Reminders.AddRange(reminders);

        public void CancelScheduled() => Reminders.Clear();

        public void CancelDisplayed() { }
    }
}
