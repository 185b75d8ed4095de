/*
 * Runs the garage page that sells a bike's next level for coins or an ad, lets the player look at
 * later levels and shows the paints they bring. The bike and its level stay with BikeDataManager
 * and are read afresh at each step. A click on a level leads either to ShowNextLevel or to a
 * preview, and both end in SetButtonUpgradeButtonActivity, which picks the buttons to show. While
 * isUpgradeInProgress is set, the handlers added in OnCreate do nothing.
 */
namespace Brackenride;

/// <summary>The page on which the player makes his bike better, level by level, and paints it.</summary>
public sealed partial class BikeUpgradeUI : Component
{
    public BikeSelectionUI bikeCustomizationUI = null!;
    public BikeInfoBox bikeInfoBox = null!;
    public BikeUpgradeLevelPreview bikeUpgradeLevelPreview = null!;
    public GenericButton upgradeGemButton = null!, upgradeAdButton = null!, backToUpgradeButton = null!, backButton = null!;

    /// <summary>Tells that there is nothing left to buy.</summary>
    public SceneObject AllDone = null!;

    /// <summary>A level further on than the next is looked at.</summary>
    bool _isPreviewing;

    static BikeDataManager Bikes => BikeDataManager.Instance;

    static Bike Ridden => Bikes.GetCurrentBike();

    /// <summary>
    /// Counts from 0, while the labels count from 1: at 2 the info box is given 3 as the present
    /// level and 4 as the next.
    /// </summary>
    static int Level => Bikes.GetUpgradeLevelForBike(Ridden);

    static bool CanAdsPay => CallAdsManager.HasRewards;

    /// <summary>Shows what the bike would be at a level.</summary>
    public void OnPreviewLevelClicked(int level)
    {
        if (isUpgradeInProgress) return;
        var now = Level;
        // A level already reached, or any level of a finished bike, has no gain to show. Only the
        // paint of that very level is looked up, and the page goes back to the next purchase.
        if (level <= now || Bikes.IsBikeAtMaxLevel(Ridden))
        {
            ShowSkinOfLevels(level, level);
            ShowNextLevel();
            return;
        }
        // The colours go back to the real level first, so that a longer preview looked at before
        // leaves no marks.
        bikeUpgradeLevelPreview.ColorImagesAccordingToLevel(selectButton: false);
        bikeUpgradeLevelPreview.ColorToPreviewColor(now + 1, level + 1);
        // From level 2, a click on 5 picks the highest paint among 3 to 5, raises the sliders by 3
        // steps and passes 6 and 3 to the labels.
        ShowSkinOfLevels(now + 1, level);
        bikeInfoBox.SetSlidersAccordingToController(now, setUpgrades: true, level - now);
        bikeInfoBox.SetLevelChangeParentActive(true, level + 1, now + 1);
        // The buy buttons sell exactly the next level, so they stay while that one is looked at:
        // from 2, level 3 keeps them and level 4 swaps them for the way back.
        SetPreviewButtonActivity(level > now + 1);
    }

    /// <summary>For a button in place of the one for ads, while there are none.</summary>
    public static void OnNoAdUpgradeButtonPressed() => ConfirmableTemplateProvider.Tell("No Ad Available", "No ad available");

    /// <summary>
    /// Needs every button field filled by now, which UpgradePage.Build does while it adds the
    /// component.
    /// </summary>
    protected override void OnCreate()
    {
        upgradeGemButton.AddListener(OnUpgradeBikeGemPressed);
        upgradeAdButton.AddListener(OnUpgradeBikeAdPressed);
        backToUpgradeButton.AddListener(OnBackToUpgradePressed);
        backButton.AddListener(OnBackButtonPressed);
        PreviousSkinButton.AddListener(() => SelectNextSkin(false));
        NextSkinButton.AddListener(() => SelectNextSkin(true));
        equipButton.AddListener(OnEquipPressed);
    }

    protected override void OnEnable()
    {
        CharacterMoveMenu.Instance?.MoveCharacterFromState(MainMenuState.UpgradeBike);
        bikeInfoBox.SetInfoBoxValues((int)Ridden);
        // Must come before ShowSkin, which reads the current paint: a paint only tried out earlier
        // would otherwise still be named here.
        bikeCustomizationUI.EquipWornSkin();
        ShowSkin();
        ShowNextLevel();
        TrackingControl.instance?.CurrentScreen = "bike_upgrade";
    }

    protected override void OnDisable()
    {
        // He may be taken somewhere else in the middle of it.
        if (isUpgradeInProgress) SetActivityOfDisableCeremonyObjects(true);
        // Without these managers the garage's bike and character are left as they are.
        if (BikeDataManager.Instance is null || LocalDataManager.Instance is null) return;
        GarageBike.Instance?.Refresh();
        CharacterMoveMenu.Instance?.MoveCharacterFromState(MainMenuState.CustomizeBike);
    }

    /// <summary>What can be bought now.</summary>
    void ShowNextLevel()
    {
        var (now, isDone) = (Level, Bikes.IsBikeAtMaxLevel(Ridden));
        // A finished bike gets neither raised sliders nor a level change. The last call also ends
        // a preview and brings price and buttons up to date.
        bikeInfoBox.SetSlidersAccordingToController(now, setUpgrades: !isDone, 1);
        bikeInfoBox.SetLevelChangeParentActive(!isDone, now + 2, now + 1);
        SetPreviewButtonActivity(false);
    }

    void SetPreviewButtonActivity(bool active)
    {
        _isPreviewing = active;
        SetButtonUpgradeButtonActivity();
    }

    void SetButtonUpgradeButtonActivity()
    {
        var isDone = Bikes.IsBikeAtMaxLevel(Ridden);
        upgradeGemButton.SetPrice(Currency.Coins, CoinPrice);
        // The 102 leaves room for the ad button: 20 to the edge, 70 for its width and a gap of 12.
        // Without ads the coin button takes the whole width.
        upgradeGemButton.AcrossBottom(20, PushButton.Large - 8, 20, CanAdsPay ? 102 : 20);
        // A finished bike shows only AllDone, a preview only the way back, and otherwise the
        // payments appear. A preview can't begin on a finished bike, so these cases don't meet.
        upgradeGemButton.SceneObject.SetActive(!isDone && !_isPreviewing);
        upgradeAdButton.SceneObject.SetActive(!isDone && !_isPreviewing && CanAdsPay);
        backToUpgradeButton.SceneObject.SetActive(_isPreviewing);
        AllDone.SetActive(isDone);
    }

    /// <summary>
    /// The entry of the present level holds the price of leaving it: at 2, entry 2 is what level 3
    /// costs. It is read for a finished bike too, so the list needs an entry for the top level.
    /// </summary>
    static int CoinPrice => Bikes.GetBikeUpgradeDataForBike(Ridden).ListOfUpgrades[Level].CointPrice;

    void OnUpgradeBikeGemPressed()
    {
        if (isUpgradeInProgress || Bikes.IsBikeAtMaxLevel(Ridden)) return;
        // Read once, so that the check, the question and the button all name the same sum.
        var price = CoinPrice;
        if (!LocalDataManager.CanAfford(Currency.Coins, price, flashNoResource: true)) return;
        new UpgradeConfirmable.UpgradeBuilder().SetBike(Ridden, Level)
            .SetTitleAndDescr("Bike Upgrade", $"Do you want to upgrade the bike with {Helpers.GetPriceString(Currency.Coins, price)}")
            .SetPrice(price, Currency.Coins).SetRightButton(new(price, Currency.Coins)).SetRightCallback(() => UpgradeBike("coin"))
            .BuildAndOpen();
    }

    void OnUpgradeBikeAdPressed()
    {
        if (isUpgradeInProgress || Bikes.IsBikeAtMaxLevel(Ridden)) return;
        // Remembered because the reward comes later. If the bike was at 3 when the video began and
        // is at 4 or has been changed when it ends, nothing is upgraded.
        var (bike, level) = (Ridden, Level);
        CallAdsManager.ShowRewardVideo("upgrade_bike", () =>
        {
            if ((bike, level) == (Ridden, Level) && !isUpgradeInProgress) UpgradeBike("ads");
        });
    }

    void OnBackToUpgradePressed()
    {
        if (isUpgradeInProgress) return;
        // Undoes the preview in all its parts: the markers' colours, the tried paint, and then
        // sliders, labels and buttons. The worn paint must be back before ShowSkin reads it.
        bikeUpgradeLevelPreview.ColorImagesAccordingToLevel(selectButton: true);
        bikeCustomizationUI.EquipWornSkin();
        ShowSkin();
        ShowNextLevel();
    }

    void OnBackButtonPressed()
    {
        if (!isUpgradeInProgress) MainMenuUI.Instance?.SetMainMenuState(MainMenuState.CustomizeBike);
    }
}
