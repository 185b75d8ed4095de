/*
 * Lists the races it is given, in the order of the caller's list, and returns to the row that was
 * opened last. SetData builds the list, a clicked row reports its index, and the jump follows when
 * the show animation ends.
 */
using static Brackenride.FriendListManager;
using static Brackenride.FriendlyChallengeHistoryElementUI;

namespace Brackenride;

/// <summary>All races against friends, the newest first. <see cref="ChallengeWindows"/> lays it out.</summary>
public sealed class FriendlyChallengeHistoryContentUI : BaseCustomContent
{
    public OSVLayoutModule layoutModule = null!;

    /// <summary>With a <see cref="FriendlyChallengeHistoryElementUI"/>.</summary>
    public Template elementTemplate = null!;

    OSVEngine? _osv;

    /// <summary>The one whose details were seen last.</summary>
    int _openedElementIndex;

    /// <summary>
    /// The count is taken once but the races are read as rows are filled, so the list must not
    /// shrink meanwhile. The last callback needs _osv, which is set only after the constructor
    /// returns.
    /// </summary>
    public void SetData(List<FriendlyChallenge> challenges) =>
        _osv = new OSVEngine(layoutModule, challenges.Count, elementTemplate, index => new Data(challenges[index], this, StateOf(challenges[index])),
            () => _osv!.GetOSVElementByIndex(0)?.Select());

    public void OnElementClicked(int index) => _openedElementIndex = index;

    public override void OnShowAnimationComplete() => _osv?.JumpToIndex(_openedElementIndex);

    protected override void OnDestroy() => _osv?.Dispose();

    /// <summary>
    /// Finished is asked first, so it wins whoever challenged.
    /// </summary>
    static MatchHistoryElementState StateOf(FriendlyChallenge challenge) => challenge switch
    {
        { ChallengeStatus: Status.Finished } => MatchHistoryElementState.Resolved,
        { WhoChallenged: Challenger.Friend } => MatchHistoryElementState.PendingMe,
        _ => MatchHistoryElementState.PendingOther,
    };
}
