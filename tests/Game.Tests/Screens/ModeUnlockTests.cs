/*
 * Checks the news marks of the side bar over two sessions that share one temporary folder. Stars
 * are set for a level, the main menu is opened anew, and Marks joins the names of the buttons that
 * have news, so "" means there are none.
 */
namespace Brackenride.Tests;

public sealed class ModeUnlockTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("modes-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void What_has_opened_is_marked_until_the_player_has_been_there_by_whatever_way()
    {
        using (var newcomer = TestMenu.Open(_folder))
        {
            Assert.Equal("", Marks(newcomer));
            Finish(level: 6);
            newcomer.Menu.OpenMainMenu(toMain: true);
            Assert.Equal("Event", Marks(newcomer));

            newcomer.Menu.SetMainMenuState(MainMenuState.Events);
            Finish(level: 14);
            newcomer.Menu.OpenMainMenu(toMain: true);
            Assert.Equal("Versus", Marks(newcomer));
        }
        // A second game on the same folder: the mark on Versus must outlive the first one.
        using (var game = TestMenu.Open(_folder))
        {
            Assert.Equal("Versus", Marks(game));
            // After this visit neither Versus nor the finishing of level 15 may leave a mark.
            game.Menu.SetMainMenuToTournamentState();
            Finish(level: 15);
            game.Menu.OpenMainMenu(toMain: true);
            Assert.Equal("", Marks(game));
        }

        static void Finish(int level) => LevelDataManager.Instance.SetStarsFromLevel(LevelDataManager.Instance.GetIndexFromOrderNumber(level), 1);

        static string Marks(TestMenu game) =>
            string.Join(' ', game.Menu.SideBarUI.Buttons.Where(static b => b.button.HasNews).Select(static b => b.SceneObject.Name));
    }
}
