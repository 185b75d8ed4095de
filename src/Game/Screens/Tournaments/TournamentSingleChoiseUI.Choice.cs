/*
 * Drives one tournament's entry in the list: its texts, its rewards and its buttons. Refresh reads
 * everything anew from the manager by TournamentId, both when the entry is enabled and when the
 * list hears of new data. Joining starts the tournament on its screen and then opens that page,
 * while practising starts a ride at once or opens the choice of levels.
 */
namespace Brackenride;

// Joining a tournament, and riding its levels before.
public sealed partial class TournamentSingleChoiseUI
{
    /// <summary>What else it brings, if it is something to wear; 0 for nothing.</summary>
    public int specialRewardID;
    /// <summary>
    /// Read only while specialRewardID is above 0.
    /// </summary>
    public ItemEquipmentSlot specialRewardSlot;

    static TournamentManager Manager => TournamentManager.Instance!;

    /// <summary>
    /// Exactly one of the two is shown, so an unavailable tournament can't be joined but explains
    /// itself when pressed.
    /// </summary>
    public void SetButtonsAccordingToTournamentAvailability()
    {
        var isAvailable = Manager.IsTournamentAvailable(TournamentId);
        TournamentJoinButton.SetActive(isAvailable);
        unavailableButton.SceneObject.SetActive(!isAvailable);
    }

    public void OnUnavailableButtonPressed() =>
        ConfirmableTemplateProvider.SingleButton("No Tournament Available", "Check Internet Connection or try again later", "Ok", GenericButtonType.Default, null);

    public void OnJoinTournamentPressed()
    {
        // Started before the page opens, so that the page finds the new round. If an earlier
        // tournament isn't settled yet this call changes nothing, and the menu still goes on to
        // the page.
        TournamentScreenUI.Instance!.StartNewTournament(TournamentId);
        MainMenuUI.Instance!.OnTournamentButtonPressed();
    }

    /// <summary>Shows today's tournament.</summary>
    internal void Refresh()
    {
        SetButtonsAccordingToTournamentAvailability();
        var levels = Manager.GetAllTournamentLevelsByID(TournamentId);
        TournamentName.Value = Manager.GetTournamentName(TournamentId);
        // A single level is named, any other number is counted: three levels give "3 levels".
        About.Value = levels is [var only] ? only.LevelName : $"{levels.Length} levels";
        if (levels.Length > 1) this.ShowLevels(levels);
        DailyGemReward.SetActive(Manager.IsDailyTournamentWinRewardAvailable(TournamentId));
        SpecialRewardParent.SetActive(false);
        if (specialRewardID > 0) ItemDataManager.Instance.GetItemDataWithIdForSlot(specialRewardID, specialRewardSlot).SetItemTextureToRawImage(SpecialReward, ItemDataAllSO.UnknownItem);
    }

    protected override void OnCreate()
    {
        unavailableButton.AddListener(OnUnavailableButtonPressed);
        joinButton.AddListener(OnJoinTournamentPressed);
        practiceButton.AddListener(OnPractiseTournamentPressed);
    }

    protected override void OnEnable()
    {
        if (TournamentManager.Instance is not { } rules) return;
        // It may be another day by now.
        rules.SetLevelIndexes();
        Refresh();
    }

    void OnPractiseTournamentPressed()
    {
        // Tournament 0 has one level to practise and skips the window; any other id opens the
        // levels of tournament 1.
        if (TournamentId == 0) TournamentPractiseWindow.Ride(Manager.GetPractiseLevelId(0));
        else TournamentPractiseWindow.Open(Manager.GetAllTournamentLevelsByID(1));
    }
}
