namespace Brackenride;

/// <summary>Stretches that are seen from elsewhere than usual: a wall or a landing should be in the picture in good time.</summary>
public static class Views
{
    const float Height = 60;

    /// <summary>The bike enters a zone before it has left the one before.</summary>
    const float Overlap = 1;

    /// <summary>Whoever comes back to a checkpoint where a view ends sees his bike as always, from its rear wheel on.</summary>
    const float RoomForReturn = 2.5f;

    /// <summary>From here on the ride is seen from farther away, until <see cref="CloseView"/>.</summary>
    /// <param name="lookDown">How far below the bike the camera looks. For flights that end far below.</param>
    /// <param name="farther">How much farther away than usual the camera is.</param>
    /// <param name="ahead">How much farther ahead it looks: 2 shows every hazard in time.</param>
    public static Course WideView(this Course course, float lookDown = 0, float farther = 5, float ahead = 2)
    {
        var view = course.Note<OpenView>();
        (view.From, view.Offset, view.Aim) = (course.Here, new Vector2(farther, 1), new Vector2(-lookDown, ahead));
        return course;
    }

    /// <param name="early">How far before this place the camera begins to come back, which takes it a second.</param>
    public static Course CloseView(this Course course, float early = 0)
    {
        var view = course.Note<OpenView>();
        var (from, to, offset, aim) = (view.From, course.Here - Vector3.UnitZ * early, view.Offset, view.Aim);
        var views = course.Note<List<FarView>>();
        // Where one view follows another, the camera needn't come back in between.
        var (enterTime, overlap) = views.LastOrDefault()?.To == from.Z ? (0f, Overlap) : (1f, 0f);
        views.Add(new FarView(from.Z, to.Z, offset.X, aim.X));
        foreach (var (middle, length) in course.Route.Cut(from.Z, to.Z))
        {
            var (seconds, size, isLast) = (enterTime, length + overlap, middle + length > to.Z);
            course.Put("Wide view", new Vector3(0, (from.Y + to.Y) / 2, middle), zone =>
            {
                Build(zone, size, offset, aim, seconds);
                if (isLast && !views.Exists(v => v.From == to.Z)) Shorten(zone.GetComponent<BoxCollider>()!);
            });
            // In a turn one zone hands over to the next, and the picture stays as it is.
            (enterTime, overlap) = (0, Overlap);
        }
        return course;
    }

    static void Build(SceneObject zone, float length, Vector2 offset, Vector2 aim, float enterTime)
    {
        zone.AddComponent<CameraOffsetZone>(z =>
        {
            (z.FollowOffsetX, z.FollowOffsetY, z.AimOffsetY, z.AimOffsetZ) = (offset.X, offset.Y, aim.X, aim.Y);
            (z.EnterTime, z.ExitTime, z.ShouldOverrideOffsetChangeSpeed) = (enterTime, 1, true);
            // Nothing else blends one far view into the next, and at full speed the camera would nod there.
            if (enterTime == 0) z.OverridedOffsetChangeSpeed = 4;
        });
        zone.AddTrigger(new Vector3(4, Height, length), 0);
    }

    static void Shorten(BoxCollider zone) =>
        (zone.Size, zone.Center) = (zone.Size - RoomForReturn * Vector3.UnitZ, zone.Center - RoomForReturn / 2 * Vector3.UnitZ);

    sealed class OpenView
    {
        public Vector3 From;

        /// <summary>Farther away and higher; how much lower and farther ahead the camera looks.</summary>
        public Vector2 Offset, Aim;
    }
}
