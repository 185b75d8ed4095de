/*
 * Asks for a rating in two steps that answer later: ShowReview notes RATE as the reason for
 * leaving, then a routine on DDOL runs Request and, only if that answers null, Launch.
 */
namespace Brackenride;

/// <summary>Asks the store to let the player rate the game. If that fails, the game goes on.</summary>
public static class AppReviewAndroid
{
    public static IReviewService Service
    {
        get;
        set
        {
            field = value;
            Statics.ResetWithHost(static () => Service = new StorePageReview());
        }
    } = new StorePageReview();

    public static void ShowReview()
    {
        TF_SETUP.OpenAdAction = EOAAction.RATE;
        DDOL.Instance.StartRoutine(RequestReviewPlayStore());
    }

    static IEnumerator<Wait?> RequestReviewPlayStore()
    {
        // Both steps are bound to Service here, so setting another one midway doesn't touch this
        // run.
        foreach (var step in (Action<Action<string?>>[])[Service.Request, Service.Launch])
        {
            var (isAnswered, error) = (false, (string?)null);
            step(answer => (isAnswered, error) = (true, answer));
            // A step that never answers keeps the routine waiting here.
            yield return Wait.Until(() => isAnswered);
            if (error is null) continue;
            Log.Error(error);
            yield break;
        }
        Log.Info("Complete review!");
    }
}
