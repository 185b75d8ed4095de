namespace Brackenride;

/// <summary>What is hidden in a level for those who take the second-best line. The catalogue says how many a level has.</summary>
public static class MoneyBoxes
{
    /// <summary>The model is made at twice its size.</summary>
    internal const float Size = 0.5f;

    /// <summary>Easy to hit for whoever comes by: the art is to come by.</summary>
    const float Reach = 0.75f;

    static readonly AnimationClip[] _moves =
    [
        new AnimationClip("Wait", loops: true)
            .Part("Pig").Turn((0, new(0, 35, 0)), (1.6f, new(0, 75, 0)), (3.2f, new(0, 35, 0)))
            .Move((0, default), (0.8f, new(0, 0.12f, 0)), (1.6f, default), (2.4f, new(0, 0.12f, 0)), (3.2f, default))
            .Part("Coin").Evenly().Turn((0, default), (1.6f, new(0, 360, 0)), (3.2f, new(0, 720, 0))),
        new AnimationClip("Collect")
            .Part("Coin").Move((0, default), (0.12f, new(0, 0.4f, 0)), (0.25f, new(0, -0.35f, 0))).Show((0, true), (0.25f, false))
            .Part("Pig").Scale((0, 1), (0.25f, 1), (0.33f, 1.35f), (0.6f, 0)).Move((0, default), (0.25f, default), (0.6f, new(0, 1.6f, 0)))
            .Evenly().Turn((0, new(0, 55, 0)), (0.6f, new(0, 775, 0)))
            .AtEnd<SecretCollectible>(static c => c.SceneObject.SetActive(false)),
    ];

    /// <param name="above">Metres over the track, to the box's foot.</param>
    /// <param name="ahead">Metres from here; less than 0 is behind.</param>
    public static Course MoneyBox(this Course course, float above, float ahead = 0)
    {
        var index = course.Note<Count>().Value++;
        return course.Put($"Money box {index + 1}", course.Here + new Vector3(0, above, ahead), box => Build(box, index));
    }

    static void Build(SceneObject box, int index)
    {
        box.Transform.LocalScale = new Vector3(Size);
        box.Layer = Layers.Collectibles;
        box.AddComponent<SphereCollider>(static c => (c.IsTrigger, c.Radius, c.Center) = (true, Reach / Size, new Vector3(0, 0.6f, 0)));
        AddPart(box, "Pig", default, MoneyBoxModel.BuildPig);
        AddPart(box, "Coin", new Vector3(0, 1.38f, -0.05f), MoneyBoxModel.BuildCoin);
        var animator = box.AddComponent<Animator>().AddClips(_moves);
        box.AddComponent<SecretCollectible>(c => (c.Index, c.CollectibleAnimator) = (index, animator));
    }

    static void AddPart(SceneObject box, string name, Vector3 place, Func<Mesh> build)
    {
        var part = new SceneObject(name, box.Transform);
        part.Transform.LocalPosition = place;
        part.AddComponent<MeshRenderer>(
            r => (r.Mesh, r.Material) = (KeptAssets.Get("Money box " + name, build), part.Own(new Material("money box") { TakesCover = false })));
    }

    sealed class Count
    {
        public int Value;
    }
}
