/*
 * Builds the page from back to front, veil, rays, picture, amount and button, then joins it to a
 * CurrencyRewardScreen that counts up and closes. The caller gets the screen back and can set
 * Closed on it.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out the page for money that was won.</summary>
static class CurrencyRewardPage
{
    public static CurrencyRewardScreen Open(RectTransform layer, Currency currency, int amount)
    {
        var page = layer.NewChild("Money won").Fill();
        var veil = page.NewChild<Panel>("Veil", static p => p.Style = new BoxStyle(new Vector4(0.03f, 0.05f, 0.12f, 0.7f))).Over();
        page.Icon("rays").Middle(820, 820, 0, 40).Color = new Vector4(1, 0.84f, 0.5f, 0.4f);
        page.Photo(GameData.Instance.CurrencySprites.GetCurrencySprite(amount, currency), 0).Middle(240, 240, 0, 60).KeepsAspect = true;
        var count = page.Shout("", 84, 0.5f, currency == Currency.Coins ? Palette.Gold : Palette.Teal).OverScene().Middle(900, 100, 0, -110);
        var close = page.Push("Continue", Skin.Reward, PushButton.Large, key: InputType.accept).Bottom(64, 320, PushButton.Large);
        page.SceneObject.AddComponent<FocusScope>(f => f.First = close);
        // Both fields are set in the initializer because the screen's OnCreate adds its listener
        // to closeButton.
        var screen = page.SceneObject.AddComponent<CurrencyRewardScreen>(s => (s.CurrencyAmountText, s.closeButton) = (count, close));
        // A click beside the button jumps to the full amount; keys skip the veil and stay with
        // Continue.
        veil.SceneObject.AddComponent<Button>(static b => b.IsReachedByKeys = false).Clicked.Add(screen.OnSkipToEndPressed);
        // Starts the count, which writes into the text handed over above.
        screen.SetAmountOfCurrency(amount);
        return screen;
    }

    [PageSample("money-won", SamplePlace.Garage)]
    static void Show(RectTransform page) => Open(page, Currency.Coins, 2500);
}
