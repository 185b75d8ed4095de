/*
 * Creates the ad debug panel in code: a round button that can be dragged, and a sheet with four
 * tabs that it opens. Build puts both on a canvas of their own; Show does the same on a sample
 * page with the panel already open. Fill makes the DebugManager and lets FillPanel and the Add
 * methods create its texts and views and wire the buttons to it. After that the manager works by
 * itself, and this class keeps no state.
 */
namespace Brackenride;

/// <summary>Lays out the panel for those who work on the advertising, and the button that opens it.</summary>
static class DebugPage
{
    const float Side = 24, HeadHeight = 92;

    public static void Build()
    {
        // Over the ads beside the game, and below those that cover it.
        var canvas = PageLayer.FullScreenAds.NewCanvas("Ads debug");
        // The panel is built once and goes on listening while scenes change.
        canvas.SceneObject.KeepAcrossLoads();
        Fill(canvas.Rect);
    }

    [PageSample("ads-debug", SamplePlace.Garage)]
    static void Show(RectTransform page) => Fill(page).SetActive(true);

    static SceneObject Fill(RectTransform page)
    {
        // Starts hidden; the button, or Show, turns it on.
        var panel = page.NewChild("Panel", active: false).Fill();
        var button = page.Round("ad", 44).Middle(44, 44, 300, 338);
        button.SceneObject.AddComponent<DragNetBtn>(b => b.dragArea = page);
        button.AddListener(() => panel.SceneObject.SetActive(true));
        // Keeps keyboard or gamepad navigation from landing on a button that floats over the game.
        button.GetComponent<Selectable>()!.IsReachedByKeys = false;

        // The manager sits on the page and not on the panel, which is inactive while closed, so
        // events are noted before anyone opens it. It is filled within the initializer, as its
        // OnCreate uses the fields set there.
        page.SceneObject.AddComponent<DebugManager>(manager => FillPanel(panel, manager));
        // The button was added after the panel; moving the panel to the end puts it on top when
        // open.
        panel.SiblingIndex = page.ChildCount - 1;
        return panel.SceneObject;
    }

    static void FillPanel(RectTransform panel, DebugManager manager)
    {
        // Reaches 3000 beyond the panel on each side and catches the pointer, so that clicks next
        // to the sheet don't get through to the game.
        panel.Box("Veil", new BoxStyle(Skin.Dim with { W = 0.6f })).Over(-3000, -3000, -3000, -3000).CatchesPointer = true;
        var sheet = panel.Box("Sheet", Skin.Window).Middle(1200, 672).Rect();
        sheet.Shout("Advertising", 32).TopLeft(Side, 20, 220, 48);
        manager.versionText = sheet.Say("", Skin.SmallText, color: Palette.Quiet).TopLeft(Side + 210, 32, 260, 30);
        var close = sheet.Push("", Skin.Secondary, 52, "close").TopRight(20, 18, 52, 52);
        close.AddListener(() => panel.SceneObject.SetActive(false));
        panel.SceneObject.AddComponent<FocusScope>(f => f.First = close);

        // All four parts lie in the same place with one active at a time. Their order must match
        // the names of the tabs below, since the tab's index picks the part.
        var parts = new SceneObject[4];
        for (var i = 0; i < parts.Length; i++) parts[i] = sheet.NewChild("Part", active: i == 0).Fill(Side, Side, Side, HeadHeight).SceneObject;
        var tabs = sheet.Parts(0, hasKeys: false, ("", "Overview"), ("", "Ads"), ("", "Settings"), ("", "Player")).TopRight(92, 18, 540, 52);
        tabs.Opened.Add(open =>
        {
            for (var i = 0; i < parts.Length; i++) parts[i].SetActive(i == open);
        });
        AddOverview(parts[0].Transform.Rect(), manager);
        DebugFormats.Fill(parts[1].Transform.Rect(), manager);
        AddSettings(parts[2].Transform.Rect(), manager);
        AddPlayer(parts[3].Transform.Rect(), manager);
    }

    static void AddOverview(RectTransform part, DebugManager manager)
    {
        var left = part.Column(Skin.Near).AlongLeft(0, 340);
        // The switch shows the opposite of the flag: on means that the ads are not ignored. The
        // flag is read once, when the panel is built, so a later change from elsewhere doesn't
        // move the switch.
        AddSwitch(left, "Interstitials", !AdsManager.ignoreInterstitial, static isOn => AdsManager.ignoreInterstitial = !isOn);
        AddSwitch(left, "Rewarded ads", !AdsManager.ignoreReward, static isOn => AdsManager.ignoreReward = !isOn);
        var breakAds = left.Quiet("Break Ad").Sized(height: 56);
        // The button's own label serves as the clock: the component rewrites it twice a second
        // while it is active, and at once on a click.
        var clock = breakAds.SceneObject.AddComponent<BreakAdToggle>(t => t.text = breakAds.text!);
        breakAds.AddListener(clock.Callback_OnClick);
        manager.firebaseText = left.Tell("", Skin.SmallText).Sized(height: 60);
        // Leaves a gap of 16 beside the column of 340.
        manager.adCoreDebug = AddScroll(part, 356);
    }

    static void AddSwitch(RectTransform rows, string name, bool isOn, Action<bool> change)
    {
        var row = rows.Box(name, Skin.Card with { Radius = 16 }).Sized(height: 56).Rect();
        row.Say(name, 19, FontWeight.SemiBold).Over(left: 18);
        row.Switches(name, isOn).Right(14, 64, 34).Changed.Add(change);
    }

    static void AddSettings(RectTransform part, DebugManager manager)
    {
        // The rows share the height of the list equally, so more sources or cores make each row
        // lower.
        var list = part.Column(4).AlongLeft(0, 300);
        Add("This build", "");
        foreach (var key in (string[])[RemoteConfig.AdsKey, RemoteConfig.CustomKey])
        {
            Add(key, key);
            foreach (var source in RemoteConfig.Sources) Add($"{key}_{source}", $"{key}_{source}");
        }
        // The number, not the name, goes into the key; DebugManager parses it back into the core.
        foreach (var core in Enum.GetValues<AdCoreType>()) Add(RemoteConfig.CoreKey + (int)core, RemoteConfig.CoreKey + (int)core);
        Add(RemoteConfig.NativeKey, RemoteConfig.NativeKey);
        manager.configText = AddScroll(part, 316);

        void Add(string name, string key) => list.Quiet(name).Sized(height: 20, share: 1).AddListener(() => manager.ShowConfig(key));
    }

    static void AddPlayer(RectTransform part, DebugManager manager)
    {
        manager.adjustStatusText = part.Say("", 19, FontWeight.SemiBold).AcrossTop(0, 34);
        part.Say("Next time, take the player for one who came from", 17, color: Palette.Quiet).AcrossTop(48, 30);
        // With no saved choice the index is -1, and no tab is marked. The tabs follow the order of
        // Sources, since Adjust_OnClickUserSource turns the index back into a source.
        manager.adjustSources = part.Parts(Array.IndexOf(DebugManager.Sources, Preferences.GetString("debug_source_path")),
            hasKeys: false, [.. DebugManager.Sources.Select(static s => ("", s))]).TopLeft(0, 84, 760, 52);
        manager.adjustSources.Opened.Add(manager.Adjust_OnClickUserSource);
        manager.adjustSourceNormalNetwork = part.Say("", 19, FontWeight.Bold, color: Palette.Gold).TopLeft(784, 84, 300, 52);
        manager.adjustNote = part.Box("About the player", Skin.Card).TopLeft(0, 156, 760, 324).Rect().Tell("", 17).Over(20, 16, 20, 16);
        manager.adjustNote.Alignment = Vector2.Zero;
    }

    /// <summary>A well for long texts, to the right of something.</summary>
    static Text AddScroll(RectTransform part, float left)
    {
        var well = part.Box("Well", Skin.Well with { Radius = Skin.Radius }).Over(left: left).Rect();
        var view = well.NewChild<RectMask>("View").Rect().Fill(16, 10, 16, 10);
        var text = view.Tell("", 15).AcrossTop(0, 0);
        text.Alignment = Vector2.Zero;
        // Holds the upper edge in place, so that the text grows downwards when the fitter adapts
        // its height.
        text.Rect().Pivot = new Vector2(0, 1);
        text.SceneObject.AddComponent<SizeFitter>(static f => f.FitsHeight = true);
        view.SceneObject.AddComponent<ScrollView>(s => s.Content = text.Rect());
        // Takes the pointer over the whole well, including the margin around the view.
        well.GetComponent<Panel>()!.CatchesPointer = true;
        return text;
    }
}
