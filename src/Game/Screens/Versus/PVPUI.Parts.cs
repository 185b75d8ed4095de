/*
 * Carries out what a handler decides, by switching parts of the page on or off and filling in its
 * text. Present calls many of these at each setup. Opponent details come from data and the button
 * text from CurrentState, so both must be set before.
 */
namespace Brackenride;

// What the handlers say about the parts of the page.
public sealed partial class PVPUI
{
    public void SetTitle(string title) => RoundNumber.Value = title;

    public void ActivateEndResult(bool isActive) => EndResult.SetActive(isActive);

    /// <summary>
    /// While greeting, OnCancel clicks this button only if it is active, so hiding it also disables
    /// cancelling.
    /// </summary>
    public void ActivateBackButton(bool isActive) => backButton.SceneObject.SetActive(isActive);

    public void ActivatePlayerConfetti(bool isActive) => PlayerConfetti.SetActive(isActive);

    public void ActivateOpponentConfetti(bool isActive) => OpponentConfetti.SetActive(isActive);

    public void ActivateVSHolder(bool isActive) => VSHolder.SetActive(isActive);

    public void ActivateGreetingObject(bool isActive) => GreetingParent.SetActive(isActive);

    /// <summary>Bike and level: after the race there is nothing to choose any more.</summary>
    public void SetBikeSelection(bool isActive) => BikeSelectionBox.SetActive(isActive);

    public void ShowOpponentLoading() => OpponentLoading.SetActive(true);

    public void HideOpponentLoading() => OpponentLoading.SetActive(false);

    /// <summary>
    /// Has to come after Present, which hides the ceremony again.
    /// </summary>
    public void ShowTrophyCeremony(int delta) => trophyCeremony.AnimateTrophyChange(delta);

    public void HideTrophyCeremony() => trophyCeremony.Hide();

    /// <summary>
    /// While the opponent is looked for, data is null and so is the profile passed on.
    /// </summary>
    public void SetNamesAndFlags() => OpponentNameHolder.SetNameAndFlag(data?.Profile);

    public void SetTrophies(bool show)
    {
        // Without trophies to show, both get -1; otherwise an opponent who isn't there yet gets 0.
        PlayerNameHolder.SetTrophies(show ? LocalDataManager.Instance.Trophies : -1);
        OpponentNameHolder.SetTrophies(show ? data?.Trophies ?? 0 : -1);
    }

    public void SetPlayerTimes(string playerTime, string opponentTime, bool enable)
    {
        PlayerNameHolder.SetTime(playerTime, enable);
        OpponentNameHolder.SetTime(opponentTime, enable);
    }

    public void SetPlayButtonText() => playButtonText.Value = CurrentState == PVPUIState.Greeting ? "Race" : "Continue";

    public void SetGameResultText(string text, Vector4 color, string highlight) => (GameResultText.Value, GameResultText.Color) = (text, color);

    public void SetWaitingForOtherPlayerAnim() { }

    public void EnableAndResetAutoContinueTime() { }

    public void DisableAutoContinueTime() => AutoContinueText.SceneObject.SetActive(false);

    public void SpawnBikes() { }

    public void SetCharacterAnim() { }
}
