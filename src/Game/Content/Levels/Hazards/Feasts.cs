/*
 * Builds a small platform behind the track with a flag pole, a flag and, in season, one more
 * model. Feast notes the ground first, then its builder adds the parts as children of one place.
 * Two components get an entry for each season: one changes the flag's material, the other switches
 * the seasonal model. Ground, pole and flag are separate meshes that fit together only through the
 * shared size constants.
 */
using Season = Brackenride.GlobalSettings.SeasonalEvent;

namespace Brackenride;

/// <summary>A place behind the track that people dress for the season: a flag always waves there, and in a feast's weeks there is more to see.</summary>
public static class Feasts
{
    /// <summary>From the track's middle, and from its surface down.</summary>
    const float Aside = 2.3f, BelowTrack = 0.35f;

    /// <summary>It stands in the ground, however deep that is.</summary>
    const float Depth = 12;

    const float Size = 1.5f, PoleHeight = 3.6f, FlagLength = 1.35f, FlagHeight = 0.9f;

    /// <summary>
    /// Season.None is among them, so the flag has an entry for the weeks without a feast too.
    /// </summary>
    static readonly Season[] _seasons = Enum.GetValues<Season>();

    /// <summary>In the wind.</summary>
    static readonly AnimationClip _wave = new AnimationClip("Wave", 2.3f, loops: true)
        .Turn((0, new(0, -9, 0)), (0.7f, new(3, 14, 0)), (1.3f, new(-2, -4, 0)), (1.8f, new(2, 10, 0)), (2.3f, new(0, -9, 0)));

    /// <param name="ahead">Metres from here; less than 0 is behind.</param>
    public static Course Feast(this Course course, float ahead = 0) => course.Feast(course.Here + new Vector3(0, 0, ahead));

    internal static Course Feast(this Course course, Vector3 beside)
    {
        // Reaches 1.5 metres both ways along the track and 2.3 + 1.5 = 3.8 metres aside. It is
        // noted even where the builder below shows nothing.
        course.Note<List<OtherGround>>().Add(new OtherGround(beside.Z - Size, beside.Z + Size, Nearest: 0, Farthest: Aside + Size));
        return course.Put("Feast", beside - new Vector3(Aside, BelowTrack, 0), static place =>
        {
            // Without a window nobody sees the place, so no part of it is built.
            if (Host.Current is not { HasWindow: true }) return;

            Show(place, "Feast ground", BuildGround, new Material("Feast ground") { MainTexture = TrackTextures.Beams });
            Show(place, "Flag pole", BuildPole, new Material("Flag pole"));
            var flag = AddFlag(place);
            place.AddComponent<SetMaterialDuringEvent>(s => s.SeasonalEvents = Array.ConvertAll(_seasons,
                season => new SetMaterialDuringEvent.SeasonalEvent { Renderers = [flag], Materials = [SeasonalFlags.Of(season)] }));
            // AddThing runs here for each season, but gives an object for the current one at most;
            // the other entries hold null. The choice is made once, when the place is built.
            place.AddComponent<ActivateDuringEvent>(s => s.SeasonalEvents = Array.ConvertAll(_seasons,
                season => new ActivateDuringEvent.SeasonalEvent { ActiveThese = [AddThing(place, season)] }));
        });
    }

    /// <summary>Only the one of this season is modelled; the others are too rare to wait for.</summary>
    static SceneObject? AddThing(SceneObject place, Season season) => season == GlobalSettings.CurrentSeasonalEvent() && SeasonalModels.Of(season) is { } build
        ? Show(place, $"Feast {season}", build, new Material("Feast") { TakesCover = false })
        : null;

    static MeshRenderer AddFlag(SceneObject place)
    {
        var holder = new SceneObject("Flag", place.Transform);
        // The same corner as the pole's foot in BuildPole, 0.1 metres in from both edges. The
        // holder lies on the pole's axis, so the wave turns the flag about the pole.
        holder.Transform.LocalPosition = new Vector3(-Size / 2 + 0.1f, PoleHeight, -Size / 2 + 0.1f);
        holder.AddComponent<Animator>().AddClips(_wave);
        return holder.AddComponent<MeshRenderer>(static r => (r.Mesh, r.Material) = (KeptAssets.Get("Flag", BuildFlag), SeasonalFlags.Of(Season.None)));
    }

    static Mesh BuildGround()
    {
        var mesh = new MeshBuilder { Paint = new Paint(new Vector3(0.92f), 0.85f) };
        mesh.Box(new Vector3(Size, 0.08f, Size), 0.01f, Poses.At(new Vector3(0, -0.04f, 0)), uvScale: 0.5f);
        const int planks = 6;
        // Six planks of 1.5 / 6 = 0.25 metres, less a gap of 0.02, clad each of two adjoining
        // sides. They begin 0.08 metres down, right under the floor.
        for (var i = 0; i < planks; i++)
            foreach (var turn in (ReadOnlySpan<float>)[0, 90])
            {
                // Remembers where this plank begins, so that the turn below moves it alone and not
                // what was built before.
                var mark = mesh.Count;
                mesh.Paint = new Paint(new Vector3(i % 2 == 0 ? 0.78f : 0.9f), 0.85f);
                mesh.Box(new Vector3(0.04f, Depth, Size / planks - 0.02f), 0.006f,
                    Poses.At(new Vector3(Size / 2 - 0.04f, -Depth / 2 - 0.08f, ((i + 0.5f) / planks - 0.5f) * Size)),
                    uvOffset: new Vector2(i * 0.37f, turn), uvScale: 0.5f);
                mesh.Move(mark, Poses.At(default, new Vector3(0, turn, 0)));
            }
        return mesh.ToMesh("Feast ground");
    }

    static Mesh BuildPole()
    {
        var mesh = new MeshBuilder { Paint = new Paint(0xF6F1E6, 0.4f) };
        var foot = new Vector3(-Size / 2 + 0.1f, 0, -Size / 2 + 0.1f);
        // Ends at 3.6 + 0.9 = 4.5 metres, level with the flag's upper edge.
        mesh.Rod(foot, foot + Vector3.UnitY * (PoleHeight + FlagHeight), 0.03f, 8, 0.022f);
        mesh.Paint = new Paint(0xF2B632, 0.3f, 0.5f);
        mesh.Sphere(foot + Vector3.UnitY * (PoleHeight + FlagHeight + 0.03f), new Vector3(0.055f), 10, 7);
        return mesh.ToMesh("Flag pole");
    }

    /// <summary>Hangs from the pole along the track, seen from both sides.</summary>
    static Mesh BuildFlag()
    {
        var mesh = new MeshBuilder { Paint = new Paint(0xFFFFFF, 0.8f) };
        var mark = mesh.Count;
        // Ripple and droop both grow with u, so the edge at the pole stays straight while the free
        // end hangs 0.12 metres lower.
        mesh.Sheet(static (u, v) => new Vector3(0.1f * u * MathF.Sin(u * 7), FlagHeight * (1 - v) - 0.12f * u * u, 0.03f + FlagLength * u), 14, 3, 0.008f);
        mesh.FaceOutwards(mark);
        return mesh.ToMesh("Flag");
    }

    static SceneObject Show(SceneObject place, string name, Func<Mesh> build, Material material)
    {
        var part = new SceneObject(name, place.Transform);
        // The mesh is looked up by name, so a name must stand for one shape; the material belongs
        // to this part.
        part.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (KeptAssets.Get(name, build), part.Own(material)));
        return part;
    }
}
