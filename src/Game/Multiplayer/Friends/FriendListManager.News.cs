namespace Brackenride;

// What friends have done. An entry may come twice, and is taken once: its mark is written together with what it changes.
public static partial class FriendListManager
{
    static int _nextProfile;

    /// <summary>Those who wait for the news that are on their way; absent when none are.</summary>
    static List<Action>? _awaitingNews;

    internal static bool IsAwaitingNews => _awaitingNews is not null;

    /// <summary>Something that the race service tells the player. Each kind has some of the members.</summary>
    internal sealed class News
    {
        public long Mark;
        public string? Kind;
        public Details Body = new();

        public sealed class Details
        {
            public string? Id, Friend, Drive, Message;
            public int Level;

            /// <summary>Seconds.</summary>
            public float Time;

            /// <summary>Whoever rode last has.</summary>
            public bool Won;
        }
    }

    /// <summary>What was on its way when the game was closed.</summary>
    internal static void SendAllUnsent()
    {
        ForgetOldChallenges();
        CleanFriendList();
        SendUnsentChallenges();
        SendUnsentResults();
        RefreshPlayersWithDefaultPlayerProfile();
    }

    /// <summary>Friends too change names, clothes and trophies. One after the other is asked for, so that nobody waits for all of them.</summary>
    internal static void RefreshNextProfile()
    {
        if (HasFriends) GetProfile(Friends[_nextProfile++ % Friends.Count].ID!, null, null);
    }

    /// <summary>Asks what is new, and takes it in one after the other.</summary>
    /// <param name="onEnd">Called in any case.</param>
    internal static void AskForNews(Action? onEnd = null)
    {
        if (_awaitingNews is null) AskNow(_awaitingNews = []);
        if (onEnd is not null) _awaitingNews.Add(onEnd);
    }

    static void AskNow(List<Action> waiting)
    {
        var (levels, hasMoved) = (LevelDataManager.Instance, RaceConnection.HasMoved);
        int[] won = [.. levels.NormalLevels.Where(l => levels.IsLevelCompleted(l.ID)).Select(static l => l.ID)];
        FriendListFirebaseFunctions.GetNews(LocalDataManager.Instance.FriendNewsMark, won, Friends.Select(static f => f.ID!), answer =>
        {
            News[] news = [.. answer.Where(static n => n?.Body?.Id is not null)];
            _friendsToBeAdded.Clear();
            _friendsToBeAdded.AddRange(news.Where(static n => n.Kind == "friend" && GetFriendWithID(n.Body.Id) is null).Select(static n => n.Body.Id!));
            Take(news, 0, () =>
            {
                if (hasMoved) TakeChallengesAlong();
                End();
            });
        }, End);

        void End()
        {
            if (_awaitingNews == waiting) _awaitingNews = null;
            waiting.ForEach(static onEnd => onEnd());
        }
    }

    static void Take(News[] news, int next, Action onEnd)
    {
        for (; next < news.Length; next++)
        {
            var (mark, body) = (news[next].Mark, news[next].Body);
            if (news[next].Kind == "friend" && GetFriendWithID(body.Id) is null)
            {
                FriendListFirebaseFunctions.GetProfile(body.Id!, End, () => End(null));
                return;

                void End(PlayerProfileExtended? profile)
                {
                    AddNewLocalFriend(profile, body.Id!);
                    NoteFriendship(body.Id!, mark);
                    LocalDataManager.Instance.FriendNewsMark = mark;
                    Take(news, next + 1, onEnd);
                }
            }
            if (news[next].Kind == "friend")
            {
                NoteFriendship(body.Id!, mark);
                IntroduceAgain(body.Id!);
            }
            else if (news[next].Kind == "challenge") TakeChallenge(body);
            else if (news[next].Kind == "result") TakeResult(body);
            else if (news[next].Kind == "dismissed") TakeDismissal(body.Id!);
            // Whoever came back meanwhile, here or on another server, has kept his races.
            else if (news[next].Kind == "unfriend" && GetFriendWithID(body.Id)?.Mark < mark
                && !news.Skip(next).Any(n => n.Kind == "friend" && n.Body.Id == body.Id)) RemoveLocalFriend(body.Id!);
            LocalDataManager.Instance.FriendNewsMark = mark;
        }
        onEnd();
    }

    static void NoteFriendship(string id, long mark)
    {
        GetFriendWithID(id)!.Mark = mark;
        SaveFriends();
    }

    static void TakeChallenge(News.Details news)
    {
        if (GetFriendWithID(news.Friend) is null) return;
        if (Challenges.Concat(SentFriendlyMatchHistory).FirstOrDefault(c => c.ChallengeId == news.Id) is { } known)
        {
            // The friend has sent it again, so that he doesn't know the answer.
            if (known.ChallengeStatus == Status.Finished) ReportAgain(known);
            return;
        }
        if (Saved.Dismissed.Exists(c => c.ChallengeId == news.Id))
        {
            FriendListFirebaseFunctions.RemoveChallenges(news.Friend!, [news.Id!], null, null);
            return;
        }
        var challenge = new FriendlyChallenge
        {
            ChallengeId = news.Id,
            FriendId = news.Friend,
            LevelID = news.Level,
            WhoChallenged = Challenger.Friend,
            ChallengeMessage = news.Message,
            ChallengeReplayAddress = news.Drive,
            ChallengeGameTime = news.Time,
            ChallengeTime = DateTime.Now,
        };
        Challenges.Add(challenge);
        SaveChallenges();
        _onNewChallenge.Raise(challenge);
        _refreshFriends.Raise();
        MainMenuUI.Instance?.ShowSidebarNotification(true, MainMenuState.Friends);
    }

    /// <summary>The friend won't ride it: his place is free for another challenge.</summary>
    static void TakeDismissal(string id)
    {
        if (Challenges.RemoveAll(c => c.ChallengeId == id && c.WhoChallenged == Challenger.Me) == 0) return;
        SaveChallenges();
        _refreshFriends.Raise();
    }

    static void TakeResult(News.Details news)
    {
        if (Saved.Unsent.Find(c => c.ChallengeId == news.Id) is { } unsent) OpenSentChallenge(unsent);
        if (GetChallengeAgainstFriend(news.Id) is not { WhoChallenged: Challenger.Me } challenge) return;
        (challenge.ChallengeStatus, challenge.Winner) = (Status.Finished, news.Won ? Challenger.Friend : Challenger.Me);
        (challenge.ResultTime, challenge.ResultGameTime) = (DateTime.Now, news.Time);
        (challenge.ResultMessage, challenge.ResultReplayAddress) = (news.Message, news.Drive);
        AddNewFriendMatchHistoryData(challenge, received: false);
    }
}
