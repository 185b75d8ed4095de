namespace Brackenride;

// Who has the place, and how he comes to it.
public sealed partial class PlayerInfoUI
{
    /// <summary>The loser turns grey first, and then gets his cross.</summary>
    const float CrossTime = 0.3f;

    static readonly BoxStyle _ownGround = new(Skin.Primary.Top, Skin.Primary.Bottom) { Radius = 18, Border = 1.5f, BorderColor = new(1, 1, 1, 0.35f) };

    PlayerProfileSimple? ownProfile;
    Routine? _joining;

    public PlayerProfileSimple? GetSlotProfile() => ownProfile;

    public PlayerProfileSimple? GetOpponentProfile() => OpponentInfo?.ownProfile;

    public void SetPlayerProfile(PlayerProfileSimple? profile) => ownProfile = profile;

    /// <summary>Somebody is expected, and here after so many seconds, whether the page is open then or not.</summary>
    public void SetPlayerUI(float timeToJoin)
    {
        SetPlayerToWaitState();
        _joining = CoroutineRunner.StopAndRun(_joining, AnimateJoiningInSeconds(timeToJoin));
    }

    public void SetPlayerToWaitState()
    {
        DisabledGO.SetActive(true);
        WaitingForPlayer.SetActive(true);
    }

    public void EnablePlayerUI() => DisabledGO.SetActive(false);

    /// <summary>Nobody is there, nor will be soon.</summary>
    public void DisablePlayerUI()
    {
        CoroutineRunner.Stop(_joining);
        SetPlayerToWaitState();
        NextMark.SetActive(false);
    }

    public void SetPlayerAsLost(bool isLost)
    {
        GameLostGO.SetActive(isLost);
        NextMark.SetActive(false);
        PlayerName.Color = isLost ? Skin.Faint : Palette.Cream;
        FlagImage.Color = Vector4.One with { W = isLost ? 0.4f : 1 };
        Portrait.Fade(isLost);
        if (!isLost) return;
        GameLostGO.Transform.LocalScale = Vector3.Zero;
        Tweens.Value(0, 1, CrossTime, size => GameLostGO.Transform.LocalScale = new Vector3(size)).Ease(EasingFunction.Ease.EaseOutBack).After(CrossTime).InRealTime().For(this);
    }

    public void SetUIAccordingToCurrentProfile()
    {
        if (ownProfile is not { } rider) return;
        if (isPlayer) Ground.Style = _ownGround;
        Portrait.Fade(isOut: false);
        Portrait.Show(isPlayer ? RiderTemplates.LookOf(RiderTemplates.Chosen) : rider.Look(), isPlayer);
        PlayerName.Value = rider.Name.ShownName();
        FlagImage.Sprite = GameData.Instance.GetFlagSprite(rider.Flag);
    }

    IEnumerator<Wait?> AnimateJoiningInSeconds(float time)
    {
        yield return Wait.RealSeconds(time);
        if (!this.Exists()) yield break;
        EnablePlayerUI();
        SetLowerBracketPlayerInfos();
        TournamentScreenUI.Instance?.AdjustWaitingForPlayersIndexAtStartOfTournament(add: false);
        Tweens.Value(0.7f, 1, 0.24f, size => Transform.LocalScale = new Vector3(size)).Ease(EasingFunction.Ease.EaseOutBack).InRealTime().For(this);
    }

    /// <summary>One of the two who raced for this place has got it. On the player's way that is he himself.</summary>
    void SetLowerBracketPlayerInfos()
    {
        if (LowerBracketPlayerInfos.Length == 0) return;
        var loser = isPlayer ? 1 : Chance.Range(0, 2);
        LowerBracketPlayerInfos[loser].SetPlayerAsLost(true);
        ownProfile = LowerBracketPlayerInfos[1 - loser].ownProfile;
        SetUIAccordingToCurrentProfile();
    }
}
