namespace Brackenride;

/// <summary>Places that do something to time or speed.</summary>
public static class Moments
{
    /// <summary>The next stretch is seen in slow motion: for the one flight that a level is remembered for.</summary>
    public static Course SlowMotion(this Course course, float length, float scale = 0.5f) => course.Put("Slow motion",
        course.Here + new Vector3(0, 0, length / 2), zone =>
    {
        zone.AddTrigger(new Vector3(8, 40, length), 10);
        zone.AddComponent<SlowTimeZone>(z => z.TimeScale = scale);
    });

    /// <summary>Here the rider shouts for joy: in the middle of the flight that a level is remembered for.</summary>
    public static Course Shout(this Course course, float ahead = 0) => course.Put("Shout", course.Here + new Vector3(0, 0, ahead), static place =>
    {
        place.AddGateTrigger();
        place.AddComponent<DriverSfxZone>();
    });

    /// <summary>Pushes the bike on, once until the next respawn.</summary>
    /// <param name="speed">km/h that it gains.</param>
    public static Course Boost(this Course course, float speed) => course.Put("Boost", course.Here, pad =>
    {
        pad.ShowPainted("Boost pad", BoostPadModel.Build);
        pad.AddTrigger(new Vector3(LooseParts.DeckWidth, 2, 1), 1);
        pad.AddComponent<AddForce>(f => (f.direction, f.force) = (pad.Transform, speed / 3.6f / Time.Step));
    });
}
