namespace Brackenride;

/// <summary>Gives a spectator some of the things that he could carry or wear, others each time.</summary>
public sealed class CrowdCharacterAccessoriesHandler : Component
{
    public Accessory?[] Accessories = [];

    /// <param name="Odds01">How likely it is to be left at home.</param>
    public sealed record Accessory(SceneObject? Object, float Odds01);

    protected override void OnEnable()
    {
        for (var i = 0; i < Accessories.Length; i++)
        {
            if (Accessories[i] is { Object: { } thing } accessory) thing.SetActive(Helpers.RandomFloat01 > accessory.Odds01);
            else Log.Error($"Accessory {i} is null!!!!");
        }
    }
}
