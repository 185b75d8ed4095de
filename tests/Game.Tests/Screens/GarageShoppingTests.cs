/*
 * Buys a bike and its first upgrade with nothing but keys, then leaves by escape. After each
 * purchase both the stored data, read through the static managers, and the state of the menu are
 * compared.
 */
using State = Brackenride.MainMenuState;

namespace Brackenride.Tests;

/// <summary>Somebody who spends his coins in the garage.</summary>
public sealed class GarageShoppingTests
{
    static BikeDataManager Bikes => BikeDataManager.Instance!;

    static LocalDataManager Player => LocalDataManager.Instance;

    [Fact]
    public void Keys_alone_buy_a_bike_and_make_it_better()
    {
        using var game = new TestMenu();
        // 2000 of these go for the bike, the rest has to cover the upgrade.
        Player.SetCurrency(3000, Currency.Coins);
        game.Menu.SetMainMenuState(State.CustomizeBike);
        game.RunFrames(5);

        game.Press("rightArrow");
        Answer(game, "enter");
        Assert.Equal((Bike.Trial, 1000), (Bikes.GetCurrentBike(), Player.Coins));
        // Closes the popup that follows the purchase, so that the space key reaches the page.
        Answer(game, null);

        game.Press("space");
        Assert.Equal(State.UpgradeBike, game.Menu.state);
        var price = Bikes.GetBikeUpgradeDataForBike(Bike.Trial).ListOfUpgrades[0].CointPrice;
        Answer(game, "enter");
        Assert.Equal((1, 1000 - price), (Bikes.GetUpgradeLevelForBike(Bike.Trial), Player.Coins));
        Assert.Equal(State.UpgradeBikeCeremony, game.Menu.state);

        game.RunUntil(() => game.Menu.state == State.UpgradeBike, seconds: 5);
        game.RunFrames(20);
        game.Press("escape");
        Assert.Equal(State.CustomizeBike, game.Menu.state);
        Assert.Empty(game.Errors);
    }

    /// <summary>Opens a question with a key, and says yes to it. Without a key it is open already.</summary>
    static void Answer(TestMenu game, string? key)
    {
        if (key is not null) game.Press(key);
        // A popup needs some frames to open, and enter is meant for one that has reached Opened.
        game.RunUntil(static () => Scenes.FindAll<GenericPopupUI>().Exists(static p => p.CurrentState == GenericPopupUI.State.Opened), seconds: 2);
        game.Press("enter");
        game.RunFrames(15);
    }
}
