namespace Brackenride;

/// <summary>The pictures by which players know what they have won.</summary>
static class PrizePictures
{
    public static Sprite? Of(RewardData reward) => reward.storeItemType switch
    {
        RewardData.Type.Character => reward.GetSingleItemData()!.GetSavedTexture ?? Icons.Get(RarityFrame.DrawingOf(reward.equipSlot)),
        RewardData.Type.Box => BoxCeremonyManager.GetBoxSpritePerRarity(reward.boxRarity),
        _ => reward.GetRewardIcon(),
    };
}
