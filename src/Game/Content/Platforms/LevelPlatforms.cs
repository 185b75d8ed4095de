/*
 * Makes the start, goal and crowd stands of a level theme as templates, which build a stand only
 * when they are run. Create hands the measures to Both, whose lambdas carry them into Build. Build
 * sets up the stand's parts and, where there is a window, gives them meshes through Show and seats
 * the guests. Materials and meshes are fetched by name, so stands of the same measures ask for the
 * same ones.
 */
namespace Brackenride;

/// <summary>The stands for those who watch, in timber and in steel. Their guests come with them.</summary>
static class LevelPlatforms
{
    static readonly SharedAssets<string, Material> _materials = new();

    static Material Planks => _materials.Get("Planks", static () => new Material("Stand planks") { MainTexture = TrackTextures.Beams });

    static Material Plates => _materials.Get("Plates", static () => new Material("Stand plates") { MainTexture = TrackTextures.TreadPlate });

    static Material Paint => _materials.Get("Paint", static () => new Material("Stand paint"));

    /// <summary>
    /// Both puts timber at 0 and steel at 1, so the values of the enum must keep that order.
    /// </summary>
    public static LevelThemeSO.LevelPlatforms Create() => new()
    {
        LevelStartPlatformTypesSmall = Both("Start", length: 3.6f, rows: 1, guests: 3),
        LevelStartPlatformTypesMedium = Both("Start", length: 5, rows: 1, guests: 5),
        LevelGoalPlatformTypesSmall = Both("Goal", length: 5, rows: 2, guests: 8),
        LevelGoalPlatformTypesMedium = Both("Goal", length: 7.2f, rows: 2, guests: 13),
        LevelCrowdPlatformTypesSmall = Both("Crowd", length: 4, rows: 1, guests: 5),
        LevelCrowdPlatformTypesMedium = Both("Crowd", length: 6, rows: 2, guests: 10),
    };

    /// <summary>By <see cref="LevelThemeSO.LevelPlatformType"/>.</summary>
    static Template[] Both(string name, float length, int rows, int guests) =>
        [new($"{name} stand", stand => Build(stand, length, rows, guests, isMetal: false)),
            new($"{name} stand", stand => Build(stand, length, rows, guests, isMetal: true))];

    static void Build(SceneObject stand, float length, int rows, int guests, bool isMetal)
    {
        var support = new SceneObject("Support", stand.Transform);
        // Set before the way out below, so that a stand without a window still has its
        // SupportStructure, though one without a mesh.
        stand.AddComponent<LevelPlatformInstance>(p => p.SupportStructure = support);
        // Nobody touches a stand, so that it is there only where it can be seen.
        if (Host.Current is not { HasWindow: true }) return;

        Show(support, $"Stand support {length} {rows} {isMetal}", () => GrandstandModel.BuildSupport(length, rows, isMetal), Paint);
        // The name leaves out isMetal because BuildBoards does not take it: timber and steel ask
        // for one mesh and differ in material. An argument that shapes a mesh has to be in its
        // name.
        Show(new SceneObject("Boards", stand.Transform), $"Stand boards {length} {rows}",
            () => GrandstandModel.BuildBoards(length, rows), isMetal ? Plates : Planks);
        Show(new SceneObject("Frame", stand.Transform), $"Stand frame {length} {rows} {isMetal}",
            () => GrandstandModel.BuildFrame(length, rows, isMetal), Paint);
        AddGuests(stand, length, rows, guests);
    }

    /// <summary>In rows, none behind another.</summary>
    static void AddGuests(SceneObject stand, float length, int rows, int guests)
    {
        var dice = new Dice(guests);
        for (var i = 0; i < guests; i++)
        {
            var (row, seat) = (i % rows, i / rows);
            // The whole-number division rounds the seats of a row up. With 8 guests in 2 rows that
            // is 4, or 4.3 with the shift of the second row. Before the dice, the first guest gets
            // 0.5 / 4.3 - 0.5 = -0.38 and the last 3.8 / 4.3 - 0.5 = 0.38, so the crowd sits
            // centred.
            var along = (seat + 0.5f + 0.3f * (row % 2) + dice.Next(-0.15f, 0.15f)) / ((guests + rows - 1) / rows + 0.3f * (rows - 1)) - 0.5f;
            var place = new Vector3(-(row + 0.5f + dice.Next(-0.12f, 0.08f)) * GrandstandModel.RowDepth,
                row * GrandstandModel.RowRise, along * (length - 0.3f));
            SpectatorTemplates.Add(stand.Transform, place, facing: 90 + dice.Next(-15, 15));
        }
    }

    static void Show(SceneObject part, string name, Func<Mesh> build, Material material) =>
        part.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.IsStatic) = (KeptAssets.Get(name, build), material, true));
}
