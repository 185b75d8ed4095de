namespace Brackenride;

/// <summary>Where the game asks for a rating.</summary>
public static class InAppReviewManager
{
    public static void ShowReview() => AppReviewAndroid.ShowReview();
}
