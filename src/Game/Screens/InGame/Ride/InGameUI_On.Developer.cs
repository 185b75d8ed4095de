namespace Brackenride;

// For those who make the game, and pictures of it.
public sealed partial class InGameUI_On
{
    internal ShowFPS fpsCounter = null!;

    public bool CHEAT_FPSCounterEnabled => fpsCounter.SceneObject.IsSwitchedOn;

    public void CHEAT_ToggleFpsCounter() => fpsCounter.SceneObject.SetActive(!CHEAT_FPSCounterEnabled);

    public void CHEAT_HideElements(bool isVisible)
    {
        foreach (var part in SceneObject.GetComponentsInChildren<CheatMenuHideThis>(includeInactive: true)) part.Hide(isVisible);
    }
}
