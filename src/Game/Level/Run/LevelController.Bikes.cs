namespace Brackenride;

// Bikes come into the level here, and the player's makes itself known.
public sealed partial class LevelController
{
    /// <summary>A bike says, in its first frame, that it is the player's.</summary>
    public void SetPlayer(BikeController bike)
    {
        PlayerBike = bike;
        _onPlayerBikeSet.Raise();
    }
}
