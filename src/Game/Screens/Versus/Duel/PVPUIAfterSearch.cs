namespace Brackenride;

/// <summary>A race for which the player waits here until somebody is found. Whoever is found is ready.</summary>
public abstract class PVPUIAfterSearch(PVPUI pvpUI, TrackData? data, GameType mode) : PVPUIHandlerBase(pvpUI, data)
{
    public override void SetData(TrackData? drive)
    {
        base.SetData(drive);
        OnEnable();
    }

    public override void WaitForOtherPlayer() { }

    public override void OnOtherPlayerReady() { }

    public override void OnStartPressed()
    {
        if (!IsGreeting)
        {
            Leave();
            AdManager.Instance?.TryToShowInterstitial();
        }
        else if (data is not null) SceneController.Instance.Race(mode, data);
        else pvpUI.SetWaitingForOtherPlayerAnim();
    }

    public override void OnBackPressed()
    {
        if (data is null) Leave();
    }

    /// <summary>Back to where such races begin.</summary>
    protected abstract void Leave();

    /// <summary>Until there is an opponent, the player can only wait or turn back.</summary>
    protected void PresentSearch()
    {
        var isSearching = IsGreeting && data is null;
        pvpUI.continueButton.IsInteractable = !isSearching;
        pvpUI.ActivateBackButton(isSearching);
        if (isSearching) pvpUI.ShowOpponentLoading();
        else
        {
            pvpUI.HideOpponentLoading();
            pvpUI.continueButton.Select();
        }
    }
}
