/*
 * Shows how many money boxes of a level are found, and plays the reward for a new one. A reward
 * runs in steps: RunReward starts the coins, the spawner calls Count when they are there, and
 * Count runs the number up and a little later flashes the box and refreshes its text. StopReward
 * breaks this off at any step; it also opens each new reward, so two never overlap.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Counts the money boxes that were found in the level, and lets the coins of a new one fly there.</summary>
public sealed class SecretCollectibleEffectUI : Component
{
    /// <summary>The share of the screen's height over which the coins spread.</summary>
    const float Spread = 0.1f;

    /// <summary>
    /// Pairs of seconds and value. The names are those passed to Play, so both have to change
    /// together.
    /// </summary>
    public static readonly AnimationClip[] Moves =
    [
        new AnimationClip("Rest").Scale((0, 1)),
        new AnimationClip("Pop").Scale((0, 1), (0.15f, 1.5f), (0.5f, 1)),
    ];

    /// <summary>
    /// Stays at full strength for the 0.25 seconds in which it shrinks to its size, and is gone at
    /// 0.6.
    /// </summary>
    public static readonly AnimationClip[] FlashMoves =
    [
        new AnimationClip("Rest").Alpha((0, 0)),
        new AnimationClip("Flash").Scale((0, 1.5f), (0.25f, 1)).Alpha((0, 1), (0.25f, 1), (0.6f, 0)),
    ];

    /// <summary>
    /// The number counts for one second, stands until 1.5 and has faded at 2, so the full sum can
    /// be read for half a second.
    /// </summary>
    public static readonly AnimationClip[] CoinMoves =
    [
        new AnimationClip("Rest").Alpha((0, 0)),
        new AnimationClip("Count").Alpha((0, 1), (1.5f, 1), (2, 0)).Scale((0, 1), (0.1f, 1.5f), (0.2f, 1), (0.3f, 1.4f), (0.4f, 1), (0.5f, 1.3f), (0.6f, 1)),
    ];

    public SceneObject Box = null!;
    public Text SecretCollectibleText = null!, CoinRewadText = null!;
    public RewardClaimUI currencyRewardSecretCollectible = null!;
    public Animator HighlightImage = null!;

    Tween? _counting, _flashing;

    /// <summary>
    /// Carries the sum from RunReward to Count, which is a callback without arguments.
    /// </summary>
    int _coins;

    /// <summary>Levels without hidden things need no count.</summary>
    public void UpdateCurrentLevelSecretCollectibleText()
    {
        var run = LevelController.Instance;
        var secrets = SecretCollectibleManager.Instance;
        // Zero stands for "show no box" in each of these cases. A total above zero thus proves
        // that secrets isn't null, which the text below relies on.
        var total = run.DEBUG_TESTAUSTILA || run.IsVersusLevel || secrets is null || !LevelDataManager.Instance.DoesLevelExist(run.LevelID)
            ? 0
            : secrets.GetTotalAmountOfSecretCollectiblsInLevel(run.LevelID);
        Box.SetActive(total > 0);
        if (total == 0) return;
        SecretCollectibleText.Value = string.Create(CultureInfo.InvariantCulture,
            $"{secrets!.GetAmountOfSecretCollectiblesCollectedInLevel(run.LevelID)}/{total}");
        SecretCollectibleText.GetComponent<Animator>()!.Play("Pop");
    }

    public void AnimateNewCollectedCollectible(Vector3 position, int coins)
    {
        NotificationCenterUI.Instance?.AddGeneralTextRewardNotification("Money Box Found");
        // Without a main camera only the notification appears, and no coins fly.
        if (Camera.Main?.WorldToScreen(position) is { } place) RunReward(place.X, place.Y, coins);
    }

    /// <summary>Lets coins fly from a place of the screen, in pixels from the lower left, and counts them.</summary>
    public void RunReward(float x, float y, int coins = SecretCollectible.UsualReward)
    {
        // Has to come before the callback is set, because stopping clears it.
        StopReward();
        _coins = coins;
        currencyRewardSecretCollectible.Transform.Position = new Vector3(x, y, 0);
        // Turns pixels into units of the scaled page: with a height of 1080 and a scale of 1.5 it
        // is 0.1 * 1080 / 1.5 = 72.
        currencyRewardSecretCollectible.SetSpawnParameters((int)(Spread * Screen.Height / Transform.LossyScale.Y));
        currencyRewardSecretCollectible.SetCallBack(Count, null);
        currencyRewardSecretCollectible.StartReward();
    }

    public void StopReward()
    {
        // Taken off first, so that stopping the coins can't set off Count.
        currencyRewardSecretCollectible.SetCallBack(null, null);
        currencyRewardSecretCollectible.StopReward();
        _counting?.Cancel();
        _flashing?.Cancel();
        CoinRewadText.GetComponent<Animator>()!.Play("Rest");
    }

    /// <summary>Takes the number away before its time.</summary>
    public void FadeMoneyTextOut() => CoinRewadText.GetComponent<Animator>()!.Play("Rest", blend: 0.5f);

    /// <summary>All coins have arrived.</summary>
    void Count()
    {
        CoinRewadText.GetComponent<Animator>()!.Play("Count");
        // The cast drops the fraction, so the text shows whole coins on the way and the exact sum
        // at the end.
        _counting = Tweens.Value(0, _coins, 1, coins => CoinRewadText.Value = string.Create(CultureInfo.InvariantCulture, $"+{(int)coins} <sprite name=Coin>"))
            .For(this);
        // The box takes its new number just before the count ends, 0.9 seconds into the one
        // second.
        _flashing = Tweens.Delay(0.9f, () =>
        {
            HighlightImage.Play("Flash");
            UpdateCurrentLevelSecretCollectibleText();
        }).For(this);
    }
}
