/*
 * Builds three windows for races between friends: one to send a challenge, one that lists the
 * races and one with the details of a race. Settings ties each content type to a builder, a title
 * and a size. A builder places the parts and hands them to a content or row component, which fills
 * them with data and answers the buttons. The two lists get their rows from _friend and _race. The
 * sample pages at the end put made-up friends and races into FriendListManager and then open a
 * window through PopupController.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out the windows for races between friends.</summary>
static class ChallengeWindows
{
    /// <summary>
    /// The lists take both values, and parts of the windows are reckoned from them: a portrait in a
    /// friend's row is RowHeight - 18 = 54 wide. Flags and texts have fixed places, so a new
    /// RowHeight means checking those by eye.
    /// </summary>
    const float RowHeight = 72, Gap = 8;

    static readonly Template _friend = new("Friend", BuildFriend), _race = new("Race", BuildRace);

    public static CustomContentSettings[] Settings { get; } =
    [
        new(CustomContentType.SendFriendChallenge, new Template("Send challenge", BuildSending))
            { Title = "Challenge friends", WindowSizePercentage = new Vector2(0.58f, 0.84f) },
        new(CustomContentType.FriendlyChallengeHistory, new Template("Races with friends", BuildHistory))
            { Title = "History", WindowSizePercentage = new Vector2(0.62f, 0.84f) },
        new(CustomContentType.ExtendedMatchHistory, new Template("Race with a friend", BuildDetails))
            { Title = "Race", WindowSizePercentage = new Vector2(0.62f, 0.84f) },
    ];

    static void BuildSending(SceneObject content)
    {
        var root = content.Transform.Rect();
        var list = AddList(root);
        // ShowFriends shows this button only while there are no friends, so it can stand in the
        // middle of the list without covering a row.
        var add = root.Push("Add Friend", Skin.Primary, PushButton.Large, "add-friend", InputType.accept).Middle(320, PushButton.Large, 0, -60);
        list.noEntriesParent = root.Shout("No friends yet", 30, 0.5f).Middle(500, 44, 0, 40).SceneObject;
        // ChallengeFriendsContentUI adds its listener to the button in OnCreate and builds its
        // list in OnStart, so all three fields have to be filled here.
        content.AddComponent<ChallengeFriendsContentUI>(c => (c.layoutModule, c.elementTemplate, c.goToAddFriendButton) = (list, _friend, add));
    }

    /// <summary>
    /// Gives the component only an empty list and a row template. The races come through SetData,
    /// which whoever opens the window has to call.
    /// </summary>
    static void BuildHistory(SceneObject content)
    {
        var root = content.Transform.Rect();
        var list = AddList(root);
        list.noEntriesParent = root.Shout("No races yet", 30, 0.5f).Middle(500, 44).SceneObject;
        content.AddComponent<FriendlyChallengeHistoryContentUI>(c => (c.layoutModule, c.elementTemplate) = (list, _race));
    }

    static OSVLayoutModule AddList(RectTransform root)
    {
        // Rings need room beside the rows.
        var list = root.NewChild("Rows").Fill(-8, -6, -8, -6).PooledRows(RowHeight, Gap);
        // Gives back what Fill took beyond the edges, 8 at the sides and 6 above and below, so the
        // rows still line up with the root. Change both sets of numbers together.
        list.GetComponent<ScrollView>()!.Content.GetComponent<GridLayout>()!.Padding = (8, 8, 6, 6);
        return list;
    }

    /// <summary>
    /// Measured from the right edge, the button takes 8 to 184 and the state text 22 to 212, so the
    /// two share one place. The name stops 220 from that edge and clears both.
    /// </summary>
    static void BuildFriend(SceneObject element)
    {
        var row = element.Transform.Rect();
        var ring = row.Touched(18, glows: false);
        var ground = row.Box("Face", new BoxStyle(Vector4.Zero) { Radius = 18 }).Over();
        element.AddComponent<GenericButton>().Feels(ring, growth: 0);
        // 9 + 54 + 9 makes the 72 of RowHeight, so the portrait has the same margin on the left as
        // above and below.
        var portrait = row.Portrait(13).Left(9, RowHeight - 18, RowHeight - 18);
        var flag = row.Flag(null, 22).Left(78, 33, 22);
        var name = row.Shout("", 24).Over(left: 124, right: 220);
        name.LeastSize = 14;
        var challenge = row.Push("Challenge", Skin.Secondary, PushButton.Normal, "challenge").Right(8, 176, PushButton.Normal);
        var state = row.Say("", 19, FontWeight.Bold, 1, Palette.Quiet).Right(22, 190, 30);
        element.AddComponent<ChallengeFriendListElementUI>(c =>
            (c.Background, c.Portrait, c.Flag, c.playerName, c.challengeButtonRoot, c.challengeStateText) = (ground, portrait, flag, name, challenge, state));
    }

    /// <summary>
    /// Takes the parts that Race() lays out and adds the name of the level to them.
    /// </summary>
    static void BuildRace(SceneObject element)
    {
        var row = element.Transform.Rect();
        var (ground, place, flag, name, number, result) = row.Race();
        var level = row.Say("", 15, FontWeight.SemiBold).Left(200, 200, 22, -14);
        level.LeastSize = 12;
        // Parts and fields are paired by position. Several of them are texts, so two that change
        // places would still compile and show the wrong words.
        element.AddComponent<FriendlyChallengeHistoryElementUI>(r =>
            (r.background, r.levelTheme, r.opponentFlag, r.opponentName, r.lvlNumber, r.LevelName, r.result) =
                (ground, place, flag, name, number, level, result));
    }

    /// <summary>
    /// The photo leaves the lowest 272 free. Counted from the bottom, that space holds the buttons,
    /// the two times and then the opponent beside the result.
    /// </summary>
    static void BuildDetails(SceneObject content)
    {
        var root = content.Transform.Rect();
        var photo = root.Photo(null, 22).Over(0, 0, 0, 272);
        photo.CoversAll = true;
        var place = photo.Rect();
        place.Shade(Shades.Side.Bottom, 0.9f).AcrossBottom(0, 140).CornerRadius = 22;
        var level = place.Shout("", 40).OverScene().AcrossBottom(14, 50, 22, 200);
        level.LeastSize = 22;
        var when = place.Say("", 18, FontWeight.SemiBold, 1).OverScene().BottomRight(22, 22, 200, 26);

        // Reaches from 180 to 256, which leaves 16 to the photo's lower edge at 272.
        var opponent = root.Portrait(16).BottomLeft(0, 180, 76, 76);
        var flag = root.Flag(null, 22).BottomLeft(92, 224, 33, 22);
        var name = root.Shout("", 28).BottomLeft(136, 216, 260, 38);
        name.LeastSize = 16;
        var challenger = root.Say("", 17, FontWeight.SemiBold, color: Palette.Quiet).BottomLeft(92, 184, 340, 26);
        var result = root.Shout("", 28, 1).BottomRight(0, 200, 300, 38);
        var own = AddTime(root, 0);
        var other = AddTime(root, 1);

        // The groups "Over" and "Open" fill the same strip, and so do the two buttons within this
        // one. SetData has to switch them, or they would cover each other.
        var resolved = root.NewChild("Over").AcrossBottom(0, PushButton.Large);
        var replay = resolved.Push("Watch Replay", Skin.Primary, PushButton.Large, "play", InputType.accept).Over();
        var none = resolved.Push("No Replay", Skin.Secondary, PushButton.Large).Over();
        none.IsInteractable = false;
        var pending = root.NewChild("Open").AcrossBottom(0, PushButton.Large);
        var accept = pending.Push("Race", Skin.Primary, PushButton.Large, "play", InputType.accept).Over();
        content.AddComponent<ExtendedMatchHistoryContentUI>(c =>
        {
            (c.themeImage, c.levelName, c.timeStamp, c.Opponent, c.opponentFlag, c.opponentName) = (photo, level, when, opponent, flag, name);
            (c.challengerText, c.result, c.ownNameTime, c.opponentNameTime) = (challenger, result, own, other);
            (c.resolvedParent, c.pendingParent, c.replayButton, c.noReplayButton, c.acceptChallengeButton) =
                (resolved.SceneObject, pending.SceneObject, replay, none, accept);
        });
    }

    /// <summary>One half of the row.</summary>
    static Text AddTime(RectTransform root, int side)
    {
        // Stands 16 above the strip of buttons, whose height is PushButton.Large.
        var well = root.Box("Time", Skin.Well with { Radius = 16 }).AcrossBottom(PushButton.Large + 16, RowHeight).Rect();
        (well.AnchorMin, well.AnchorMax) = (well.AnchorMin with { X = side / 2f }, well.AnchorMax with { X = (side + 1) / 2f });
        // Each half gives up 4 on its inner side only, which makes the Gap of 8 between them. Side
        // 0 spans 0 to 0.5 with insets 0 and 4, side 1 spans 0.5 to 1 with insets 4 and 0.
        well.SetLeft(side * Gap / 2);
        well.SetRight((1 - side) * Gap / 2);
        var text = well.Say("", 20, FontWeight.Bold, 0.5f).Over(12, 0, 12, 0);
        text.LeastSize = 14;
        return text;
    }

    /// <summary>
    /// Meet replaces the friends and clears the races in FriendListManager, so the page looks the
    /// same whatever was shown before it.
    /// </summary>
    [PageSample("challenge-send", SamplePlace.Valley)]
    static void ShowSending(RectTransform _)
    {
        FriendSamples.Meet(Rivals.All[1..]);
        FriendListManager.ResetFirstTimeChallenging();
        PopupController.Instance!.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.SendFriendChallenge));
    }

    [PageSample("challenge-history", SamplePlace.Valley)]
    static void ShowHistory(RectTransform _)
    {
        FriendSamples.Meet(Rivals.All[1..]);
        // Race i is against friend i, so nine friends have to be there. The pattern matches each
        // time, so nine races are made, and only those from 2 on are finished. Race 0 waits for
        // the player, race 1 for the friend; of the others the even ones are won and the odd ones
        // lost.
        for (var i = 0; i < 9; i++)
            if (FriendSamples.Challenge(i, i % 3 == 0) is var challenge && i > 1) FriendSamples.Finish(challenge, i % 2 == 0);
        PopupController.Instance!.EnqueueRequest(new OpenCustomContentRequest(
            CustomContentType.FriendlyChallengeHistory,
            OnContentCreated: static content => ((FriendlyChallengeHistoryContentUI)content)
                .SetData(FriendListManager.GetMatchHistoryAndChallengesSortedByDate())));
    }

    [PageSample("challenge-race", SamplePlace.Valley)]
    static void ShowDetails(RectTransform _)
    {
        // The only friend here, so the race below is against index 0.
        FriendSamples.Meet(Rivals.Odalys);
        var challenge = FriendSamples.Challenge(0, fromFriend: false);
        FriendSamples.Finish(challenge, isWon: true);
        PopupController.Instance!.EnqueueRequest(new OpenCustomContentRequest(
            CustomContentType.ExtendedMatchHistory,
            OnContentCreated: content => ((ExtendedMatchHistoryContentUI)content)
                .SetData(challenge, FriendlyChallengeHistoryElementUI.MatchHistoryElementState.Resolved)));
    }
}
