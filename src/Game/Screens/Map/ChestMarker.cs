/*
 * Builds the chest that stands on the map for a reward, and the button elsewhere that announces
 * one. Add stacks the pictures on one root and hands them, with the unlock, to a reward component
 * that shows whether it is claimed. AddTeaser only wires a button and its own text to a component.
 */
namespace Brackenride;

/// <summary>Lays out the chests of the level map.</summary>
static class ChestMarker
{
    const float Size = 104;

    public static LevelSeletionRewardSingleUI Add(RectTransform parent, LevelProgressUnlock unlock)
    {
        var root = parent.NewChild("Chest").Left(0, Size, Size);
        root.Pivot = new Vector2(0.5f);
        var rays = root.Icon("rays").Middle(220, 220);
        rays.Color = new Vector4(1, 0.84f, 0.5f, 0.5f);
        var chest = root.Photo(ChestOf(unlock.Reward), 0).Middle(Size + 4, Size + 4);
        // Holds the chest and, unless the reward is a box, the prize as well.
        var images = new List<Image> { chest };
        // A box is its own picture; all else looks out of its chest.
        if (unlock.Reward.storeItemType != RewardData.Type.Box)
        {
            var prize = root.Photo(PrizePictures.Of(unlock.Reward), 0).Middle(Size, 66, y: 66);
            prize.KeepsAspect = true;
            images.Add(prize);
        }
        var tick = root.Icon("tick").Middle(36, 36);
        tick.Color = Palette.Teal;
        // The stored level counts from zero: 4 reads "Beat level 5!".
        var caption = root.Say($"Beat level {unlock.UnlocksAfterLevel + 1}!", 15, FontWeight.Bold, 0.5f, Palette.Gold).OverScene().Bottom(-18, Size + 40, 20);
        return root.SceneObject.AddComponent<LevelSeletionRewardSingleUI>(m =>
        {
            (m.ownData, m.ColorImages) = (unlock, [.. images]);
            (m.DisableObjectWhenClaimed, m.EnableObjectsWhenClaimed) = ([rays.SceneObject], [tick.SceneObject]);
            m.Condition = caption.SceneObject;
            // Comes last, when the unlock and the objects to switch are in place.
            m.SetIsClaimed();
        });
    }

    /// <summary>Stands somewhere else and promises a chest.</summary>
    public static LevelSelectionUnlockTeaser AddTeaser(RectTransform parent)
    {
        var button = parent.Quiet("Chest");
        return button.SceneObject.AddComponent<LevelSelectionUnlockTeaser>(t => (t.Button, t.RequirementText) = (button, button.text!));
    }

    /// <summary>
    /// Only a box brings a rarity of its own; other rewards lie in a Rare chest.
    /// </summary>
    public static Sprite ChestOf(RewardData reward) => Pictures.Of(reward.storeItemType == RewardData.Type.Box ? reward.boxRarity : BoxRarity.Rare);
}
