namespace Brackenride;

/// <summary>
/// A whole page for money that was won. It counts the amount up, and goes when the player closes it. <see cref="CurrencyRewardPage"/> lays it out.
/// </summary>
public sealed class CurrencyRewardScreen : Component, ICancelHandler
{
    const float SecondsToCount = 1.2f;

    public Text CurrencyAmountText = null!;
    public GenericButton closeButton = null!;

    /// <summary>Called when the player has seen enough.</summary>
    internal Action? Closed;

    int _amount;
    Tween? _counting;

    public void SetAmountOfCurrency(int amount)
    {
        _amount = amount;
        _counting = Tweens.Value(0, amount, SecondsToCount, Show).Ease(EasingFunction.Ease.EaseOutQuad).For(this);
    }

    public void OnSkipToEndPressed()
    {
        _counting?.Cancel();
        Show(_amount);
    }

    public bool OnCancel()
    {
        CloseScreen();
        return true;
    }

    public void CloseScreen()
    {
        SceneObject.Destroy();
        Closed?.Invoke();
        Closed = null;
    }

    protected override void OnCreate() => closeButton.AddListener(CloseScreen);

    void Show(float amount) => CurrencyAmountText.Value = Helpers.FormatAmount((int)MathF.Round(amount));
}
