namespace Brackenride;

/// <summary>The moments at which a box that is being opened does more than move. Whatever moves it tells them.</summary>
public static class BoxCeremonyAnimations
{
    static BoxCeremonyManager? Ceremony => BoxCeremonyManager.Instance;

    public static void PlayBoxHitGroundSound() => Ceremony?.PlayHitGroundSound();

    /// <summary>It turns into what it is by now.</summary>
    public static void UpdateChestRarity() => Ceremony?.SetCurrentBoxRarity();

    public static void PlayUpgradeSound() => Ceremony?.PlayUpgradeSound(canPlayThump: true);

    /// <summary>The lid is up.</summary>
    public static void OpenChest() => Ceremony?.OnOpenBox();
}
