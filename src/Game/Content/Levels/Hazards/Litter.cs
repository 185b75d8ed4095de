/*
 * Strews drums or cones over a strip three metres wide beside the track. Two shared templates hold
 * the look and collision of a single prop; the public course methods pass one to Strew, which
 * gives a trigger box and the template to a PropScatter.
 */
namespace Brackenride;

/// <summary>Things that lie about on the ground beside the track, each time in other places.</summary>
public static class Litter
{
    static readonly Template _drum = Prop("Drum", new Vector3(2 * BarrelModel.Radius, BarrelModel.Height, 2 * BarrelModel.Radius),
        static drum => drum.ShowBarrel());
    static readonly Template _cone = Prop("Cone", new Vector3(ConeModel.Width, ConeModel.Height, ConeModel.Width),
        static cone => cone.ShowPainted("Cone", ConeModel.Build));

    public static Course Drums(this Course course, float length = 10, float spacing = 1.3f, float aside = -5) => course.Strew(_drum, length, spacing, aside);

    public static Course Cones(this Course course, float length = 12, float spacing = 1.8f, float aside = -4) => course.Strew(_cone, length, spacing, aside);

    /// <param name="aside">Metres to the right of the track; less than 0 is behind it.</param>
    static Course Strew(this Course course, Template prop, float length, float spacing, float aside) => course.Put($"Litter {prop.Name}",
        course.Here + new Vector3(aside, 1, length / 2), litter =>
    {
        // The holder stands half the length ahead and the box is centred on it, so 12 m of cones
        // reach from here to 12 m on.
        litter.AddTrigger(new Vector3(3, 1, length), 0);
        litter.AddComponent<PropScatter>(s => (s.ScatterThese, s.minimumDistance) = (prop, spacing));
    });

    static Template Prop(string name, Vector3 size, Action<SceneObject> show) => new(name, prop =>
    {
        show(prop);
        prop.Layer = Layers.HarmlessScenery;
        // Raised by half its height, so that the prop's origin is at its foot.
        prop.AddComponent<BoxCollider>(c => (c.Size, c.Center) = (size, new Vector3(0, size.Y / 2, 0)));
        prop.AddComponent<LevelItem>();
    });
}
