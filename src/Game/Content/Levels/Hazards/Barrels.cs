namespace Brackenride;

/// <summary>Powder kegs: whoever touches one is lost.</summary>
public static class Barrels
{
    /// <summary>Who rides passes below; who flies too far doesn't.</summary>
    const float RoomBelow = 2.7f;

    /// <summary>From the track's surface down to where the post stands.</summary>
    const float PostBelowTrack = 0.3f;

    /// <param name="ahead">Metres from here; less than 0 is behind.</param>
    public static Course Barrel(this Course course, float ahead) => course.Put("Barrel", course.Here + new Vector3(0, 0, ahead), AddBarrel);

    /// <summary>Hangs over the track.</summary>
    public static Course HangingBarrel(this Course course, float ahead, float above = RoomBelow) => course.Put("Hanging barrel",
        course.Here + new Vector3(0, above, ahead), barrel =>
    {
        AddBarrel(barrel);
        var gallows = new SceneObject("Gallows", barrel.Transform.Parent);
        gallows.Transform.SetPose(barrel.Transform.Position + Vector3.UnitY * BarrelModel.Height, barrel.Transform.Rotation);
        var foot = above + BarrelModel.Height + PostBelowTrack;
        gallows.ShowPainted($"Gallows {foot}", () => GallowsModel.Build(foot));
    });

    static void AddBarrel(SceneObject barrel)
    {
        barrel.ShowBarrel();
        barrel.AddComponent<CapsuleCollider>(static c => (c.IsTrigger, c.Radius, c.Height, c.Center) =
            (true, BarrelModel.Radius, BarrelModel.Height, new Vector3(0, BarrelModel.Height / 2, 0)));
        barrel.AddComponent<ExplosiveBarrel>();
    }
}
