namespace Brackenride;

/// <summary>People in the air, far behind the track: balloons over the fields, wings in the mountains, an airship over the town.</summary>
public static class Flyers
{
    const int Places = 10;

    /// <summary>Metres a second: they are in no hurry.</summary>
    const float Speed = 3.2f;

    static readonly SharedAssets<string, Mesh> _meshes = new();

    /// <param name="along">Metres from the beginning of the level to the middle of its way.</param>
    /// <param name="aside">Metres behind the track. Where that turns, another part of it may be there, and they fly higher.</param>
    internal static Course Flyer(this Course course, Theme theme, int number, float along, float aside = 80)
    {
        if (ModelOf(theme) is not var (name, build, size, height)) return course;
        return course.Put("Flyer", new Vector3(-aside, course.HeightAt(along) + (course.Route.IsCurved ? 2 * height : height), along), sky =>
        {
            if (Host.Current is not { HasWindow: true }) return;

            var path = new SceneObject("Path", sky.Transform);
            for (var place = 0; place < Places; place++)
            {
                // Each begins elsewhere on its round.
                var (sin, cos) = MathF.SinCos((place + number * 3.7f) * MathF.Tau / Places);
                new SceneObject("Place", path.Transform).Transform.LocalPosition = new Vector3(cos * 16, 0, sin * 55);
            }
            var flyer = new SceneObject(name, sky.Transform);
            flyer.Transform.LocalScale = new Vector3(size);
            flyer.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow) =
                (MeshOf(name, build, number), flyer.Own(new Material(name) { TakesCover = false }), false));
            flyer.AddComponent<FlyingGull>(g => (g.PathParent, g.Speed) = (path.Transform, Speed));
        });
    }

    static (string Name, Action<MeshBuilder, int> Build, float Size, float Height)? ModelOf(Theme theme) => theme switch
    {
        Theme.Forest or Theme.Country or Theme.OldTown or Theme.Mediterranean => ("Balloon", HotAirBalloon.Build, 0.85f, 7),
        Theme.Mountain or Theme.Winter or Theme.Island or Theme.CityBeach => ("Paraglider", Paraglider.Build, 1.5f, 12),
        Theme.City => ("Airship", Airship.Build, 1.1f, 16),
        _ => null,
    };

    static Mesh MeshOf(string name, Action<MeshBuilder, int> build, int variant) => _meshes.Get($"{name} {variant % 3}", () =>
    {
        var mesh = new MeshBuilder();
        build(mesh, variant % 3);
        return mesh.ToMesh(name);
    });
}
