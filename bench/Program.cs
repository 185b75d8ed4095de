/*
 * Picks a bench by its first argument and runs it. The switch matches the arguments against list
 * patterns, so a command needs its word, its fixed arguments and whatever its last slice demands;
 * what doesn't fit ends at the usage text. Whole, Seconds and Quality turn text into values here,
 * while names, themes and keys go on as text for the benches to read. The exit status is 0 after a
 * command and 2 after the usage text.
 */
using System.Globalization;
using Brackenride.Bench;
using Brackenride.Engine;

// Built on every start but printed only by the default case. Skip(1) drops the first theme name,
// the one with the lowest value.
var usage = $"""
    Without arguments the bench prints figures for speed and memory. It can also show a level to those who have no time to ride it:
      pictures FOLDER LEVEL QUALITY SECOND...                         pictures of a scripted ride; needs a display
      race FOLDER LEVEL QUALITY rival|own SECOND...                   pictures of a race against a recorded ride or one's own ghost, and its cost
      page FOLDER NAME [SIZE...]                                      pictures of one page with sample data; SIZE as in 1280x720
      tour FOLDER LEVEL QUALITY METRE|OBJECT|map...                   pictures of places along it, without a ride
      models FOLDER QUALITY bikes|paints|riders|moves|clothes|NAME... pictures of them all, or of one bike from near by; -NAME leaves out its rider
      countries FOLDER LEVEL QUALITY METRE [THEME...]                 pictures of one place along it as it would look in other countries
      riders LEVEL [COUNT]                                            how riders of different tempers fare there
      nudges LEVEL [RIDES]                                            whether the careful rider falls there when the last bit differs
      drives [LEVEL...]                                               makes the drives of the house's riders anew, for these levels or for all
      keys LEVEL [KEY@FROM-TO]...                                     each flight of somebody who holds the gas, and other keys between these metres
      sound FILE LEVEL SECONDS [all|music|effects] [KEY@FROM-TO]...   a WAV file of a ride with these keys, or of a scripted one
      window QUALITY [LEVEL] [SECONDS] [RESTARTS]                     what a ride costs in the window
      menu QUALITY                                                    what the menu costs on the way back from a level, and from page to page
      memory QUALITY [LEVEL...]                                       what stays in memory from level to level, how soon each comes, and how it looks
      versus FOLDER QUALITY [SIZE]                                    pictures of the way into a ranked race and back, and how long the player waits for it
      odds [RACES]                                                    how often an average rider wins his ranked races, and how far he gets alone
      event TURN [RIDERS]                                             how far ordinary and good riders come in a week of one of the four events, 0 to 3
      races [SECONDS] [DATABASE]                                      what a race server bears when 200 games ask it; 100,000 players need 2.5 GB of disk
      kills [TIMES] [DATABASE]                                        whether it keeps what it has answered when it is killed
    QUALITY is low, medium or high; a THEME is {string.Join(", ", Enum.GetNames<Brackenride.Theme>().Skip(1))}.
    A KEY is named as on the keyboard: w@0-3 holds the gas for three seconds.
    """;

// Subscribed before a command runs, so that messages from its start are seen too; those of level
// Info are dropped.
Log.Written += static entry => { if (entry.Level != LogLevel.Info) Console.WriteLine($"[{entry.Level}] {entry.Text}"); };

switch (args)
{
    case []:
        SaveFileBench.Run();
        PhysicsBench.Run();
        RideBench.Run();
        LevelBench.Run();
        break;
    // The slice must hold at least one second. Select is lazy, so each is parsed when Pictures
    // comes to it, during the ride.
    case ["pictures", var folder, var level, var quality, .. { Length: > 0 } seconds]:
        Pictures.Save(folder, Whole(level), Quality(quality), seconds.Select(Seconds));
        break;
    // The seconds become an array because Race goes through them twice, first for the greatest.
    // Any opponent other than own means a rival.
    case ["race", var folder, var level, var quality, var opponent, .. { Length: > 0 } seconds]:
        Race.Save(folder, Whole(level), Quality(quality), opponent == "own", [.. seconds.Select(Seconds)]);
        break;
    // An empty slice fits too: PagePictures then takes its usual sizes and also measures what the
    // page costs.
    case ["page", var folder, var name, .. var sizes]:
        PagePictures.Save(folder, name, sizes);
        break;
    case ["tour", var folder, var level, var quality, .. { Length: > 0 } places]:
        Tour.Save(folder, Whole(level), Quality(quality), places);
        break;
    case ["models", var folder, var quality, .. { Length: > 0 } names]:
        ModelPictures.Save(folder, Quality(quality), names);
        break;
    // Seconds serves here as the reader of a decimal number; the place is in metres.
    case ["countries", var folder, var level, var quality, var place, .. var themes]:
        CountryPictures.Save(folder, Whole(level), Quality(quality), Seconds(place), themes);
        break;
    // The slice may be empty: ElementAtOrDefault then gives null, and the default of 10 holds.
    // Anything after the count is ignored.
    case ["riders", var level, .. var count]:
        Riders.Send(Whole(level), Whole(count.ElementAtOrDefault(0) ?? "10"));
        break;
    case ["nudges", var level, .. var rides]:
        Nudges.Ride(Whole(level), Whole(rides.ElementAtOrDefault(0) ?? "20"));
        break;
    case ["drives", .. var levels]:
        DriveMaker.Make([.. levels.Select(Whole)]);
        break;
    case ["keys", var level, .. var wishes]:
        KeyRide.Tell(Whole(level), wishes);
        break;
    // The first wish is the kind of sound and the rest are keys: music w@0-3 gives music and one
    // key.
    case ["sound", var file, var level, var length, .. var wishes]:
        Recording.Save(file, Whole(level), Seconds(length), wishes.FirstOrDefault("all"), [.. wishes.Skip(1)]);
        break;
    // Optional values go by position, so restarts can be given only after level and seconds: high
    // 4 30 2 is level 4 for 30 seconds with 2 restarts.
    case ["window", var quality, .. var ride]:
        WindowBench.Measure(Quality(quality), Whole(ride.ElementAtOrDefault(0) ?? "0"),
            Seconds(ride.ElementAtOrDefault(1) ?? "20"), Whole(ride.ElementAtOrDefault(2) ?? "0"));
        break;
    case ["menu", var quality]:
        MenuBench.Measure(Quality(quality));
        break;
    case ["memory", var quality, .. var levels]:
        MemoryBench.Measure(Quality(quality), [.. levels.Select(Whole)]);
        break;
    case ["versus", var folder, var quality, .. var size]:
        VersusWay.Go(folder, Quality(quality), PagePictures.SizeOf(size.ElementAtOrDefault(0) ?? "1280x720"));
        break;
    // The number holds for each range of trophies, not for all together.
    case ["odds", .. var races]:
        RankedOdds.Run(Whole(races.ElementAtOrDefault(0) ?? "50"));
        break;
    case ["event", var turn, .. var riders]:
        EventWeek.Ride(Whole(turn), Whole(riders.ElementAtOrDefault(0) ?? "3"));
        break;
    case ["races", .. var how]:
        await RaceLoad.Run(Whole(how.ElementAtOrDefault(0) ?? "60"), how.ElementAtOrDefault(1));
        break;
    case ["kills", .. var how]:
        await RaceKills.Run(Whole(how.ElementAtOrDefault(0) ?? "100"), how.ElementAtOrDefault(1));
        break;
    // A wrong word or too few arguments end here; a number that can't be read throws instead.
    default:
        Console.Error.WriteLine(usage);
        return 2;
}
return 0;

static int Whole(string text) => int.Parse(text, CultureInfo.InvariantCulture);

// The point is the decimal sign on every machine; a comma counts as a separator of thousands, so
// 1,5 is read as 15.
static float Seconds(string text) => float.Parse(text, CultureInfo.InvariantCulture);

static PictureQuality Quality(string text) => Enum.Parse<PictureQuality>(text, ignoreCase: true);
