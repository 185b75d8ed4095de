namespace Brackenride;

/// <summary>
/// Says on any other page what the last ride was worth. The game's own page for that is <see cref="InGameUI_Won"/>:
/// here no coins fly, no experience comes on top, and nothing leads on but the offer to challenge friends.
/// </summary>
public sealed class GameWonUI : Component
{
    public RideResult Result = null!;
    public ChallengeOffer Challenge = null!;

    /// <summary>Fills a place as wide as a <see cref="ResultSheet"/>; the stars stand out above it.</summary>
    public static GameWonUI Build(RectTransform place)
    {
        var panel = place.NewChild("Won", active: false).Fill();
        var sheet = panel.Glass("Result", Skin.SheetRadius).Over(bottom: PushButton.Large + Skin.Gap);
        var won = panel.SceneObject.AddComponent<GameWonUI>(w =>
        {
            w.Result = ResultSheet.Build(sheet, shaken: panel);
            (w.Result.shakeTime, w.Result.Unit) = (0.2f, "");
            w.Challenge = panel.SceneObject.AddComponent<ChallengeOffer>(c =>
            {
                c.challengeFriendsButton = panel.Push("Challenge friends", Skin.Primary, PushButton.Large, "challenge").AcrossBottom(0, PushButton.Large);
                c.challengeFriendsButton.AddListener(c.OnChallengeFriendsPressed);
            });
        });
        panel.SceneObject.SetActive(true);
        return won;
    }

    public void GameStarGainFinished() => Result.OnGameStarGainFinished();

    protected override void OnEnable()
    {
        Challenge.Begin();
        if (LevelController.Instance.IfExists() is not { GameState: GameState.GameOver } run) return;
        // Practice wins nothing.
        Result.Show(run, afterStars: run.IsTournamentPractise ? null : () => Result.CountTricks(finished: null));
        if (!run.DEBUG_TESTAUSTILA) return;
        Result.LevelNumber.SceneObject.SetActive(true);
        Result.LevelNumber.Value = "01";
    }
}
