namespace Brackenride;

/// <summary>Wheels that turn in the wind, far behind the track.</summary>
public static class WindWheels
{
    /// <param name="ahead">Metres from here.</param>
    /// <param name="aside">Metres behind the track.</param>
    /// <param name="height">Of the hub above the track.</param>
    public static Course WindWheel(this Course course, float ahead = 0, float aside = 45, float height = 16, float size = 1)
    {
        course.Note<List<OtherGround>>().Add(new OtherGround(course.Here.Z + ahead - 2, course.Here.Z + ahead + 2, aside - 2, aside + 2));
        return course.Put("Wind wheel", course.Here + new Vector3(-aside, height, ahead), mast =>
        {
            mast.ShowPainted($"Wind mast {height}", () => WindWheelModel.BuildMast(height));
            var wheel = new SceneObject("Wheel", mast.Transform);
            // It turns about its own forward axis, which looks at the track.
            wheel.Transform.SetLocalPose(new Vector3(1.1f, 0, 0), Rotations.Euler(0, 90, 0));
            wheel.Transform.LocalScale = new Vector3(size);
            wheel.ShowPainted("Wind wheel", WindWheelModel.BuildWheel);
            wheel.AddComponent<AutoRotate>(w => w.velocity = 60 / size);
        });
    }
}
