/*
 * Puts a bird together from BirdModel's meshes: a scaled root that carries the moves, with two
 * wings below it. Meshes are kept by the look's name and part, so birds of a kind share them
 * whatever their size.
 */
namespace Brackenride;

/// <summary>Builds birds that sit by the track, and others that circle above it.</summary>
static class BirdTemplates
{
    static readonly SharedAssets<string, Mesh> _meshes = new();
    static readonly SharedAssets<string, Material> _materials = new();

    /// <summary>
    /// One material does for all birds, since their colours are painted into the meshes.
    /// </summary>
    static Material Feathers => _materials.Get("Feathers", static () => new Material("Feathers") { TakesCover = false });

    /// <summary>Hangs a bird with its moves below an object; the first one plays.</summary>
    public static void Show(SceneObject holder, BirdLook look, params ReadOnlySpan<AnimationClip> moves)
    {
        var bird = new SceneObject(look.Name, holder.Transform);
        // Size is applied here and not in the mesh: the enlarged looks from BirdLook.InAirOf keep
        // their name, and so find the same mesh.
        bird.Transform.LocalScale = new Vector3(look.Size);
        AddPart(bird, $"{look.Name} body", () => BirdModel.BuildBody(look), castsShadow: true);
        foreach (var (name, side) in (ReadOnlySpan<(string, int)>)[("Right wing", 1), ("Left wing", -1)])
        {
            var wing = new SceneObject(name, bird.Transform);
            wing.Transform.LocalPosition = BirdModel.Shoulder with { X = side * BirdModel.Shoulder.X };
            // The wing is modelled reaching towards +x; a scale of -1 mirrors it for the left
            // side.
            wing.Transform.LocalScale = new Vector3(side, 1, 1);
            AddPart(wing, $"{look.Name} wing", () => BirdModel.BuildWing(look), castsShadow: false);
        }
        bird.AddComponent<Animator>(static a => a.RestsOutside = 2).AddClips(moves);
    }

    static void AddPart(SceneObject part, string name, Func<Mesh> build, bool castsShadow) =>
        part.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow) = (_meshes.Get(name, build), Feathers, castsShadow));
}
