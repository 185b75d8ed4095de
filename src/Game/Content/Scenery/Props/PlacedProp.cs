/*
 * Turns one entry of a recipe into scenery parts at its place beside the track. AddTo finds the
 * ground point and the heading once, and then the kind decides what is built. Built things go
 * through Add, which wraps a fresh MeshBuilder, while stones and trees are copies of a model that
 * Planted sets down. All take their chance from a seed made of Along, so a prop looks the same as
 * long as it isn't moved.
 */
namespace Brackenride;

/// <summary>A thing that a recipe wants beside the track: how far aside and along, and how large.</summary>
sealed record PlacedProp(PropKind Kind, float Aside, float Along, float Size)
{
    const float TreeHeight = 9;

    public void AddTo(SceneryParts parts, SceneryMaterials materials, Country country, Landscape land)
    {
        // The cast drops the fraction, so places less than a seventh of a metre apart can share a
        // seed: 10.0 and 10.1 both give 70.
        var (size, seed) = (Size, (int)(Along * 7));
        var dice = new Dice(seed);
        var (ground, turn) = (land.Beside(Aside, Along), land.Route.HeadingAt(Along));
        switch (Kind)
        {
            case PropKind.Bales:
                Add(materials.Straw, straw =>
                {
                    StrawBale.Add(straw, Poses.At(ground, new Vector3(0, turn + 90, 0)), dice);
                    StrawBale.Add(straw, Poses.At(ground + Vector3.UnitY * 0.46f, new Vector3(0, turn + 80, 0)), dice);
                });
                break;
            case PropKind.Tyres:
                // Size counts tyres here: 0.6 gives 2.4 and so 2. Halves go to the even number, so
                // 0.625 gives 2 as well.
                Add(materials.Plain, tyres => TyreStack.Add(tyres, ground, (int)MathF.Round(4 * size), dice));
                break;
            case PropKind.House:
                Add(materials.Plain, house => Village.AddHouse(house, Poses.At(ground - Vector3.UnitY * 0.5f, new Vector3(0, turn + dice.Next(-20, 20), 0)), new Vector3(5, 3.4f, 7) * size, dice));
                break;
            case PropKind.Boulder:
                parts.Add(materials.Stone, () => Planted(StoneModel.Build(seed), 2 * size, Vector3.One), castsShadow: true, isStatic: true);
                break;
            case PropKind.Fir:
                // The tree is built at once and not in a delegate, because crown and wood are
                // separate parts of the same model.
                AddTree(FirTree.Build(seed, density: 1), materials.Needles, country.Firs);
                break;
            case PropKind.Tree:
                AddTree(LeafyTree.Build(seed, density: 1, isSlender: false), materials.Leaves, country.Leaves);
                break;
        }

        void Add(Material material, Action<MeshBuilder> build) => parts.Add(material, () =>
        {
            var mesh = new MeshBuilder();
            build(mesh);
            return mesh.ToMesh("Prop");
        }, castsShadow: true, isStatic: true);

        void AddTree(TreeModel tree, Material crown, int[] tints)
        {
            // Size 1 means nine metres, which is a scale of 0.9 for the ten metre model.
            var scale = TreeHeight * size / TreeModel.Height;
            parts.Add(crown, () => Planted(tree.Leaves, scale, Colors.Rgb(tints[seed % tints.Length])), castsShadow: true, isStatic: true);
            parts.Add(materials.Wood, () => Planted(tree.Wood, scale, Vector3.One), castsShadow: true, isStatic: true);
        }

        Mesh Planted(Mesh model, float scale, Vector3 tint)
        {
            var bed = new Bed();
            bed.Plant(model, Bed.Pose(ground, turn, scale), tint);
            return bed.ToMesh("Prop");
        }
    }
}
