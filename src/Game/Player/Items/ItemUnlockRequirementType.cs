namespace Brackenride;

/// <summary>What a player must have done before an item can be had.</summary>
public enum ItemUnlockRequirementType { ExperienceLevel, HiddenCollectibles, LevelCompleted, TotalStars, NoRequirement }
