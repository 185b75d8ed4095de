/*
 * Turns one entry of a recipe into meshes beside the track. AddTo finds ground and heading, then
 * picks by kind: things built on workbenches go through Add, trees through AddTree, and a boulder
 * straight to Planted. The meshes are made in functions handed to the scenery's parts, which use
 * the values worked out here beforehand.
 */
namespace Brackenride;

/// <summary>A thing that a recipe wants beside the track: how far aside and along, and how large.</summary>
sealed record PlacedProp(PropKind Kind, float Aside, float Along, float Size)
{
    /// <summary>
    /// A tree of size 1 stands this high, and one of size 1.5 stands 13.5.
    /// </summary>
    const float TreeHeight = 9;

    public void AddTo(SceneryParts parts, SceneryMaterials materials, Country country, Landscape land)
    {
        // The seed comes from the place along the track, so the same prop looks the same each
        // time: 12.3 gives 86.
        var (size, seed) = (Size, (int)(Along * 7));
        var (ground, turn) = (land.Beside(Aside, Along), land.Route.HeadingAt(Along));
        // A kind without a case adds nothing.
        switch (Kind)
        {
            case PropKind.Bales:
                Add(StrawBale.Pile);
                break;
            case PropKind.Tyres:
                Add(TyreStack.Pile);
                break;
            case PropKind.House:
                Add(country.House);
                break;
            case PropKind.Lighthouse:
                Add(Lighthouse.Build);
                break;
            case PropKind.Boulder:
                parts.Add(materials.Stone, () => Planted(StoneModel.Build(seed), 2 * size, Vector3.One), castsShadow: true, isStatic: true);
                break;
            case PropKind.Fir:
                AddTree(country.OtherTrees, country.Firs);
                break;
            case PropKind.Tree:
                AddTree(country.LeafyTrees, country.Leaves);
                break;
        }

        // Built at full detail for this place alone. The thing must be complete before Finish,
        // which turns the benches into meshes; ThingBeds then poses them and pairs each stuff with
        // its material.
        void Add(Thing thing) => parts.Add(() =>
        {
            var work = new Workbenches(1);
            thing(work, new Dice(seed));
            var beds = new ThingBeds();
            beds.Plant(work.Finish(), Bed.Pose(ground, turn / Vectors.DegreesPerRadian, size));
            return beds.Finish(materials);
        }, castsShadow: true, isStatic: true);

        void AddTree(TreeKind kind, int[] tints)
        {
            // Built once, outside the functions below, so that leaves and wood come from the same
            // tree and share one scale.
            var tree = kind.Build(seed, 1);
            var scale = TreeHeight * size / TreeModel.Height;
            parts.Add(materials[kind.Leaves], () => Planted(tree.Leaves, scale, Colors.Rgb(tints[seed % tints.Length])), castsShadow: true, isStatic: true);
            parts.Add(materials.Wood, () => Planted(tree.Wood, scale, Vector3.One), castsShadow: true, isStatic: true);
        }

        // A bed with a single plant in it, which bakes place, scale and tint into a new mesh.
        Mesh Planted(Mesh model, float scale, Vector3 tint)
        {
            var bed = new Bed();
            bed.Plant(model, Bed.Pose(ground, turn, scale), tint);
            return bed.ToMesh("Prop");
        }
    }
}
