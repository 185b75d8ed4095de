namespace Brackenride;

/// <summary>Hangs over the bike wherever it goes, as a cloud that snows on it alone.</summary>
public sealed class SnowFxCtrl : Component
{
    protected override void OnLateUpdate()
    {
        if (LevelController.Instance.PlayerBike is { } bike) Transform.Position = bike.Position;
    }
}
