namespace Brackenride;

/// <summary>Stretches that are seen from elsewhere than usual: a wall or a landing should be in the picture in good time.</summary>
public static class Views
{
    const float Height = 60;

    /// <summary>The bike enters a zone before it has left the one before.</summary>
    const float Overlap = 1;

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
        var view = course.Note<OpenView>();
        var (from, to, lookDown) = (view.From, course.Here - Vector3.UnitZ * early, view.LookDown);
        var (enterTime, overlap) = (1f, 0f);
        foreach (var (middle, length) in course.Route.Cut(from.Z, to.Z))
        {
            var (seconds, size) = (enterTime, length + overlap);
            course.Put("Wide view", new Vector3(0, (from.Y + to.Y) / 2, middle), zone => Build(zone, size, lookDown, seconds));
            // In a turn one zone hands over to the next, and the picture stays as it is.
            (enterTime, overlap) = (0, Overlap);
        }
        return course;
    }

    static void Build(SceneObject zone, float length, float lookDown, float enterTime)
    {
        zone.AddComponent<CameraOffsetZone>(z =>
        {
            (z.FollowOffsetX, z.FollowOffsetY, z.AimOffsetY, z.AimOffsetZ) = (5, 1, -lookDown, 2);
            (z.EnterTime, z.ExitTime, z.ShouldOverrideOffsetChangeSpeed) = (enterTime, 1, true);
        });
        zone.AddTrigger(new Vector3(4, Height, length), 0);
    }

    sealed class OpenView
    {
        public Vector3 From;
        public float LookDown;
    }
}
