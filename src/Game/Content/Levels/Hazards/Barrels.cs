namespace Brackenride;

/// <summary>Powder kegs: whoever touches one is lost.</summary>
public static class Barrels
{
    /// <param name="ahead">Metres from here; less than 0 is behind.</param>
    /// <param name="above">Metres over the track.</param>
    public static Course Barrel(this Course course, float ahead, float above = 0) => course.Put("Barrel", course.Here + new Vector3(0, above, ahead), barrel =>
    {
        barrel.ShowBarrel();
        barrel.AddComponent<CapsuleCollider>(static c => (c.IsTrigger, c.Radius, c.Height, c.Center) = (true, BarrelModel.Radius, BarrelModel.Height, new Vector3(0, BarrelModel.Height / 2, 0)));
        barrel.AddComponent<ExplosiveBarrel>();
    });
}
