/*
 * Lays out a sample page of widgets on four glass sheets, with fixed positions and made-up values.
 * Build places the sheets and passes each to one Add method, which fills it on its own. States
 * that normally need a player, such as pressed or selected, are brought about by calling the
 * widgets' handlers directly. The only state the methods share is the list of head items, used for
 * the item tiles and the faces in the list.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>All widgets side by side, in all their states. One of most kinds is chosen, to show its ring.</summary>
static class KitPage
{
    /// <summary>
    /// Keeps the order of RiderItems.All. The sheets pick from it by position, up to index 9, so
    /// fewer than ten head items would make the page throw.
    /// </summary>
    static readonly SingleItemData[] _helmets = [.. RiderItems.All.Where(static i => i.EquipmentSlot == ItemEquipmentSlot.Head)];

    /// <summary>
    /// The sheets are 16 apart and share their outer edges: both columns end at 696 (412 + 284 and
    /// 290 + 406). Whoever changes one height must move the sheet below it.
    /// </summary>
    [PageSample("kit")]
    static void Build(RectTransform page)
    {
        page.Hills();
        AddButtons(page.Glass("Buttons", Skin.SheetRadius).TopLeft(24, 24, 600, 372));
        AddSigns(page.Glass("Signs", Skin.SheetRadius).TopLeft(24, 412, 600, 284));
        AddSettings(page.Glass("Settings", Skin.SheetRadius).TopLeft(640, 24, 616, 250));
        AddLists(page.Glass("Lists", Skin.SheetRadius).TopLeft(640, 290, 616, 406));
    }

    /// <summary>
    /// The pressed button gets a pointer down that no pointer up follows, so it stays held. The
    /// handlers are given null for their event, so they must not read it. The rows of three fill
    /// the sheet between margins of 24: 174 wide with gaps of 15 puts them at 24, 213 and 402,
    /// ending at 576.
    /// </summary>
    static void AddButtons(RectTransform sheet)
    {
        var ride = sheet.Push("Ride", Skin.Primary, PushButton.Large, "play", InputType.accept).TopLeft(24, 24, 262, 76);
        ride.Select();
        var held = sheet.Push("Pressed", Skin.Primary, PushButton.Large).TopLeft(314, 24, 262, 76);
        held.OnPointerDown(null!);
        sheet.Push("Resume", Skin.Primary).TopLeft(24, 124, 174, 56);
        sheet.Push("Restart", Skin.Secondary, icon: "restart").TopLeft(213, 124, 174, 56);
        sheet.Push("Claim", Skin.Reward).TopLeft(402, 124, 174, 56);
        sheet.Push("", Skin.Primary, price: 2000).TopLeft(24, 200, 174, 56);
        sheet.Push("Watch Ad", Skin.Secondary, icon: "ad").TopLeft(213, 200, 174, 56);
        sheet.Push("Level 18", Skin.Primary, icon: "lock").TopLeft(402, 200, 174, 56).IsInteractable = false;
        sheet.Push("Small", Skin.Secondary, PushButton.Small).TopLeft(24, 276, 120, 44);
        sheet.Quiet("Quiet", "info").TopLeft(160, 276, 130, 44).OnSelect(null);
        sheet.Quiet("Back", key: InputType.decline).TopLeft(306, 276, 140, 44);
        sheet.Round("gear", 48).TopLeft(462, 274, 48, 48);
        sheet.Round("left", 48).TopLeft(526, 274, 48, 48).Rect().Dot();
        var keys = sheet.Row(20).TopLeft(26, 330, 560, 30);
        foreach (var (key, what) in (ReadOnlySpan<(InputType, string)>)[(InputType.accept, "Ride"), (InputType.decline, "Back"),
            (InputType.pageLeft, "Page"), (InputType.secondaryAction, "Upgrade"), (InputType.bonusAction, "Pin")]) keys.Hint(key, what);
    }

    static void AddSigns(RectTransform sheet)
    {
        // The five tiles further down need 5 × 102 + 4 × 10 = 550 of their row's 552. Child 2 of
        // that row is the third tile, which shows helmet 6.
        var plates = sheet.Row(12).TopLeft(24, 20, 560, 50);
        plates.Plate("7", 46);
        plates.Plate("12", 46);
        plates.Plate("LVL 5", 34);
        plates.Pill("New best!", Palette.Gold);
        plates.Pill("Epic", ItemDataManager.RarityColorsFrame[3]);
        plates.Stars(2, 32);
        sheet.Counter("coin", 12480).TopLeft(24, 84, 134, 48);
        sheet.Counter("gem", 36).TopLeft(170, 84, 94, 48);
        sheet.Progress(0.62f, Palette.Teal, 22, next: 0.8f).TopLeft(284, 97, 292, 22);
        var row = sheet.Row(10).TopLeft(24, 144, 552, 126);
        foreach (var item in (ReadOnlySpan<int>)[0, 2, 6, 8, 9]) row.Item().Sized(102, 122).Show(_helmets[item]);
        row.GetChild(2).GetComponent<Button>()!.OnSelect(null);
    }

    static void AddSettings(RectTransform sheet)
    {
        // The tabs end at 396 and the choice, set from the right, begins at 616 - 20 - 180 = 416,
        // so the two don't touch.
        sheet.Parts(1, hasKeys: true, ("", "World"), ("", "Friends"), ("", "Mine")).TopLeft(20, 20, 376, 54);
        sheet.Choice(2, "Low", "Medium", "High").TopRight(20, 22, 180, 50).Open();
        sheet.Say("Music", 19, FontWeight.SemiBold).TopLeft(26, 92, 100, 40);
        sheet.Slide(0.45f).TopLeft(120, 98, 276, 28).OnSelect(null);
        sheet.Say("Ghosts", 19, FontWeight.SemiBold).TopLeft(26, 140, 100, 40);
        sheet.Switches("Ghosts", true).TopLeft(148, 143, 64, 34).OnSelect(null);
        sheet.Say("Full screen", 19, FontWeight.SemiBold).TopLeft(26, 188, 110, 40);
        sheet.Switches("Off", false).TopLeft(148, 191, 64, 34);
        sheet.Round("info", 44).TopLeft(300, 190, 44, 44).Tip("Drives of friends").OnSelect(null);
    }

    static void AddLists(RectTransform sheet)
    {
        // Rows become children in the order they are added, so child 2 is Corvin's. It can be
        // selected only after the calls to Add have made it.
        var list = sheet.Column(8).AcrossTop(18, 280, 18, 18);
        sheet.Either("Kilometres", "Miles", isRight: false).BottomLeft(18, 22, 270, 54);
        sheet.Field("Name", "Your name").BottomRight(18, 22, 290, 54);
        Add("Wrenna", "1 262 trophies", 6, "1", false);
        Add("Mika", "1 240 trophies", 0, "2", true);
        Add("Corvin", "1 198 trophies", 5, "3", false);
        Add("Pell", "1 171 trophies", 7, "4", false);
        list.GetChild(2).GetComponent<Button>()!.OnSelect(null);

        // The helmet is a position in the shared list of head items, not an item's id.
        void Add(string name, string about, int helmet, string place, bool isOwn)
        {
            // The player's own row gets no button, since he can't race himself.
            var row = list.Line();
            row.Show(name, about, _helmets[helmet].GetSavedTexture, place, isOwn);
            if (!isOwn) row.Actions.Push("Race", Skin.Secondary, PushButton.Small, "challenge").Sized(116, 44);
        }
    }
}
