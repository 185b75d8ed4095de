/*
 * Starts the game on temporary data, walks through the pages by setting keys on InputSystem, and
 * saves numbered pictures on the way. Until waits for a state of the game, Press sends one key
 * stroke, and Save lets a page settle before its picture. The steps build on each other, so their
 * order matters. Two times are printed, both counted from the key that starts the race.
 */
using System.Diagnostics;
using System.Numerics;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>
/// Goes with keys alone from the modes into a ranked race and back, with a picture of each page, and tells how long the player waits for his race.
/// </summary>
static class VersusWay
{
    const float Settle = 1.5f, MovingSpeed = 0.5f;

    public static void Go(string folder, PictureQuality quality, Vector2 size)
    {
        Directory.CreateDirectory(folder);
        using var data = DataFolder.UseTemporary();
        using var host = new WindowHost(new WindowOptions("Brackenride") { Width = (int)size.X, Height = (int)size.Y, Quality = quality, HasInput = false });
        // Set before GameStart.Play, so that the game finds them when it starts.
        PlayerPrefsHelper.IsFirstStart = PlayerPrefsHelper.UseFullscreen = false;
        PlayerPrefsHelper.IsRankedModeUnlockedShown = true;
        PlayerPrefsHelper.SetBool("hasChosenName", true);
        GameStart.Play();
        Until(() => MainMenuUI.Instance is { state: MainMenuState.Garage } && !Curtain.IsDown);
        LevelDataManager.Instance.UnlockAllLevels();

        MainMenuUI.Instance!.SetMainMenuToGameModeSelectionScreen();
        Save("1-modes");
        Press("enter");
        Save("2-ranked");
        Press("enter");
        Until(static () => PVPUI.Instance!.GetData() is not null);
        Save("3-versus");

        // Started before the key is pressed, so the frames of Press count as waiting too.
        var wait = Stopwatch.StartNew();
        Press("enter");
        var run = LevelController.Instance;
        Until(() => run.PlayerBike is not null && !Curtain.IsDown);
        Console.WriteLine($"{quality}: the start is seen after {wait.Elapsed.TotalSeconds:0.0} s");
        // Held down rather than pressed: the gas stays on until the race picture is taken.
        InputSystem.Keyboard!["w"] = 1;
        Until(() => run.IsGameRunning && run.PlayerBike!.Rigidbody.Velocity.Length() > MovingSpeed);
        Console.WriteLine($"{quality}: wheels turn after {wait.Elapsed.TotalSeconds:0.0} s");
        host.Skip((int)(1.2f / Time.Step));
        Save("4-race", 0.1f);
        InputSystem.Keyboard["w"] = 0;
        // Ends the race without riding to the goal.
        run.SetGoalReached();
        Save("5-result", 1);
        Press("enter");
        Save("6-won", 2.6f);
        Press("enter");
        Save("7-ranked");

        void Until(Func<bool> condition)
        {
            while (!condition()) host.RunFrame();
        }

        void Press(string key)
        {
            // Down for one frame and up for the next, so that the same key can be pressed again
            // right after.
            InputSystem.Keyboard![key] = 1;
            host.RunFrame();
            InputSystem.Keyboard[key] = 0;
            host.RunFrame();
        }

        void Save(string name, float after = Settle)
        {
            host.Skip((int)(after / Time.Step));
            for (var i = 0; i < 300 && PhotoStudio.instance.IsAtWork; i++) host.RunFrame(Time.Step);
            host.RunFrame(Time.Step);
            host.SaveScreenshot(Path.Combine(folder, $"{name}.png"));
        }
    }
}
