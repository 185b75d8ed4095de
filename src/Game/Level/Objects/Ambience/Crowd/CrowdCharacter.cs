namespace Brackenride;

/// <summary>One of the spectators. Each level has others: men and women of several sizes, in clothes of their own, who cheer as they like.</summary>
public sealed class CrowdCharacter : Component
{
    /// <summary>The body's picture holds so many sets of clothes side by side.</summary>
    const int Variants = 4;

    /// <summary>Seconds.</summary>
    const float LatestStart = 5;

    /// <summary>Takes the place of the man who is there from the start.</summary>
    public Template? FemaleTemplate;

    /// <summary>One of them is played for ever.</summary>
    public AnimationClip[] Clips = [];

    public bool UseRandomGender = true, IsMale = true;

    /// <summary>sRGB; one of the list where that is wished.</summary>
    public bool UseRandomSkinColor = true, UseRandomShirtColor = true, UseRandomPantsColor = true, UseRandomShoeColor = true;
    public Vector4 SkinColor, ShirtColor, PantsColor, ShoeColor;
    public Vector4[] SkinColors = [], ShirtColors = [], PantsColors = [], ShoeColors = [];

    public bool UseRandomSize = true;
    public Vector2 RandomSizeLimits = new(0.9f, 1.1f);
    public bool RandomizeAnimationTime = true;

    protected override void OnCreate() => StartRoutine(Dress());

    IEnumerator<Wait?> Dress()
    {
        if (!(UseRandomGender ? Helpers.RandomBool : IsMale) && FemaleTemplate is { } female)
        {
            Transform.GetChild(0).SceneObject.DestroyNow();
            yield return null;
            var body = female.Instantiate(Transform).Transform;
            body.SetLocalPose(Vector3.Zero, Quaternion.Identity);
            // What he or she carries comes after the body.
            body.SiblingIndex = 0;
        }
        yield return null;
        if (UseRandomSize) Transform.LocalScale *= RandomSizeLimits.GetNextRandom();
        ChooseClothes();
        if (Clips.GetRandomElement() is not { } clip) yield break;
        Transform.GetChild(0).SceneObject.AddComponent<Animator>(a => a.AddClips(clip).RestsOutside = 3)
            .Play(clip.Name, startAt: RandomizeAnimationTime ? Chance.Range(0, LatestStart) % clip.Length : 0);
    }

    void ChooseClothes()
    {
        var variant = Chance.Range(0, Variants);
        var skin = UseRandomSkinColor ? SkinColors.GetRandomElement() : SkinColor;
        var shirt = UseRandomShirtColor ? ShirtColors.GetRandomElement() : ShirtColor;
        var pants = UseRandomPantsColor ? PantsColors.GetRandomElement() : PantsColor;
        var shoes = UseRandomShoeColor ? ShoeColors.GetRandomElement() : ShoeColor;
        foreach (var part in SceneObject.GetComponentsInChildren<MeshRenderer>(includeInactive: true))
        {
            var material = part.OwnMaterial;
            material.Offset = new Vector2((float)variant / Variants, 0);
            material.SetColor("_PartsColorR", skin);
            material.SetColor("_PartsColorG", shirt);
            material.SetColor("_PartsColorB", pants);
            material.SetColor("_PartsColorA", shoes);
        }
    }
}
