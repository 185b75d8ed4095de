namespace Brackenride;

/// <summary>One step of a reward ladder. It knows by its place, counted from 0, what the player has done about it.</summary>
public abstract class RewardStepData
{
    /// <summary>The first one stands for the step.</summary>
    public required RewardData[] Rewards { get; init; }

    public enum ElementStatus { Locked, Unclaimed, Claimed }

    public enum FrameStatus { Empty, Half, Filled }

    public abstract ElementStatus GetRewardStatus(int index);

    public abstract FrameStatus GetFrameStatus(int index);

    public abstract void OnRewardClaimed(int index);

    public abstract bool IsSelected(int index);

    public abstract bool EnableCheckpointMarker(int index);

    public abstract bool GetIsCheckpointActive(int index);

    public abstract bool UseCgForCheckpoint();

    /// <summary>The picture of a step whose first reward is a bike, money or a box.</summary>
    public Sprite? GetRewardSprite()
    {
        if (Rewards[0].storeItemType is RewardData.Type.Bike or RewardData.Type.Currency or RewardData.Type.Box) return Rewards[0].GetRewardIcon();
        Log.Error("Reward type not supported! " + Rewards[0].storeItemType);
        return null;
    }

    /// <summary>Shows the item that the step brings.</summary>
    public void SetRewardTexture(Image image)
    {
        if (Rewards[0].GetSingleItemData() is { } item) item.SetItemTextureToRawImage(image, ItemDataAllSO.UnknownItem);
        else Log.Error("Reward type not supported! " + Rewards[0].storeItemType);
    }
}
