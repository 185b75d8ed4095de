namespace Brackenride;

/// <summary>Charges that go off behind the track as the rider comes by. They hurt nobody.</summary>
public static class Blasts
{
    /// <param name="ahead">Metres from here to the charge, which goes off when the rider is level with it.</param>
    /// <param name="aside">Metres behind the track.</param>
    public static Course Blast(this Course course, float ahead = 0, float aside = 6, float size = 2.4f) =>
        course.Put("Blast", course.Here + new Vector3(0, 0, ahead), blast =>
        {
            var charge = new SceneObject("Charge", blast.Transform);
            charge.Transform.LocalPosition = new Vector3(-aside, 0.6f, 3);
            blast.AddTrigger(new Vector3(6, 20, 0.5f), 8);
            blast.AddComponent<Explosion>(e => (e.explosionPosition, e.scaleOfExplosion) = (charge.Transform, size));
        });
}
