namespace Brackenride;

/// <summary>A checkpoint's post: its red light turns green once the bike has come by.</summary>
public sealed class CheckPoint : Component
{
    public SceneObject? GreenLight;
    public SceneObject? RedLight;

    public void SetCheckpointReached() => ShowLight(taken: true);

    protected override void OnStart() => ShowLight(taken: false);

    void ShowLight(bool taken)
    {
        GreenLight?.SetActive(taken);
        RedLight?.SetActive(!taken);
    }
}
