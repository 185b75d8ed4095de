namespace Brackenride;

/// <summary>The pictures by which players know what they have won.</summary>
static class PrizePictures
{
    public static Sprite? Of(RewardData reward) => reward.storeItemType switch
    {
        RewardData.Type.Character => reward.GetSingleItemData()!.GetSavedTexture ?? ItemDataAllSO.UnknownItem,
        RewardData.Type.Box => BoxCeremonyManager.GetBoxSpritePerRarity(reward.boxRarity),
        _ => reward.GetRewardIcon(),
    };
}
