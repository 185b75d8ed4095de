/*
 * Runs settings through HeadlessHost instances that share one folder and looks at what reaches the
 * file there. Preferences is static, so proof that something was stored takes two hosts: the first
 * is disposed, the second starts on the same folder and is asked. xUnit builds a new instance for
 * each test, which gives it a folder of its own, and Dispose removes that folder if the test made
 * one.
 */
using System.Text;

namespace Brackenride.Engine.Tests;

public sealed class PreferencesTests : IDisposable
{
    readonly string _folder = Path.Combine(Path.GetTempPath(), "preferences-" + Guid.NewGuid());

    string FilePath => Path.Combine(_folder, Preferences.FileName);

    public void Dispose()
    {
        if (Directory.Exists(_folder)) Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_normal_end_of_the_game_loses_no_setting()
    {
        using (new HeadlessHost(_folder))
        {
            Preferences.SetInt("mute", 1);
            Preferences.SetFloat("volume", 50);
            Preferences.SetFloat("fine", 0.1f);
            Preferences.SetString("name", "2024-06-12T00:00:00");
            Preferences.SetInt("gone", 1);
            Preferences.DeleteKey("gone");
        }

        using (new HeadlessHost(_folder))
        {
            Assert.Equal(1, Preferences.GetInt("mute"));
            Assert.Equal(50, Preferences.GetFloat("volume"));
            Assert.Equal(0.1f, Preferences.GetFloat("fine"));
            Assert.Equal("2024-06-12T00:00:00", Preferences.GetString("name"));
            Assert.False(Preferences.HasKey("gone"));
            // 50 was stored as a float, so a request for an integer doesn't take it and gets the
            // fallback 7.
            Assert.Equal(7, Preferences.GetInt("volume", 7));
        }
    }

    [Fact]
    public void Settings_that_were_edited_by_hand_are_read_whatever_mark_the_editor_leaves()
    {
        // The file has to be there before the first host starts, so the folder is made here.
        Directory.CreateDirectory(_folder);
        foreach (var encoding in new[] { Encoding.UTF8, Encoding.Unicode })
        {
            // WriteAllText puts the byte order mark of the encoding in front, and reading must get
            // past both kinds.
            File.WriteAllText(FilePath, """{ "volume": 12 }""", encoding);
            using (new HeadlessHost(_folder)) Assert.Equal(12, Preferences.GetInt("volume"));
        }
    }

    [Fact]
    public void Changes_are_written_once_they_have_come_to_rest()
    {
        using var host = new HeadlessHost(_folder);
        for (var i = 0; i < 50; i++)
        {
            Preferences.SetFloat("volume", i);
            host.RunFrame();
        }
        // A change in each of the 50 frames keeps putting the write off; only the quiet frames
        // below let it happen, with the last value, 49.
        Assert.False(File.Exists(FilePath));

        host.RunFrames(30);

        Assert.Contains("49", File.ReadAllText(FilePath));
    }

    [Fact]
    public void Each_headless_run_starts_as_a_new_player()
    {
        using (new HeadlessHost()) Preferences.SetInt("known", 1);
        using (new HeadlessHost()) Assert.False(Preferences.HasKey("known"));
    }
}
