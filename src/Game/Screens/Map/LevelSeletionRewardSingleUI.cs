namespace Brackenride;

/// <summary>A chest on the level map: what it holds, and whether the player has it already. <see cref="ChestMarker"/> lays it out.</summary>
public sealed class LevelSeletionRewardSingleUI : Component
{
    const float SecondsToUnlock = 1.1f, Swing = 9;

    /// <summary>Bright until it's claimed.</summary>
    public Image[] ColorImages = [];
    public SceneObject[] DisableObjectWhenClaimed = [], EnableObjectsWhenClaimed = [];

    /// <summary>Says what the player has to do for it.</summary>
    internal SceneObject Condition = null!;

    public LevelProgressUnlock ownData { get; internal set; } = null!;

    public void SetIsClaimed()
    {
        var isClaimed = LevelProgressUnlocksSO.IsRewardClaimed(ownData);
        foreach (var image in ColorImages) image.Color = isClaimed ? new Vector4(0.5f, 0.5f, 0.5f, 1) : Vector4.One;
        foreach (var part in DisableObjectWhenClaimed) part.SetActive(!isClaimed);
        foreach (var part in EnableObjectsWhenClaimed) part.SetActive(isClaimed);
        Condition.SetActive(ownData.UnlocksAfterLevel > LevelDataManager.Instance.GetHighestOpenLevelNumber());
    }

    /// <summary>It jumps about as if something wanted to get out.</summary>
    internal IEnumerator<Wait?> StartUnlockAnimation()
    {
        for (var time = 0f; time < 1; time += Time.RealDelta / SecondsToUnlock)
        {
            var force = MathF.Sin(time * MathF.PI);
            Transform.LocalRotation = Rotations.Euler(0, 0, Swing * force * MathF.Sin(time * MathF.PI * 9));
            Transform.LocalScale = new Vector3(1 + 0.25f * force);
            yield return null;
        }
        Rest();
    }

    protected override void OnDisable() => Rest();

    void Rest() => (Transform.LocalRotation, Transform.LocalScale) = (Quaternion.Identity, Vector3.One);
}
