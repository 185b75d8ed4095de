namespace Brackenride;

/// <summary>Shows the player what he got: money flies to his account, all else opens a window.</summary>
public sealed class RewardNotices : Component
{
    static RewardNotices? Instance { get => field.IfExists(); set; }

    /// <summary>Money is on its way to the player's account.</summary>
    public static bool AreShown => Instance is { Transform.ChildCount: > 0 };

    internal static void Build() => PageLayer.Rewards.NewCanvas("Rewards").SceneObject.AddComponent<RewardNotices>();

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
        RewardData.Shown += Show;
    }

    protected override void OnDestroy() => RewardData.Shown -= Show;

    void Show(RewardNotice notice)
    {
        var reward = notice.Reward;
        if (notice.IsReplacement) ShowMoney(notice.Currency, notice.Amount, "Item owned, replacement reward");
        else if (reward.storeItemType == RewardData.Type.Currency) ShowMoney(reward.currency, notice.Amount, "Reward Claimed");
        else if (reward.GetSingleItemData() is { } item) ShowItem(item);
        else Tell(reward.GetRewardName()).SetImage(reward.GetRewardIcon()).SetRightButton(null).SetMiddleButton(new("Ok")).BuildAndOpen();
    }

    void ShowMoney(Currency currency, int amount, string title) =>
        ObjectPool.Instance?.ShowCurrencyReward(Transform, currency, amount, title, defaultCointTarget: Account);

    /// <summary>Where the menu counts the player's money, if it does so now. All of it is coins.</summary>
    static Transform? Account => MainMenuUI.Instance?.GetTopBar is { SceneObject.IsActive: true } bar ? bar.GetCurrencyTarget(Currency.Coins) : null;

    static void ShowItem(SingleItemData item) => Tell(item.ItemName)
        .SetRawImage(item.GetSavedTexture?.Texture)
        .SetLeftButton(new("Ok", style: GenericButtonType.Default)).SetRightButton(new("Equip", style: GenericButtonType.Highlight))
        .SetRightCallback(() => ItemDataManager.Instance.Wear(item.ItemId, item.EquipmentSlot))
        .BuildAndOpen();

    static Confirmable.Builder Tell(string name) =>
        new Confirmable.Builder().SetTitleAndDescr("Reward Claimed", $"You got {name}!").SetStyle(GenericPopupUI.Style.Reward).SetLeftButton(null);
}
