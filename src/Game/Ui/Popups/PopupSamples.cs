/*
 * Opens windows and reward notices with fixed contents, each under the name in its PageSample
 * attribute. The methods ignore the place they are handed, because what they show lies on layers
 * of its own. Questions and plain notices come from Confirmable.Builder or
 * ConfirmableTemplateProvider, rewards go through RewardData, and the page of its own is asked for
 * with a request to the PopupController, which must be built by then.
 */
namespace Brackenride;

/// <summary>Windows to be looked at alone.</summary>
static class PopupSamples
{
    [PageSample("question", SamplePlace.Garage)]
    static void AskForMoney(RectTransform _)
    {
        var bike = BikeDataManager.Instance.GetBikeDataForBike(Bike.Trial);
        // The account gets 12480 coins before the question is asked, more than the price of 2000.
        LocalDataManager.Instance.SetCurrency(12480, Currency.Coins);
        new Confirmable.Builder()
            .SetTitleAndDescr("Purchase Bike", $"Do you want to buy {bike.Name}?").SetImage(bike.BikeSprite)
            .SetPrice(2000, Currency.Coins).SetRightButton(new(2000, Currency.Coins))
            .BuildAndOpen();
    }

    [PageSample("notice", SamplePlace.Garage)]
    static void TellOfReward(RectTransform _)
    {
        var bike = BikeDataManager.Instance.GetBikeDataForBike(Bike.Trial);
        // Left and right are set to null, so the middle button is the one answer offered.
        new Confirmable.Builder()
            .SetTitleAndDescr("New bike", $"You got {bike.Name}!").SetImage(bike.BikeSprite).SetStyle(GenericPopupUI.Style.Reward)
            .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new("Nice!"))
            .BuildAndOpen();
    }

    [PageSample("notice-item", SamplePlace.Garage)]
    static void TellOfItem(RectTransform _) =>
        new RewardData { storeItemType = RewardData.Type.RandomItem, rarity = ItemRarity.Epic }.GetReward(equip: false, showRewardEffect: true);

    /// <summary>
    /// RewardNotices answers a currency with money that flies to the account, where other rewards
    /// open a window.
    /// </summary>
    [PageSample("notice-money", SamplePlace.Garage)]
    static void TellOfMoney(RectTransform _) =>
        new RewardData { storeItemType = RewardData.Type.Currency, currency = Currency.Coins, amount = 500 }.GetReward(showRewardEffect: true);

    [PageSample("window", SamplePlace.Garage)]
    static void OpenPage(RectTransform _)
    {
        var content = new Template("Riders", static page => page.AddComponent<SampleContent>());
        // Must come before the request: the controller looks the type up in this list, and when it
        // finds none it logs an error and opens nothing. The whole list is replaced, so other
        // pages can't be opened afterwards. A share of 0.7 by 0.8 leaves 0.15 of the room free at
        // each side and 0.1 above and below.
        PopupController.Instance!.customContents = [new CustomContentSettings(CustomContentType.MatchHistory, content)
            { Title = "Match history", WindowSizePercentage = new Vector2(0.7f, 0.8f) }];
        PopupController.Instance.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.MatchHistory));
    }

    [PageSample("question-text", SamplePlace.Garage)]
    static void Ask(RectTransform _) =>
        ConfirmableTemplateProvider.YesNo("Restart", "All that you have reached since the start is lost. Do you want to start again from the beginning?",
            null, null, closeIsNo: true);

    [PageSample("question-three", SamplePlace.Garage)]
    static void AskWithThreeAnswers(RectTransform _) => new Confirmable.Builder()
        .SetTitleAndDescr("Free coins", "Watch a short ad and get 500 coins?").SetImage(Pictures.ManyCoins)
        .SetMiddleButton(new(isAd: true)).SetRightButton(new(5, Currency.Gems))
        .BuildAndOpen();

    /// <summary>What a page in a window looks like.</summary>
    sealed class SampleContent : BaseCustomContent
    {
        /// <summary>
        /// Fills the page with fixed rows as soon as it is made, so the request needs no
        /// OnContentCreated.
        /// </summary>
        protected override void OnCreate()
        {
            var list = this.Rect().Column(10).Fill();
            foreach (var (name, result) in (ReadOnlySpan<(string, string)>)[("Wrenna", "Won by 0.42 s"),
                ("Corvin", "Lost by 1.08 s"), ("Odalys", "Won by 3.77 s")])
            {
                var row = list.Line();
                row.Show(name, result, Icons.Get("trophy"));
                row.Actions.Push("Race", Skin.Secondary, PushButton.Small, "challenge").Sized(116, 44);
            }
        }
    }
}
