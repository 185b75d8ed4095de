namespace Brackenride;

/// <summary>Dialogs that are wanted again and again.</summary>
public static class ConfirmableTemplateProvider
{
    static readonly Listeners<ShopCategoryType> _shopWanted = new();

    /// <summary>The player wants to get more of something.</summary>
    public static event Action<ShopCategoryType> ShopWanted { add => _shopWanted.Add(value); remove => _shopWanted.Remove(value); }

    /// <summary>The callback runs however the player leaves it.</summary>
    public static void SingleButton(string title, string description, string buttonText, GenericButtonType buttonStyle, Action? callback) => new Confirmable.Builder()
        .SetTitleAndDescr(title, description)
        .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new(buttonText, style: buttonStyle))
        .SetMiddleCallback(callback).SetCloseCallback(callback)
        .BuildAndOpen();

    /// <param name="closeIsNo">Whoever closes the window says no; else he says nothing.</param>
    public static void YesNo(string title, string description, Action? yesCallback, Action? noCallback, bool closeIsNo) => new Confirmable.Builder()
        .SetTitleAndDescr(title, description)
        .SetRightCallback(yesCallback).SetLeftCallback(noCallback).SetCloseCallback(closeIsNo ? noCallback : null)
        .BuildAndOpen();

    public static void GoToShop(Currency currency) => new Confirmable.Builder()
        .SetTitleAndDescr($"Not enough {currency}", "Go to the shop and get more?")
        .SetRightCallback(ShelfOf(currency) is { } shelf ? () => _shopWanted.Raise(shelf) : null)
        .BuildAndOpen();

    static ShopCategoryType? ShelfOf(Currency currency) => currency switch
    {
        Currency.Coins => ShopCategoryType.Coins,
        Currency.Gems => ShopCategoryType.Gems,
        Currency.Tickets => ShopCategoryType.Tickets,
        _ => null,
    };
}
