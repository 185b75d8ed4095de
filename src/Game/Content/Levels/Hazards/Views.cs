namespace Brackenride;

/// <summary>Stretches that are seen from elsewhere than usual: a wall or a landing should be in the picture in good time.</summary>
public static class Views
{
    const float Height = 60;

    /// <summary>From here on the ride is seen from farther away, until <see cref="CloseView"/>.</summary>
    /// <param name="lookDown">How far below the bike the camera looks. For flights that end far below.</param>
    public static Course WideView(this Course course, float lookDown = 0)
    {
        var view = course.Note<OpenView>();
        (view.From, view.LookDown) = (course.Here, lookDown);
        return course;
    }

    /// <param name="early">How far before this place the camera begins to come back, which takes it a second.</param>
    public static Course CloseView(this Course course, float early = 0)
    {
        var (from, lookDown) = (course.Note<OpenView>().From, course.Note<OpenView>().LookDown);
        var to = course.Here - Vector3.UnitZ * early;
        return course.Put("Wide view", (from + to) / 2, zone => Build(zone, to.Z - from.Z, lookDown));
    }

    static void Build(SceneObject zone, float length, float lookDown)
    {
        zone.AddComponent<CameraOffsetZone>(z =>
        {
            (z.FollowOffsetX, z.FollowOffsetY, z.AimOffsetY, z.AimOffsetZ) = (5, 1, -lookDown, 2);
            (z.EnterTime, z.ExitTime, z.ShouldOverrideOffsetChangeSpeed) = (1, 1, true);
        });
        zone.AddTrigger(new Vector3(4, Height, length), 0);
    }

    sealed class OpenView
    {
        public Vector3 From;
        public float LookDown;
    }
}
