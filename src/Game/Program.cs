using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using Brackenride;

const int BadArguments = 2;
const int AlreadyRunning = 4;
const int DataNotReadable = 5;
const int NotPlayable = 6;

// Some lines have colours for those who read the log on a page.
Log.Written += static entry => Console.WriteLine($"[{entry.Level}] {Regex.Replace(entry.Text, "</?color[^>]*>", "")}");
// A library that is missing, a shader that a driver refuses: without a terminal the game would vanish without a word.
AppDomain.CurrentDomain.UnhandledException += static (_, fault) =>
    Device.Tell($"The game can't go on. {((Exception)fault.ExceptionObject).GetBaseException().Message}", Console.Error);

if (args.Contains("--help"))
{
    Device.Tell(GameOptions.Usage, Console.Out);
    return 0;
}
if (GameOptions.Parse(args, out var error) is not { } options) return Refuse(error!);
if (options.Level is { } level && Levels.Find(level % LevelDataManager.SecondRoundLevelIndexOffset) is null)
    return Refuse($"There is no level {level}. {Levels.List}.");
var page = options.Page is null ? null : PageSample.Find(options.Page);
if (page is null && options.Page is not null)
    return Refuse($"There is no page '{options.Page}'. Pages: {string.Join(", ", PageSample.All.Select(sample => sample.About.Name))}.");
// What is tried on a page that is looked at alone is not for the player's own account.
using var trial = page is null ? null : DataFolder.UseTemporary();
if (!DataFolder.TryClaim()) return Refuse($"The game is running already, with the player's data in '{DataFolder.Path}'.", AlreadyRunning);
if (PlayerData.FindObstacle() is { } obstacle) return Refuse($"The game doesn't start without the player's progress and settings. {obstacle}", DataNotReadable);

using var termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, QuitInOrder);
using var interruption = PosixSignalRegistration.Create(PosixSignal.SIGINT, QuitInOrder);
using var goodbye = PosixSignalRegistration.Create(PosixSignal.SIGHUP, QuitInOrder);
using var host = new WindowHost(new WindowOptions("Brackenride")
    { Icon = ContentFiles.ReadBytes("Pictures/Icon.png"), Quality = options.Quality, LogsGraphicsErrors = options.LogsGraphicsErrors });
SampleAds.AreWanted = options.HasSampleAds;
RaceLink.Server = options.Server;
if (page is not null) PagePreview.Open(page, () => host.Skip(1));
else if (options.Level is { } alone) GameStart.PlayLevel(alone);
else GameStart.Play();
if (options.Quality is null && Display.Quality > PictureQuality.Low)
    new SceneObject("Picture quality").AddComponent<FpsQualityManager>().SceneObject.KeepAcrossLoads();
host.Run();
return host.Failure is { } failure ? Refuse(failure, NotPlayable) : 0;

// Whoever stops the program from outside should lose no progress either.
static void QuitInOrder(PosixSignalContext signal)
{
    if (Host.Current is not { } host) return;
    signal.Cancel = true;
    host.Quit();
    // Some systems end the program as soon as this returns.
    SpinWait.SpinUntil(() => Host.Current != host, TimeSpan.FromSeconds(4));
}

static int Refuse(string message, int exitCode = BadArguments)
{
    Device.Tell(message, Console.Error);
    return exitCode;
}
