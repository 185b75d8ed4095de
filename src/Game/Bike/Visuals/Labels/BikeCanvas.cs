namespace Brackenride;

/// <summary>
/// Shows who rides a bike: a name and a flag that float above it, however it turns over. It hangs on the bike and leads a label on the screen.
/// </summary>
public sealed class BikeCanvas : Component
{
    /// <summary>The share of the screen's height below the clock and the way to the goal: from near by, the place above a helmet lies higher.</summary>
    const float Highest = 0.86f;

    public Text NameText = null!;
    public Image Flag = null!;

    /// <summary>What holds both.</summary>
    public RectTransform Label = null!;

    /// <summary>Metres above the bike.</summary>
    float _origYPos;
    bool _isSet;

    public void Set(string name, string? flag)
    {
        NameText.Value = ProfanityFilter.GetProfanityFilteredName(name.ShownName());
        Flag.Sprite = GameData.Instance.GetFlagSprite(flag);
        _isSet = true;
        SceneObject.SetActive(true);
    }

    protected override void OnStart()
    {
        _origYPos = Transform.LocalPosition.Y;
        if (!_isSet) SceneObject.SetActive(false);
    }

    protected override void OnDisable() => Label.IfExists()?.SceneObject.SetActive(false);

    protected override void OnDestroy() => Label.IfExists()?.SceneObject.Destroy();

    protected override void OnLateUpdate()
    {
        Transform.Position = Transform.Parent!.Position + Vector3.UnitY * _origYPos;
        if (Camera.Main is not { } camera) return;
        var seen = camera.WorldToScreen(Transform.Position);
        Label.SceneObject.SetActive(seen.Z > 0);
        Label.Position = new Vector3(seen.X, MathF.Min(seen.Y, Screen.Height * Highest), 0);
    }
}
