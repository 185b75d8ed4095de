namespace Brackenride;

// The end of a tournament, and what it brings.
public sealed partial class TournamentScreenUI
{
    /// <summary>Coins, by the rounds that were won.</summary>
    static readonly int[] _prizes = [100, 200, 350, 500];

    /// <summary>By the rounds that were won.</summary>
    static readonly string[] _places = ["You finished top 8!", "You finished top 4!", "You finished top 2!", "You won the tournament!"];

    /// <summary>A prize that the player hasn't taken yet outlives the game.</summary>
    internal void Restore()
    {
        if (LocalDataManager.Instance.TournamentResult is [var tournament, var wins])
            (tournamentState, currentTournamentIndex, currentRoundIndex) =
                (TournamentState.Ended, tournament, Math.Clamp(wins, 0, TournamentManager.RoundsPerTournament));
    }

    /// <summary>Whoever closes the game from now on has left a race, and gets what that brings.</summary>
    internal void KeepResult() => Keep(currentRoundIndex);

    /// <summary>The race is won, and the next round hasn't been called yet.</summary>
    internal void KeepVictory() => Keep(currentRoundIndex + 1);

    void Keep(int wins) => LocalDataManager.Instance.TournamentResult = [currentTournamentIndex, wins];

    void End()
    {
        _request++;
        (CurrentTrackData, currentTournamentProfiles, tournamentState) = (null, null, TournamentState.Ended);
        KeepResult();
        Menu.SetTimeLeftTillNextRoundTo(0, activate: false);
    }

    /// <summary>There is no other way on.</summary>
    void OfferPrize() => new Confirmable.Builder()
        .SetTitleAndDescr("Tournament finished!", _places[currentRoundIndex])
        .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new("Claim your prize!", 8, GenericButtonType.Highlight))
        .SetMiddleCallback(OnClaimPrizePressed).SetCloseCallback(OnClaimPrizePressed)
        .SetStyle(GenericPopupUI.Style.Reward)
        .SetImage(currentRoundIndex == TournamentManager.RoundsPerTournament
            ? Pictures.Cup
            : GameData.Instance.CurrencySprites.GetCurrencySprite(_prizes[currentRoundIndex], Currency.Coins))
        .BuildAndOpen();

    /// <summary>Pays once, however often it is pressed.</summary>
    void OnClaimPrizePressed()
    {
        if (tournamentState != TournamentState.Ended) return;
        var wins = currentRoundIndex;
        Leave();
        Menu.OpenCurrencyReward(Currency.Coins, _prizes[wins], tryToOpenDaily: wins == TournamentManager.RoundsPerTournament);
    }

    void OnQuitTournamentPressed() => new Confirmable.Builder()
        .SetTitleAndDescr("Quit Tournament?", "Do you want to quit the tournament?")
        .SetRightButton(new("Yes", style: GenericButtonType.Negative)).SetRightCallback(OnQuitTournamentAgreed)
        .SetLeftButton(new("No", style: GenericButtonType.Highlight))
        .BuildAndOpen();

    /// <summary>Whoever hasn't won a race yet gets nothing.</summary>
    void OnQuitTournamentAgreed()
    {
        if (tournamentState != TournamentState.OnGoing) return;
        PopupController.Instance?.EnqueueRequest(new CloseAllRequest());
        OnTournamentLost(showAd: true);
        if (currentRoundIndex <= 0) Leave();
    }

    void Leave()
    {
        (tournamentState, currentRoundIndex) = (TournamentState.NotStarted, 0);
        LocalDataManager.Instance.TournamentResult = null;
        Menu.SetMainMenuToGameModeSelectionScreen();
    }
}
