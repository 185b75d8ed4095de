namespace Brackenride;

// For a button that tells of test drives. The game's own page has none.
public sealed partial class BikeSelectionUI
{
    /// <summary>Stays hidden as long as no drive can begin here.</summary>
    public GenericButton? testDriveButton;

    static bool HasTestDriveAd => AdManager.Instance?.IsRewardedAdAvailable(AdManager.RewardedAdPlacement.TestDrive) == true;

    /// <summary>The player level that it takes; -1 for never.</summary>
    int TestDriveLevel => Brackenride.Bikes.CreateTestDrives().GetBikeTestDriveLevel(CurrentBike);

    /// <summary>After something has changed in which bikes the player has, or can try out.</summary>
    public void SetTestDriveButton()
    {
        RefreshButtons();
        if (testDriveButton is not { } button) return;
        button.SceneObject.SetActive(false);
        if (CanEquipBike(CurrentBike) || TestDriveLevel is not (>= 0 and var level) || Bikes.IsTestDriveOn) return;
        button.SetText(GenericButtonType.Highlight, HasTestDriveAd ? $"Test Drive Unlocks At\nLevel {level}" : "No Ad Available for Test Drive");
    }

    /// <summary>Says what a test drive of the bike that the player sees waits for. Some are never lent.</summary>
    public void OnTestDrivePressed()
    {
        if (TestDriveLevel is not (>= 0 and var level)) return;
        var bike = CurrentData;
        var (title, text) =
            Bikes.IsTestDriveOn ? ("Test Drive", "Test drive ad already watched with a different bike")
            : HasTestDriveAd ? ("Test Drive Locked", $"Reach Level {level} to unlock test drive for {bike.Name}")
            : ("Connection issue", $"Connect Online to Test Drive {bike.Name}");
        new Confirmable.Builder().SetTitleAndDescr(title, text).SetImage(bike.BikeSprite)
            .SetRightButton(null).SetLeftButton(null).SetMiddleButton(new("Close", 4, GenericButtonType.Negative))
            .BuildAndOpen();
    }
}
