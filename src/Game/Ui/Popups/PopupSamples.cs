namespace Brackenride;

/// <summary>Windows to be looked at alone.</summary>
static class PopupSamples
{
    [PageSample("question", SamplePlace.Garage)]
    static void AskForMoney(RectTransform _)
    {
        var bike = BikeDataManager.Instance!.GetBikeDataForBike(Bike.Trial);
        LocalDataManager.Instance.SetCurrency(12480, Currency.Coins);
        new Confirmable.Builder()
            .SetTitleAndDescr("Purchase Bike", $"Do you want to buy {bike.Name}?").SetImage(bike.BikeSprite)
            .SetPrice(2000, Currency.Coins).SetRightButton(new(2000, Currency.Coins))
            .BuildAndOpen();
    }

    [PageSample("notice", SamplePlace.Garage)]
    static void TellOfReward(RectTransform _)
    {
        var bike = BikeDataManager.Instance!.GetBikeDataForBike(Bike.Trial);
        new Confirmable.Builder()
            .SetTitleAndDescr("New bike", $"You got {bike.Name}!").SetImage(bike.BikeSprite).SetStyle(GenericPopupUI.Style.Reward)
            .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new("Nice!"))
            .BuildAndOpen();
    }

    [PageSample("notice-item", SamplePlace.Garage)]
    static void TellOfItem(RectTransform _) => new RewardData { storeItemType = RewardData.Type.RandomItem, rarity = ItemRarity.Epic }.GetReward(equip: false, showRewardEffect: true);

    [PageSample("notice-money", SamplePlace.Garage)]
    static void TellOfMoney(RectTransform _) => new RewardData { storeItemType = RewardData.Type.Currency, currency = Currency.Coins, amount = 500 }.GetReward(showRewardEffect: true);

    [PageSample("question-text", SamplePlace.Garage)]
    static void Ask(RectTransform _) => ConfirmableTemplateProvider.YesNo("Restart", "All that you have reached since the start is lost. Do you want to start again from the beginning?", null, null, closeIsNo: true);

    [PageSample("question-three", SamplePlace.Garage)]
    static void AskWithThreeAnswers(RectTransform _) => new Confirmable.Builder()
        .SetTitleAndDescr("Free coins", "Watch a short ad and get 500 coins?").SetImage(Icons.Get("coins-many"))
        .SetMiddleButton(new(isAd: true)).SetRightButton(new(5, Currency.Gems))
        .BuildAndOpen();
}
