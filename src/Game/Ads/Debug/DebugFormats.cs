/*
 * Builds the tab with six cards, one for each format, and stores their views in the DebugManager,
 * which later connects them to the events. Fill adds the cards in reading order through its local
 * Add, then puts the test buttons on two of them. Each card holds one AdUnitView, or two where the
 * own library can serve the format as well.
 */
namespace Brackenride;

/// <summary>Lays out a card for each kind of ads, with what happens to it.</summary>
static class DebugFormats
{
    /// <summary>
    /// Three cards of 376 with two gaps of 12 take 1152, the width that DebugPage leaves in its
    /// sheet of 1200 after 24 on each side. A change to one needs the other.
    /// </summary>
    const int Columns = 3;
    const float Height = 268, Gap = 12;

    public static void Fill(RectTransform part, DebugManager manager)
    {
        var cards = 0;
        manager.interstitial = Add("Interstitials", hasNative: true);
        manager.reward = Add("Rewarded ads");
        manager.appOpen = Add("On start and return");
        manager.banner = Add("Banner");
        manager.mrec = Add("Rectangle");
        manager.native = Add("Native ads");

        // Interstitials are shown by place, so this card alone gets a field for typing one;
        // ShowFAAd reads it.
        var foot = manager.interstitial.Rect();
        manager.interstitial.inputPos = foot.Field("Position", "Position", 15).BottomLeft(12, 12, 218, 38);
        foot.Push("Show", Skin.Primary, 38).BottomRight(12, 12, 120, 38).AddListener(manager.interstitial.ShowFAAd);
        manager.reward.Rect().Push("Show", Skin.Primary, 38).BottomRight(12, 12, 120, 38).AddListener(manager.reward.ShowRwAd);

        AdFormatViewManager Add(string name, bool hasNative = false)
        {
            // The column is taken before the counter goes up. The fifth card has cards = 4, so
            // column 1 and row 1, which puts it at 388 and 280.
            var (column, row) = (cards % Columns, cards++ / Columns);
            var card = part.Box(name, Skin.Card).TopLeft(column * (376 + Gap), row * (Height + Gap), 376, Height).Rect();
            card.Say(name, 18, FontWeight.Bold).TopLeft(16, 10, 344, 26);
            var status = card.Tell("", 13).AcrossTop(36, 36, 16, 16);
            // Two units of 166 with 12 between them fill the same 344 as a single one.
            var network = AddUnit(card, "Network", 16, hasNative ? 166 : 344);
            var native = hasNative ? AddUnit(card, "Own library", 194, 166) : null;
            return card.SceneObject.AddComponent<AdFormatViewManager>(v => (v.debugText, v.Network, v.Native) = (status, network, native));
        }
    }

    static AdUnitView AddUnit(RectTransform card, string name, float left, float width)
    {
        var unit = card.NewChild<RectMask>(name).TopLeft(left, 76, width, 136).Rect();
        unit.Say(name, 13, FontWeight.Bold, color: Palette.Gold).AcrossTop(0, 18);
        return unit.SceneObject.AddComponent<AdUnitView>(v =>
        {
            v.statusText = unit.Say("", 13, FontWeight.Bold, 1, Palette.Teal).AcrossTop(0, 18);
            v.eventNameText = unit.Say("", 14, FontWeight.SemiBold).AcrossTop(20, 18);
            v.impressionText = unit.Say("", 13, color: Palette.Quiet).AcrossTop(40, 17);
            v.revenueText = unit.Say("", 13, color: Palette.Quiet).AcrossTop(57, 17);
            v.eventInfoText = unit.Tell("", 11).AcrossTop(78, 58);
            v.eventInfoText.Alignment = Vector2.Zero;
        });
    }
}
