namespace Brackenride;

/// <summary>Dialogs that are wanted again and again.</summary>
public static class ConfirmableTemplateProvider
{
    static readonly Listeners<ShopCategoryType> _shopWanted = new();

    /// <summary>The player wants to get more of something.</summary>
    public static event Action<ShopCategoryType> ShopWanted { add => _shopWanted.Add(value); remove => _shopWanted.Remove(value); }

    /// <summary>The callback runs however the player leaves it.</summary>
    public static void SingleButton(string title, string description, string buttonText, GenericButtonType buttonStyle, Action? callback) =>
        new Confirmable.Builder()
            .SetTitleAndDescr(title, description)
            .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new(buttonText, style: buttonStyle))
            .SetMiddleCallback(callback).SetCloseCallback(callback)
            .BuildAndOpen();

    /// <summary>News that need no answer.</summary>
    /// <param name="callback">Runs once the player has taken note of them.</param>
    public static void Tell(string title, string description, Action? callback = null) =>
        SingleButton(title, description, "Ok", GenericButtonType.Default, callback);

    /// <summary>Something has failed that may go well the next time.</summary>
    public static void Retry(string title, string description, Action retry) => new Confirmable.Builder()
        .SetTitleAndDescr(title, description)
        .SetRightButton(new("Retry")).SetRightCallback(retry)
        .SetLeftButton(new("Cancel"))
        .BuildAndOpen();

    /// <param name="closeIsNo">Whoever closes the window says no; else he says nothing.</param>
    public static void YesNo(string title, string description, Action? yesCallback, Action? noCallback, bool closeIsNo) => new Confirmable.Builder()
        .SetTitleAndDescr(title, description)
        .SetRightCallback(yesCallback).SetLeftCallback(noCallback).SetCloseCallback(closeIsNo ? noCallback : null)
        .BuildAndOpen();

    /// <summary>The player needs a newer game. As long as no store has it, he can only take note of that.</summary>
    /// <param name="laterText">What the other button says.</param>
    /// <param name="onUpdate">Called besides opening the store.</param>
    public static void Update(string title, string description, string laterText, Action? onUpdate, Action? onLater)
    {
        if (Helpers.StorePage == "")
        {
            Tell(title, description, onLater);
            return;
        }
        new Confirmable.Builder()
            .SetTitleAndDescr(title, description)
            .SetRightButton(new("Update")).SetRightCallback(() =>
            {
                Helpers.OpenStore();
                onUpdate?.Invoke();
            })
            .SetLeftButton(new(laterText)).SetLeftCallback(onLater).SetCloseCallback(onLater)
            .BuildAndOpen();
    }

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
