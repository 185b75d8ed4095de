/*
 * Gives the race handlers small switches for the versus page, so that they decide what is visible
 * without touching its parts directly. What concerns the opponent is read from data, which may be
 * null while none is found; the methods then hide his parts or use a default. The page also keeps
 * a countdown: EnableAndResetAutoContinueTime starts it, OnUpdate runs it down and presses start
 * at the end, and DisableAutoContinueTime stops it.
 */
namespace Brackenride;

// What the handlers say about the parts of the page.
public sealed partial class PVPUI
{
    const int SmallUnit = 75;

    /// <summary>There only before the race, or only after it.</summary>
    public SceneObject GreetingParent = null!, EndResult = null!, VSHolder = null!;

    public SceneObject PlayerConfetti = null!, OpponentConfetti = null!;

    /// <summary>Stands where the opponent will be, until he is found.</summary>
    public SceneObject OpponentLoading = null!;

    public Text RoundNumber = null!, GameResultText = null!, AutoContinueText = null!, playButtonText = null!;
    public PvpNameHolder PlayerNameHolder = null!, OpponentNameHolder = null!;
    public TrophyCeremonyUI trophyCeremony = null!;

    /// <summary>What the race brings and costs.</summary>
    public Text StakeWon = null!, StakeLost = null!;
    public SceneObject Stake = null!;

    /// <summary>Seconds until the page goes on by itself.</summary>
    public float autoContinueTime = 15;

    /// <summary>-1 while nobody counts.</summary>
    float autoContinueTimeLeft = -1;

    /// <summary>
    /// The second last written to the text; -1 after a reset, so that the first one is written in
    /// any case.
    /// </summary>
    int _shownSeconds;

    public void SetTitle(string title) => RoundNumber.Value = title;

    public void ActivateEndResult(bool isActive) => EndResult.SetActive(isActive);

    public void ActivateBackButton(bool isActive) => backButton.SceneObject.SetActive(isActive);

    public void ActivatePlayerConfetti(bool isActive) => PlayerConfetti.SetActive(isActive);

    public void ActivateOpponentConfetti(bool isActive) => OpponentConfetti.SetActive(isActive);

    public void ActivateVSHolder(bool isActive) => VSHolder.SetActive(isActive);

    public void ActivateGreetingObject(bool isActive) => GreetingParent.SetActive(isActive);

    public void ShowOpponentLoading() => OpponentLoading.SetActive(true);

    public void HideOpponentLoading() => OpponentLoading.SetActive(false);

    public void ShowTrophyCeremony(int delta) => trophyCeremony.AnimateTrophyChange(delta);

    public void HideTrophyCeremony() => trophyCeremony.Hide();

    /// <summary>The player's own plate shows who he is now; without an opponent there is only that one.</summary>
    public void SetNamesAndFlags()
    {
        PlayerNameHolder.SetNameAndFlag(LocalProfileProvider.GetSimple());
        OpponentNameHolder.SceneObject.SetActive(data is not null);
        OpponentNameHolder.SetNameAndFlag(data?.Profile);
    }

    /// <summary>
    /// Both plates get -1 when trophies aren't to be shown. An opponent who isn't known yet counts
    /// as 0 while they are.
    /// </summary>
    public void SetTrophies(bool show)
    {
        PlayerNameHolder.SetTrophies(show ? LocalDataManager.Instance.Trophies : -1);
        OpponentNameHolder.SetTrophies(show ? data?.Trophies ?? 0 : -1);
    }

    /// <summary>What a race for trophies brings and costs.</summary>
    public void SetStake(bool show)
    {
        Stake.SetActive(show && data is not null);
        if (!show || data is null) return;
        // The loss has to come as a negative number or 0, as its sign is turned before the minus
        // is written: a win of 30 and a loss of -12 read +30 and -12.
        var (win, loss) = RankedManager.StakeAgainst(data.Trophies);
        (StakeWon.Value, StakeLost.Value) = ($"+{win}", $"-{-loss}");
    }

    public void SetPlayerTimes(string playerTime, string opponentTime, bool enable)
    {
        PlayerNameHolder.SetTime(playerTime, enable);
        OpponentNameHolder.SetTime(opponentTime, enable);
    }

    /// <summary>
    /// Reads CurrentState, so it has to be called after the state has changed. It also replaces the
    /// waiting text.
    /// </summary>
    public void SetPlayButtonText() => playButtonText.Value = CurrentState == PVPUIState.Greeting ? "Play" : "Continue";

    public void SetGameResultText(string text, Vector4 color, string highlight) => (GameResultText.Value, GameResultText.Color) = (text, color);

    /// <summary>The player is ready, his opponent isn't.</summary>
    public void SetWaitingForOtherPlayerAnim() => playButtonText.Value = "Waiting ...";

    public void EnableAndResetAutoContinueTime()
    {
        (autoContinueTimeLeft, _shownSeconds) = (autoContinueTime, -1);
        AutoContinueText.SceneObject.SetActive(true);
    }

    public void DisableAutoContinueTime()
    {
        autoContinueTimeLeft = -1;
        AutoContinueText.SceneObject.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (autoContinueTimeLeft <= 0) return;
        autoContinueTimeLeft -= Time.RealDelta;
        // Fractions are cut off, so a countdown from 15 shows 14 after the first frame. The last
        // step may fall below zero, which is shown as 0.
        var seconds = Math.Max(0, (int)autoContinueTimeLeft);
        if (seconds != _shownSeconds)
            AutoContinueText.Value = $"Auto Continue In: {_shownSeconds = seconds}{Helpers.GetStringInSmallerSizeByPercent(SmallUnit, "s")}";
        if (autoContinueTimeLeft > 0) return;
        // Cleared before the press, so that the page goes on only once and a countdown started by
        // that press isn't wiped out.
        autoContinueTimeLeft = -1;
        OnStartGamePressed();
    }
}
