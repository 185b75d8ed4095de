namespace Brackenride;

/// <summary>A roof: no snow falls before the camera while the bike is below it.</summary>
public sealed class StopSnowEffectZone : Component
{
    protected override void OnTriggerEnter(Collider other) => Toggle(other, snows: false);

    protected override void OnTriggerExit(Collider other) => Toggle(other, snows: true);

    static void Toggle(Collider other, bool snows)
    {
        if (Helpers.IsBike(other)) CameraController.Instance?.ToggleSnowEffect(snows);
    }
}
