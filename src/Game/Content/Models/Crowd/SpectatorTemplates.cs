/*
 * Puts spectators together from SpectatorModel's meshes, all in one dyed material. Add sets up a
 * man with accessories and hands CrowdCharacter what it can choose from: a woman's template, the
 * clips and a palette for each share in SpectatorCloth's picture. Show builds either body with its
 * arms, whose names SpectatorMoves uses to find them. Meshes and material are shared by name
 * throughout the crowd.
 */
namespace Brackenride;

/// <summary>Builds spectators: who they are and what they wear turns out when the level starts.</summary>
static class SpectatorTemplates
{
    static readonly SharedAssets<string, Mesh> _meshes = new();
    static readonly SharedAssets<string, Material> _materials = new();

    static readonly Vector4[] _skin = Shades(0xF3C9A5, 0xE8B48C, 0xC98B5E, 0x8D5A3A, 0x5E3B27, 0xF6D6BA);
    static readonly Vector4[] _shirts = Shades(0xD8432F, 0xF6F1E6, 0x2E8C9A, 0xF2B632, 0x3E6FC0, 0x6FA54A, 0xE87A9A, 0x7A5CB0, 0xF08A3C, 0x2B3550);
    static readonly Vector4[] _trousers = Shades(0x34496E, 0x51627E, 0x7C6A50, 0x3B3B42, 0x8A8F98, 0x6A4A38);

    /// <summary>Also their hair.</summary>
    static readonly Vector4[] _shoes = Shades(0x2A1E18, 0x4E3220, 0x7A4E2A, 0xB98A4A, 0x1C1C22, 0x9A3E22);

    /// <summary>
    /// Show reads the two stores above. Static fields are filled in the order of the text, so this
    /// one should stay below them.
    /// </summary>
    static readonly Template _woman = new("Woman", static woman => Show(woman, "Woman", SpectatorModel.BuildWoman));

    static Material Cloth =>
        _materials.Get("Cloth", static () => new Material("Spectators") { Kind = SurfaceKind.Dyed, MainTexture = SpectatorCloth.Picture, TakesCover = false });

    /// <param name="facing">Degrees about the upright axis.</param>
    public static void Add(Transform holder, Vector3 place, float facing)
    {
        var spectator = new SceneObject("Spectator", holder);
        spectator.Transform.SetLocalPose(place, Rotations.Euler(0, facing, 0));
        // The man is a child of the spectator and not the spectator itself, so place, facing and
        // accessories do not depend on which body is shown.
        Show(new SceneObject("Man", spectator.Transform), "Man", SpectatorModel.BuildMan);
        AddAccessories(spectator);
        spectator.AddComponent<CrowdCharacter>(c =>
        {
            (c.FemaleTemplate, c.Clips) = (_woman, SpectatorMoves.All);
            (c.SkinColors, c.ShirtColors, c.PantsColors, c.ShoeColors) = (_skin, _shirts, _trousers, _shoes);
        });
    }

    /// <summary>Most come as they are; some have a cap, some a pennant on a stick.</summary>
    static void AddAccessories(SceneObject spectator)
    {
        // Both hang from the spectator with no offset, as their meshes are already modelled at
        // head and shoulder height above the feet.
        var (cap, pennant) = (new SceneObject("Cap", spectator.Transform), new SceneObject("Pennant", spectator.Transform));
        AddPart(cap, _meshes.Get("Cap", SpectatorModel.BuildCap), castsShadow: false);
        AddPart(pennant, _meshes.Get("Pennant", SpectatorModel.BuildPennant), castsShadow: false);
        // The pennant's origin lies on the ground between the feet, so Swing's 16 degrees carry
        // the top of the stick, 2.25 up, about 0.6 to either side.
        pennant.AddComponent<Animator>(static a => a.RestsOutside = 3).AddClips(SpectatorMoves.Swing);
        spectator.AddComponent<CrowdCharacterAccessoriesHandler>(h => h.Accessories = [new(cap, 0.65f), new(pennant, 0.8f)]);
    }

    static void Show(SceneObject body, string name, Func<Mesh> build)
    {
        AddPart(body, _meshes.Get(name, build), castsShadow: true);
        var arm = _meshes.Get("Arm", SpectatorModel.BuildArm);
        // The arm is modelled for the left, which is -x here. It therefore keeps a scale of 1 on
        // that side and is mirrored on the right, the other way round than a bird's wing.
        foreach (var (part, side) in (ReadOnlySpan<(string, int)>)[("Left arm", -1), ("Right arm", 1)])
        {
            var shoulder = new SceneObject(part, body.Transform);
            shoulder.Transform.LocalPosition = SpectatorModel.Shoulder with { X = side * SpectatorModel.Shoulder.X };
            shoulder.Transform.LocalScale = new Vector3(-side, 1, 1);
            // So thin a shadow is not worth drawing an arm once more.
            AddPart(shoulder, arm, castsShadow: false);
        }
    }

    static void AddPart(SceneObject part, Mesh mesh, bool castsShadow) =>
        part.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.CastsShadow) = (mesh, Cloth, castsShadow));

    /// <summary>
    /// Turns sRGB numbers into the vectors a palette is made of, keeping their order.
    /// </summary>
    static Vector4[] Shades(params ReadOnlySpan<int> colors)
    {
        var shades = new Vector4[colors.Length];
        for (var i = 0; i < shades.Length; i++) shades[i] = Colors.Rgba(colors[i]);
        return shades;
    }
}
