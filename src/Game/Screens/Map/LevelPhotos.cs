namespace Brackenride;

/// <summary>The pictures that stand for levels: the level itself, as the player has ridden it.</summary>
static class LevelPhotos
{
    /// <summary>Null for a level that the player hasn't seen yet.</summary>
    public static Sprite? Of(int levelId) => null;
}
