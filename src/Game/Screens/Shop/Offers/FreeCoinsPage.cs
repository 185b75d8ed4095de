/*
 * Builds a small sheet that gives coins for an ad, switched off until somebody opens it. The
 * button and the burst of coins are handed to MyShopController, which shows the ad, books the
 * coins and then starts the burst towards the account. The veil behind the sheet only calls its
 * Close.
 */
namespace Brackenride;

/// <summary>Lays out the offer of free coins, which hangs below the player's account.</summary>
static class FreeCoinsPage
{
    const float Width = 300, Height = 330;

    /// <param name="account">Where the coins go.</param>
    public static MyShopController Build(RectTransform layer, Transform account)
    {
        var page = layer.NewChild("Free coins", active: false).Fill();
        // A click beside the sheet closes it.
        var veil = page.NewChild<Panel>("Veil", static p => p.Style = new BoxStyle(new Vector4(0.03f, 0.05f, 0.12f, 0.35f))).Over();
        var sheet = page.Glass("Sheet", Skin.SheetRadius).TopRight(Skin.Margin, Skin.Margin + 60, Width, Height).Enters(0, 24);
        var light = sheet.Spot(radius: 20).AcrossTop(14, 190, 14, 14);
        light.Rect().Photo(Pictures.ManyCoins, 0).Middle(180, 180);
        sheet.Shout("+" + Helpers.FormatAmount(MyShopController.Coins), 34, 0.5f, Palette.Gold).AcrossTop(206, 42);
        var free = sheet.Push("Free coins", Skin.Reward).AcrossBottom(16, PushButton.Normal, 16, 16);
        // A point without size in the middle of the sheet's width, 300 / 2 from its right edge,
        // and about level with the picture's centre.
        var burst = page.NewChild("Burst").TopRight(Skin.Margin + Width / 2, Skin.Margin + 170, 0, 0);
        // The burst must not run when the page opens: OnAdsDone starts it once the coins are
        // booked.
        var particles = burst.SceneObject.AddComponent<RewardClaimUI>(p => (p.SpawnParent, p.ParticlesTarget, p.runOnEnable) = (burst, account, false));
        var offer = page.SceneObject.AddComponent<MyShopController>(o => (o.Free, o.eff) = (free, particles));
        veil.SceneObject.AddComponent<Button>(static b => b.IsReachedByKeys = false).Clicked.Add(offer.Close);
        page.SceneObject.AddComponent<FocusScope>(f => f.First = free);
        return offer;
    }

    [PageSample("free-coins", SamplePlace.Garage)]
    static void Show(RectTransform page)
    {
        LocalDataManager.Instance.SetCurrency(12480, Currency.Coins);
        MenuFrame.AddEdges(page);
        MenuFrame.AddMoney(page).OpenOffer();
    }
}
