/*
 * Carries one request through a rewarded ad. TryToShowTestDriveAd notes the bike, and the ad
 * manager's events later either switch the test drive on or drop the request. ListenToAds must
 * have run while an ad manager exists, or those events change nothing here.
 */
namespace Brackenride;

// A locked bike can be ridden until the player returns to the menu, in exchange for an ad.
public sealed partial class BikeDataManager
{
    readonly Listeners _onTestDriveAdFailed = new();
    readonly Listeners _onTestDriveWatched = new();

    /// <summary>What was asked for, from the request on.</summary>
    Bike _testDriveBike;

    public bool IsTestDriveOn { get; private set; }

    public event Action OnTestDriveAdFailed { add => _onTestDriveAdFailed.Add(value); remove => _onTestDriveAdFailed.Remove(value); }

    public event Action OnTestDriveWatched { add => _onTestDriveWatched.Add(value); remove => _onTestDriveWatched.Remove(value); }

    public void TryToShowTestDriveAd(Bike bike)
    {
        _testDriveBike = bike;
        // Without an ad manager no event would answer, so the failure is reported directly.
        if (AdManager.Instance is { } ads) ads.TryToShowRewardedAd(AdManager.RewardedAdPlacement.TestDrive);
        else OnRewardedAdFailed(AdManager.RewardedAdPlacement.TestDrive);
    }

    public void EndTestDrive()
    {
        IsTestDriveOn = false;
        _testDriveBike = Bike.Null;
    }

    /// <summary>
    /// Already set while the ad is pending; only IsTestDriveOn tells whether the bike has been
    /// granted.
    /// </summary>
    public Bike GetCurrentTestDriveBike() => _testDriveBike;

    void ListenToAds()
    {
        if (AdManager.Instance is not { } ads) return;
        ads.OnRewardedAdRewarded += OnRewardedAdWatched;
        ads.OnRewardedAdFailed += OnRewardedAdFailed;
    }

    void OnRewardedAdWatched(AdManager.RewardedAdPlacement placement)
    {
        // Other placements raise this event too. Null means nothing is pending, so a reward
        // arriving after EndTestDrive grants nothing.
        if (placement != AdManager.RewardedAdPlacement.TestDrive || _testDriveBike == Bike.Null) return;
        // Set before raising, so that listeners already see the test drive as on.
        IsTestDriveOn = true;
        _onTestDriveWatched.Raise();
        if (MainMenuUI.Instance is { state: not MainMenuState.Null } menu) menu.SetMainMenuState(MainMenuState.Levels);
        var bike = GetBikeDataForBike(_testDriveBike);
        new Confirmable.Builder().SetTitleAndDescr("Test drive unlocked", $"Unlocked test drive for {bike.Name}!")
            .SetImage(bike.BikeSprite).SetStyle(GenericPopupUI.Style.Reward)
            .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new("Nice!"))
            .BuildAndOpen();
    }

    void OnRewardedAdFailed(AdManager.RewardedAdPlacement placement)
    {
        if (placement != AdManager.RewardedAdPlacement.TestDrive) return;
        // Also ends a test drive already running, whose bike the new request has overwritten.
        EndTestDrive();
        _onTestDriveAdFailed.Raise();
    }
}
