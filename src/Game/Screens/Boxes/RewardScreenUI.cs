/*
 * Runs the chest screen as two routines that share the current state, the item list and the number
 * of the next item. StartRewardProcedure hides the prize and drops the chest; when it has landed,
 * a tap starts Open, which tugs at the lid and then shows the items one after another. Once an
 * item is shown, a tap closes the screen, even if others are still to come. Being disabled clears
 * the running flag, and until then another start is ignored.
 */
namespace Brackenride;

/// <summary>Brings things to wear in a chest: it drops in, the player opens it, and sees what he has got. <see cref="RewardChestPage"/> lays it out.</summary>
public sealed class RewardScreenUI : Component
{
    public enum RewardScreenStates { ShowChest = 0, ChestIdle = 1, OpenChest = 2, ShowRewards = 3, RewardsIdle = 4 }

    /// <summary>Units from which it drops, and by which it swings while somebody tugs at its lid.</summary>
    const float DropHeight = 620, Swing = 10;

    /// <summary>Until the next one comes; the last one stays.</summary>
    const float SecondsForItem = 1.8f;

    /// <summary>
    /// Shares of DropHeight: from 620 down to 124 at 0.3 s, on the ground at 0.4 s, a bounce of
    /// about 37 at 0.5 s, and at rest at 0.6 s.
    /// </summary>
    static readonly AnimationCurve _drop = AnimationCurve.Straight((0, 1), (0.3f, 0.2f), (0.4f, 0), (0.5f, 0.06f), (0.6f, 0));
    static readonly AnimationCurve _tug = AnimationCurve.Smooth((0, 0), (0.08f, -1), (0.2f, 1), (0.32f, -1), (0.44f, 0.6f), (0.52f, 0));

    public Image Chest = null!;
    public BoxPrizeUI Reward = null!;
    public Text ItemName = null!, ItemKind = null!;
    public Button Anywhere = null!;

    List<SingleItemData> _currentItems = [];
    /// <summary>
    /// Index of the item to show next, so it equals the list's count once the last one is on
    /// screen.
    /// </summary>
    int _rewardNumber;

    public RewardScreenStates currentState { get; private set; }

    public bool rewardProcedureRunning { get; private set; }

    public void StartRewardProcedure(List<SingleItemData> items)
    {
        if (rewardProcedureRunning) return;
        (rewardProcedureRunning, _currentItems, _rewardNumber) = (true, items, 0);
        ShowReward(null);
        StartRoutine(ShowChest());
    }

    public void SetToState(RewardScreenStates state) => currentState = state;

    /// <summary>The player's tap.</summary>
    public void OpenChest()
    {
        // Taps while the chest drops or is tugged at do nothing, and since Open leaves ChestIdle,
        // a second tap can't open it twice.
        if (currentState == RewardScreenStates.RewardsIdle) CloseScreen();
        else if (currentState == RewardScreenStates.ChestIdle) StartRoutine(Open());
    }

    public void NextReward()
    {
        // An empty list ends here on the first call: the chest opens and the screen closes at
        // once.
        if (_rewardNumber >= _currentItems.Count)
        {
            CloseScreen();
            return;
        }
        ShowReward(_currentItems[_rewardNumber++]);
        SetToState(RewardScreenStates.RewardsIdle);
    }

    public void CloseScreen() => SceneObject.SetActive(false);

    protected override void OnCreate()
    {
        Anywhere.Clicked.Add(OpenChest);
        Chest.Sprite = Pictures.Of(BoxRarity.Epic);
    }

    /// <summary>The menu puts it away too, when it goes to another place.</summary>
    protected override void OnDisable() => rewardProcedureRunning = false;

    IEnumerator<Wait?> ShowChest()
    {
        SetToState(RewardScreenStates.ShowChest);
        foreach (var time in Times(_drop))
        {
            Chest.Rect().AnchoredPosition = new Vector2(0, DropHeight * _drop.Evaluate(time));
            yield return null;
        }
        SoundController.Instance?.PlayThumpSound(1, 0.8f, 0);
        SetToState(RewardScreenStates.ChestIdle);
    }

    IEnumerator<Wait?> Open()
    {
        SetToState(RewardScreenStates.OpenChest);
        foreach (var time in Times(_tug))
        {
            Chest.Transform.LocalRotation = Rotations.Euler(0, 0, Swing * _tug.Evaluate(time));
            yield return null;
        }
        SoundController.Instance?.PlayRecieveRewardSound();
        NextReward();
        // With three items, the first is shown right after the tug, the others 1.8 and 3.6 seconds
        // later; then the loop ends and the last waits for a tap.
        while (_rewardNumber < _currentItems.Count)
        {
            yield return Wait.Seconds(SecondsForItem);
            NextReward();
        }
    }

    static IEnumerable<float> Times(AnimationCurve curve)
    {
        for (var time = 0f; time < curve.Keys[^1].Time; time += Time.Delta) yield return time;
        // Frames rarely hit the end exactly, so the last key is given out too; without it the
        // chest could stay slightly above the ground or tilted.
        yield return curve.Keys[^1].Time;
    }

    /// <summary>
    /// Null brings back the chest and empties both texts; chest and prize are never shown together.
    /// </summary>
    void ShowReward(SingleItemData? item)
    {
        Chest.SceneObject.SetActive(item is null);
        Reward.SceneObject.SetActive(item is not null);
        (ItemName.Value, ItemKind.Value) = item is null ? ("", "") : (item.ItemName, item.ItemRarity + " item");
        if (item is not null) Reward.Show(new RewardData { storeItemType = RewardData.Type.Character, id = item.ItemId, equipSlot = item.EquipmentSlot });
    }
}
