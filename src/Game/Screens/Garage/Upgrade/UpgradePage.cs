/*
 * Builds the bike upgrade page out of panels and hands their controls to BikeUpgradeUI, which does
 * the work afterwards. Build starts with a hidden page and lets one helper each add the stats, the
 * paint chooser, the row of levels and the sign for a reached level. Three of them return the
 * object that is to vanish during an upgrade, and Build collects these. AddMarker stands apart: it
 * makes a single level's marker for a row laid out by AddLevels.
 */
using System.Globalization;
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out the page on which bikes get better.</summary>
static class UpgradePage
{
    /// <summary>
    /// Reach leaves 5 around a dot of 26, as (36 - 26) / 2 = 5.
    /// </summary>
    const float StatHeight = 68, ButtonHeight = 68;

    /// <summary>Of a marker: one needn't hit its dot.</summary>
    const float Reach = 36, Dot = 26;

    /// <summary>
    /// Returns the page still inactive; the caller switches it on, and BikeUpgradeUI.OnEnable then
    /// fills it with the current bike.
    /// </summary>
    public static SceneObject Build(RectTransform layer, BikeSelectionUI bikes)
    {
        var page = layer.NewChild("Upgrade", active: false).Fill();
        page.Shade(Shades.Side.Left, 0.5f).AlongLeft(0, 700);
        page.Shade(Shades.Side.Bottom, 0.4f).AcrossBottom(0, 220);
        page.SceneObject.AddComponent<FocusScope>();
        // The fields are set inside this callback because BikeUpgradeUI.OnCreate adds listeners to
        // the buttons and would fail on an empty field.
        page.SceneObject.AddComponent<BikeUpgradeUI>(upgrade =>
        {
            upgrade.bikeCustomizationUI = bikes;
            upgrade.backButton = page.Round("left", 48).TopLeft(Skin.Margin, Skin.Margin, 48, 48);
            upgrade.backButton.inputType = InputType.decline;
            page.Shout("Upgrade", 36).OverScene().TopLeft(88, Skin.Margin, 300, 48);
            var buttons = AddStats(page, upgrade);
            var skin = AddSkin(page, upgrade);
            var levels = AddLevels(page, upgrade);
            AddFlyBy(page, upgrade);
            // Whatever is listed here is put back by BikeUpgradeUI.OnDisable if the page closes in
            // the middle of an upgrade. A new control that must not be used meanwhile belongs here
            // or under one of these objects.
            upgrade.DisableDuringUpgradeCeremony = [buttons, skin, levels, upgrade.backButton.SceneObject];
        });
        return page.SceneObject;
    }

    /// <param name="at">Its place on the way, from 0 to 1.</param>
    /// <param name="skin">The paint that comes with it.</param>
    public static BikeUpgradePreviewSingle AddMarker(RectTransform row, float at, int level, SingleBikeItemData? skin)
    {
        // Both anchors are the same point, so the marker keeps its size and moves with the row's
        // width: at 0.5 it sits in the middle. The -72 puts it on the centre line of the bar from
        // AddLevels, which starts at 66 and is 12 high: 66 + 12 / 2 = 72.
        var marker = row.Touchable("Level " + level.ToString(CultureInfo.InvariantCulture), Reach / 2, out var ring, glows: false);
        (marker.AnchorMin, marker.AnchorMax, marker.SizeDelta, marker.AnchoredPosition) =
            (new Vector2(at, 1), new Vector2(at, 1), new Vector2(Reach), new Vector2(0, -72));
        // A radius of half the size, 13 of 26, makes the box a circle.
        var dot = marker.Box("Dot", new BoxStyle(Vector4.One) { Radius = Dot / 2, Border = 3, BorderColor = Palette.Cream }).Middle(Dot, Dot);
        var number = marker.Say(level.ToString(CultureInfo.InvariantCulture), 16, FontWeight.Bold, 0.5f).Middle(40, 20, 0, -36);
        var button = marker.SceneObject.AddComponent<Selectable>().Feels(ring);
        return marker.SceneObject.AddComponent<BikeUpgradePreviewSingle>(m =>
        {
            (m.OwnImage, m.Number, m.OwnButton) = (dot, number, button);
            // A level without a paint gets no badge and no connected level.
            if (skin is not null) m.AddConnectedLevel(AddBadge(marker, skin));
        });
    }

    /// <summary>
    /// The badge sits above the dot and the number below it. Centred at 72 - 44 = 28 under the
    /// row's top and 50 high, it spans 3 to 53 and so stays clear of the bar at 66.
    /// </summary>
    static BikeUpgradeBigUI AddBadge(RectTransform marker, SingleBikeItemData skin)
    {
        var badge = marker.Box("Skin", Skin.Card with { Radius = 14, Border = 2 }).Middle(80, 50, 0, 44);
        badge.Shadow = Skin.Shadow(14, 0.4f, 8);
        badge.Rect().Photo(Pictures.Of(skin.Look), 0).Over(4, 3, 4, 3).KeepsAspect = true;
        return badge.SceneObject.AddComponent<BikeUpgradeBigUI>(b => b.Frame = badge);
    }

    /// <summary>
    /// Returns only the container of the buttons, not the sheet, so the info box isn't among the
    /// objects that vanish during an upgrade.
    /// </summary>
    static SceneObject AddStats(RectTransform page, BikeUpgradeUI upgrade)
    {
        var sheet = page.Glass("Stats", Skin.SheetRadius).TopLeft(Skin.Margin, 88, 444, 462).Enters(-48, 0);
        upgrade.bikeInfoBox = BikesPage.AddInfo(sheet, 26, StatHeight, levelWidth: 196);
        var buttons = sheet.NewChild("Buttons").Fill();
        // The price of 0 only makes room; BikeUpgradeUI sets the real one whenever it refreshes
        // the buttons.
        upgrade.upgradeGemButton = buttons.Push("Upgrade", Skin.Primary, ButtonHeight, key: InputType.accept, price: 0).AcrossBottom(20, ButtonHeight, 20, 20);
        upgrade.upgradeAdButton = buttons.Push("", Skin.Secondary, ButtonHeight, "ad").BottomRight(20, 20, 70, ButtonHeight);
        // Shares place and key with the coin button. That works because BikeUpgradeUI shows this
        // one only during a preview and the other only outside it.
        upgrade.backToUpgradeButton = buttons.Push("Back to next level", Skin.Secondary, ButtonHeight, key: InputType.accept)
            .AcrossBottom(20, ButtonHeight, 20, 20);
        upgrade.AllDone = buttons.Say("All levels reached", Skin.HeadText, FontWeight.Bold, 0.5f, Palette.Gold)
            .AcrossBottom(20, ButtonHeight, 20, 20).SceneObject;
        return buttons.SceneObject;
    }

    static SceneObject AddSkin(RectTransform page, BikeUpgradeUI upgrade)
    {
        // The panel is 366 wide; 60 kept free on each side for the arrows leaves the 246 given to
        // both texts.
        var skin = page.Glass("Skin", 20).TopLeft(484, 88, 366, 62);
        upgrade.PreviousSkinButton = AddArrow("left", InputType.pageLeft).Left(7, 48, 48);
        upgrade.NextSkinButton = AddArrow("right", InputType.pageRight).Right(7, 48, 48);
        var words = skin.Column(0, 0.5f).Over(left: 60, right: 60);
        upgrade.BikeSkinName = words.Shout("", 25, 0.5f).Sized(246, 30);
        upgrade.BikeSkinName.LeastSize = 18;
        upgrade.HideSkinText = words.Say("", 15, FontWeight.SemiBold, 0.5f, Palette.Gold).Sized(246, 20);
        // Hangs below the panel, at 72 under its top while the panel is 62 high, yet is its child
        // and so goes away with it.
        upgrade.equipButton = skin.Push("Equip", Skin.Secondary, PushButton.Small, key: InputType.secondaryAction).Top(72, 150, PushButton.Small);
        return skin.SceneObject;

        GenericButton AddArrow(string icon, InputType key)
        {
            var arrow = skin.Round(icon);
            arrow.inputType = key;
            return arrow;
        }
    }

    static SceneObject AddLevels(RectTransform page, BikeUpgradeUI upgrade)
    {
        var sheet = page.Glass("Levels", Skin.SheetRadius).AcrossBottom(Skin.Margin, 124, Skin.Margin, Skin.Margin).Enters(0, -32, 0.06f);
        // The 64 on each side keeps the outermost badges inside the sheet: at 0 or 1 a badge of 80
        // reaches 40 beyond the row.
        var row = sheet.NewChild("Row").Fill(64, 0, 64, 0);
        var way = row.Progress(0, Palette.Coral, 12).AcrossTop(66, 12);
        upgrade.bikeUpgradeLevelPreview = row.SceneObject.AddComponent<BikeUpgradeLevelPreview>(
            l => (l.singleUpgradeParent, l.bikeUpgradeUI, l.Way) = (row, upgrade, way));
        return sheet.SceneObject;
    }

    /// <summary>What has been reached, in large letters.</summary>
    static void AddFlyBy(RectTransform page, BikeUpgradeUI upgrade)
    {
        // Starts hidden and isn't handed back to Build, so it stays out of the objects that vanish
        // during an upgrade.
        var sign = page.NewChild("Reached", active: false).BottomRight(Skin.Margin + 16, 60, 700, 80).Enters(160, 0, 0.5f);
        (upgrade.FlyByUpgradeGo, upgrade.FlyByText) = (sign.SceneObject, sign.Shout("", 64, 1, Palette.Gold).OverScene().Over());
    }

    [PageSample("upgrade", SamplePlace.GarageUpgrade)]
    static void Show(RectTransform page)
    {
        // The sample data is set before the page is switched on, as the page reads the level when
        // it is enabled.
        LocalDataManager.Instance.SetCurrency(12480, Currency.Coins);
        BikeDataManager.Instance.UpgradeBikeUntilLevel(Bike.DirtBike, 5);
        Build(page, BikesPage.Build(page).GetComponent<BikeSelectionUI>()!).SetActive(true);
        MenuFrame.AddMoney(page);
    }
}
