/*
 * Lets a player driven by dice press keys and buttons for a given time, and checks after each
 * frame of the main loop that no error was logged, that the scenes fit together and that he gets
 * somewhere. RestlessPlayer.Act does one thing, Frames says how long to wait, and FindDisorder
 * names the first rule that is broken. Afterwards he must still be able to ride, and his winnings
 * must survive closing the game. A failure message begins with Story, the last things he did.
 */
using System.Globalization;

namespace Brackenride.Tests;

/// <summary>Somebody who presses whatever there is at any moment: in countdowns, while levels load, after crashes, at the goal, over open questions.</summary>
public sealed class RestlessPlayerTests
{
    /// <summary>How long he plays, in seconds of the game, can be said from outside: thousands before a release.</summary>
    static readonly float _seconds = float.Parse(Environment.GetEnvironmentVariable("RESTLESS_SECONDS") ?? "60", CultureInfo.InvariantCulture);

    /// <summary>
    /// The throttle stands here three times, so it is drawn in 3 of 15 cases and he gets on far
    /// enough to meet the rest of the level.
    /// </summary>
    static readonly string[] _keys = ["w", "w", "w", "s", "a", "d", "space", "r", "c", "escape", "enter", "left", "right", "up", "down"];

    /// <summary>Game seconds after which he must have got somewhere, whatever he has pressed.</summary>
    const float LongestWait = 4;

    /// <summary>
    /// The seed fixes the dice. The second case makes scenes aside from the game loop, which takes
    /// real time, so there the same seed need not meet the same moments.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void Whatever_he_presses_the_game_goes_on_in_good_order(int seed, bool loadsAside)
    {
        var folder = Directory.CreateTempSubdirectory("restless-").FullName;
        using var log = new LogRecorder();
        using var host = new HeadlessHost(folder) { MakesScenesAside = loadsAside };
        PlayerPrefsHelper.IsFirstStart = false;
        GameStart.Play();
        var player = new RestlessPlayer(host, new Random(seed));

        // Game time spent neither in the menu nor with a bike. It starts from zero as soon as he
        // is somewhere, so only one long wait fails, not many short ones.
        var waited = 0f;
        while (Time.PreciseRealNow < _seconds)
        {
            player.Act();
            // Frames is read once, as each reading throws the dice anew. It is at least 1, so a
            // checked frame follows each act.
            for (var frames = player.Frames; frames > 0; frames--)
            {
                host.RunFrame();
                Assert.True(log.Errors.Count == 0, player.Story + log.Errors.FirstOrDefault());
                if (FindDisorder() is { } disorder) Assert.Fail(player.Story + disorder);
                // A busy machine may take long to make a scene aside. That's nobody's fault.
                waited = IsSomewhere() || (loadsAside && Scenes.IsBusy) ? 0 : waited + Time.Step;
                Assert.True(waited < LongestWait, player.Story + "He waits for ever.");
                // While somebody else works, time must not fly.
                if (loadsAside && Scenes.IsBusy) Thread.Sleep(10);
            }
        }

        // Keys stay down until they are drawn again. They are let go here, so that a held brake or
        // restart cannot spoil the last ride.
        foreach (var key in _keys) InputSystem.Keyboard![key] = 0;
        InGameUIController.Instance!.OnMenuButtonClicked(toMain: true);
        SceneController.Instance.Ride(0);
        InputSystem.Keyboard!["w"] = 1;
        // The pattern also fails while there is no bike, so the loop waits for loading as well as
        // for speed.
        while (LevelController.Instance.PlayerBike is not { SpeedKMH: > 20 })
        {
            Assert.True(Time.PreciseRealNow < _seconds + 60, player.Story + "He can't ride any more.");
            host.RunFrame();
            if (loadsAside && Scenes.IsBusy) Thread.Sleep(10);
        }

        // He closes the window on his way, and comes back.
        var (coins, won) = Winnings();
        // Closed before the next host opens the same folder, and after the winnings were read,
        // since they come from the running game.
        host.Dispose();
        using (var next = new HeadlessHost(folder))
        {
            GameStart.Play();
            next.RunFrames(10);
            var (coinsNow, wonNow) = Winnings();
            // Coins may have grown, because finds still waiting are paid when the game closes or
            // starts again. Stars and experience have no such rest and must be equal.
            Assert.True(coinsNow >= coins, $"{coinsNow} of {coins} coins");
            Assert.Equal(won, wonNow);
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>What was found on the way is paid in the end.</summary>
    static (int Coins, string Others) Winnings()
    {
        var player = LocalDataManager.Instance;
        return (player.Coins, $"stars {string.Join(' ', player.LevelStars)}, experience {player.PlayerLevel}.{player.PlayerExperience}");
    }

    /// <summary>In the menu, or in a level with a bike, be it a broken one.</summary>
    static bool IsSomewhere() => MainMenuUI.Instance is { state: not MainMenuState.Null } || LevelController.Instance is { PlayerBike: not null };

    /// <summary>
    /// Gives the first broken rule in words, or null if things are in order. Before there is a menu
    /// object nothing can be judged, so that counts as order.
    /// </summary>
    static string? FindDisorder()
    {
        if (MainMenuUI.Instance is not { } menu) return null;
        var (run, scenes) = (LevelController.Instance, SceneController.Instance);
        var isInMenu = menu.state != MainMenuState.Null;
        if (Scenes.FindAll<BikeController>().Count > 1) return "There are two bikes.";
        if (Scenes.FindAll<LevelMetaData>().Count > 1) return "There are two levels.";
        if (isInMenu && (scenes.IsLevelLoaded || run.GameState != GameState.Null)) return "A level goes on behind the menu.";
        if (isInMenu && TimeScale.Current != 1) return "Time stands still in the menu.";
        var pages = Scenes.FindAll<InGameUI_Base>();
        // A loaded level shows exactly one page, and without a level there is none.
        if (pages.Count != (scenes.IsLevelLoaded ? 1 : 0)) return $"Pages of the level that are open: {pages.Count}.";
        // Others ride on while he looks at the pause page.
        if ((TimeScale.Current == 0) != (!run.IsVersusLevel && pages.Exists(static p => p is InGameUI_Pause))) return $"The time scale is {TimeScale.Current}.";
        // The bike may come a little after the clock starts, so this fails only past LongestWait.
        if (run.GameState == GameState.Running && run.PlayerBike is null && run.GameTime > LongestWait) return "The clock runs without a bike.";
        // Both must change together: a reached goal without GameOver is as wrong as GameOver
        // without a goal.
        if (run.IsGoalReached != (run.GameState == GameState.GameOver)) return $"The goal is reached: {run.IsGoalReached}, and the run is {run.GameState}.";
        return null;
    }

    /// <summary>Chooses what to press next, and remembers it.</summary>
    sealed class RestlessPlayer(HeadlessHost host, Random dice)
    {
        /// <summary>
        /// Holds at most the last 25 acts, the oldest first.
        /// </summary>
        readonly Queue<string> _lastActs = [];

        /// <summary>Until the next act: mostly moments, sometimes a ride.</summary>
        public int Frames => dice.Next(10) switch { 0 => dice.Next(50, 400), < 4 => dice.Next(10, 60), _ => dice.Next(1, 8) };

        public string Story =>
            $"{string.Join("\n", _lastActs)}\nat {Time.PreciseNow:0.00} s, {MainMenuUI.Instance?.state}, {LevelController.Instance?.GameState}: ";

        public void Act()
        {
            // Numbers 6 to 11 press a key, so half of the acts do. Numbers 0 to 3 are special acts
            // that need a fitting moment; if their condition fails, they fall through to the
            // click, which 4 and 5 choose anyway. Conditions are tried from the top, and the dice
            // in them are thrown only if what stands before them holds, so the state of the game
            // also shifts what is drawn next.
            switch (dice.Next(12))
            {
                case 0 when TimeScale.Current == 1 && LevelController.Instance.IfExists()?.PlayerBike is { IsAlive: true } bike:
                    Note("crash");
                    bike.SetBikeExploded();
                    break;
                case 1 when TimeScale.Current == 1 && LevelController.Instance is { GameState: GameState.Running, PlayerBike: { IsAlive: true } }
                    && dice.Next(3) == 0:
                    Note("goal");
                    LevelController.Instance.SetGoalReached();
                    break;
                // Reached when the goal above did not fit. A countdown that is already on is not
                // started twice.
                case 1 when LevelController.Instance is { GameState: GameState.NotStarted, IsCountdownOn: false }:
                    Note("countdown");
                    LevelController.Instance.StartCountdown();
                    break;
                case 2 when LevelController.Instance is { PlayerBike: not null } && dice.Next(3) == 0:
                    Note("away");
                    host.SetForeground(false);
                    // One frame has to pass in the background, or the game would not live through
                    // being away.
                    host.RunFrame();
                    host.SetForeground(true);
                    break;
                case 3 when MainMenuUI.Instance is { state: MainMenuState.Null } && dice.Next(4) == 0:
                    Note("leave");
                    InGameUIController.Instance!.OnMenuButtonClicked(toMain: dice.Next(2) == 0);
                    break;
                case < 6:
                    Click();
                    break;
                default:
                    var key = _keys[dice.Next(_keys.Length)];
                    // A key changes sides each time it is drawn: a held one is let go, a free one
                    // is held until its next turn.
                    var value = InputSystem.Keyboard![key] > 0 ? 0 : 1;
                    Note($"{key} {(value > 0 ? "down" : "up")}");
                    InputSystem.Keyboard[key] = value;
                    break;
            }
        }

        void Click()
        {
            // Quit is left out, as it would end the game in the middle of the test.
            var buttons = Scenes.FindAll<Button>().Where(static b => b.IsInteractable && b.Name != "Quit").ToArray();
            if (buttons.Length == 0) return;
            var button = buttons[dice.Next(buttons.Length)];
            var rect = button.Rect();
            var middle = rect.TransformPoint(new Vector3(rect.Min + rect.Size / 2, 0));
            Note($"click {button.SceneObject}");
            // Pointing, pressing and letting go each need a frame of their own, since input is
            // looked at frame by frame. The frame for letting go is the next one of the main loop.
            // The two frames run here are not checked by themselves.
            InputSystem.Mouse!.Position = new Vector2(middle.X, middle.Y);
            host.RunFrame();
            InputSystem.Mouse["leftButton"] = 1;
            host.RunFrame();
            InputSystem.Mouse["leftButton"] = 0;
        }

        void Note(string act)
        {
            _lastActs.Enqueue($"{Time.PreciseRealNow:0.00} {act}");
            if (_lastActs.Count > 25) _lastActs.Dequeue();
        }
    }
}
