namespace Brackenride;

// For those who make the game: a week in a minute.
public sealed partial class EventScreenUI
{
    public GenericButton winButton = null!, loseButton = null!, resetButton = null!, hideRenderTextureButton = null!;

    internal SceneObject Developer = null!;

    bool _isPrizeHidden;

    public void DEBUG_Win() => Manager.OnEventRaceWon();

    public void DEBUG_Lose() => Manager.OnEventRaceLost();

    public void DEBUG_Reset() => Manager.ResetEvent();

    /// <summary>Until the page opens again.</summary>
    public void DEBUG_HideRender()
    {
        _isPrizeHidden = true;
        RenderTextureHandler.Instance?.DestroyCurrentRenderTexture();
    }

    void ShowDeveloper()
    {
        _isPrizeHidden = false;
        Developer.SetActive(CheatMenuUI.WasOpened);
    }
}
