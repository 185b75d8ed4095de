/*
 * Plays one notice of money from start to end and then destroys itself. SetParticleTargetAndType
 * fills in texts, colours and target and starts Play, which lets the card appear, sends off the
 * particles and fades the card. Both the end of Play and a click lead to OnEffectFinished, which
 * calls back whoever waits.
 */
namespace Brackenride;

/// <summary>Shows money that the player has got: a title, the amount, and coins that fly to the account. A click skips it.</summary>
public sealed class CurrencyRewardEffect : Component
{
    /// <summary>
    /// Seconds in real time, one after the other: 0.35 + 0.5 + 1.7 + 0.3 make about 2.85 in all.
    /// </summary>
    const float AppearTime = 0.35f, UntilFlight = 0.5f, UntilFade = 1.7f, FadeTime = 0.3f;

    public RewardClaimUI RewardParticles = null!;
    public Text RewardText = null!;
    public Text TitleText = null!;

    /// <summary>Take picture and colour of the currency.</summary>
    public Image Heap = null!, Glow = null!;

    /// <summary>All but the particles.</summary>
    public CanvasGroup Card = null!;

    Action? _onFinished;

    /// <param name="defaultCoinTarget">Where the particles fly to; the upper right corner when there is none.</param>
    public void SetParticleTargetAndType(Currency type, int rewardAmount, Action? callBackAfterFinish, string titleText, Transform? defaultCoinTarget)
    {
        _onFinished = callBackAfterFinish;
        TitleText.Value = titleText;
        RewardText.Value = "+" + Helpers.FormatAmount(rewardAmount);
        RewardText.Color = Glow.Color = type switch { Currency.Coins => Palette.Gold, Currency.Tickets => Palette.Coral, _ => Palette.Teal };
        // Tickets have one icon; for other currencies the amount is passed along to choose the
        // picture.
        Heap.Sprite = type == Currency.Tickets ? Icons.Get("ticket") : GameData.Instance?.CurrencySprites.GetCurrencySprite(rewardAmount, type);
        // Has to be done before Play reaches StartReward, which reads target and type.
        RewardParticles.SetParticleTargetAndType(defaultCoinTarget, type);
        StartRoutine(Play());
        SoundController.Instance?.PlayUiSound(type == Currency.Coins ? UiSound.ReceiveCoins : UiSound.ReceiveGems);
    }

    public void OnEffectClicked()
    {
        SceneObject.SetActive(false);
        MainMenuUI.Instance?.GetTopBar.ForceQuitResourceGotAnimation();
        OnEffectFinished();
    }

    public void OnEffectFinished()
    {
        _onFinished?.Invoke();
        SceneObject.Destroy();
    }

    IEnumerator<Wait?> Play()
    {
        for (var time = 0f; time < AppearTime; time += Time.RealDelta)
        {
            Card.Transform.LocalScale = new Vector3(EasingFunction.EaseOutBack(0.4f, 1, time / AppearTime));
            Card.Alpha = time / AppearTime;
            yield return null;
        }
        // The loop stops before its share is exactly 1, so the final size and alpha are set here.
        Card.Transform.LocalScale = Vector3.One;
        Card.Alpha = 1;
        yield return Wait.RealSeconds(UntilFlight);
        RewardParticles.StartReward();
        yield return Wait.RealSeconds(UntilFade);
        for (var time = 0f; time < FadeTime; time += Time.RealDelta)
        {
            Card.Alpha = 1 - time / FadeTime;
            yield return null;
        }
        // The fade needs no last step to 0, since the object is destroyed now.
        OnEffectFinished();
    }
}
