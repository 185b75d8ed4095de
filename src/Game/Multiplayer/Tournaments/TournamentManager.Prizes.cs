namespace Brackenride;

// What can be won, mostly once a day.
public sealed partial class TournamentManager
{
    const string Ticket = "ticket", Victory = "tournament";

    public bool IsFreeTicketAvailable() => Clock.Today != LocalDataManager.Instance.LastFreeTicketReceivedTime.Date && OncePerDay.IsOpen(Ticket);

    public void GetFreeTicket()
    {
        LocalDataManager.Instance.ModifyCurrency(1, Currency.Tickets);
        LocalDataManager.Instance.LastFreeTicketReceivedTime = Clock.Now;
        OncePerDay.Close(Ticket);
    }

    /// <summary>When the player last had the prize for a victory in this tournament.</summary>
    public DateTime GetDailyRewardReceived(int tournamentIndex) =>
        LocalDataManager.Instance.DailyTournamentRewardsReceived is var days && tournamentIndex < days.Length ? days[tournamentIndex] : DateTime.MinValue;

    public bool IsDailyTournamentWinRewardAvailable(int tournamentIndex) =>
        Clock.Today != GetDailyRewardReceived(tournamentIndex).Date && OncePerDay.IsOpen(Victory + tournamentIndex);

    public bool HasClaimedTournamentRewardToday() => !IsDailyTournamentWinRewardAvailable(0) || !IsDailyTournamentWinRewardAvailable(1);

    public void ClaimDailyTournamentReward(int tournament)
    {
        SetDailyRewardReceived(tournament, Clock.Now);
        OncePerDay.Close(Victory + tournament);
        _dailyRewardClaimed.Raise();
    }

    /// <summary>Gems for a day's first victory, for whoever wants to pay it in money; the game gives a box.</summary>
    public static int GetDailyGemReward(int tournamentId) => tournamentId == 0 ? 10 : 20;

    /// <summary>Whether a victory brings something to wear. At present none does.</summary>
    public static bool HasTournamentItemRewardAvailable(int tournament) => false;

    /// <summary>Gives the helmet that money can't buy, and puts it on.</summary>
    public static void ClaimTournamentItemReward(int tournament)
    {
        var helmet = RiderItems.GiftFor(ItemEquipmentSlot.Head);
        ItemDataManager.Instance.OnItemAddedToInventory(helmet, ItemEquipmentSlot.Head);
        ItemDataManager.Instance.Wear(helmet, ItemEquipmentSlot.Head);
    }

    static void SetDailyRewardReceived(int tournamentIndex, DateTime date)
    {
        var days = LocalDataManager.Instance.DailyTournamentRewardsReceived;
        if (days.Length <= tournamentIndex) Array.Resize(ref days, tournamentIndex + 1);
        days[tournamentIndex] = date;
        LocalDataManager.Instance.DailyTournamentRewardsReceived = days;
    }
}
