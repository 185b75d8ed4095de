/*
 * Builds the page on which things to wear come out of a chest, and hands its parts to
 * RewardScreenUI, which runs the show. The page starts inactive: a caller activates it and then
 * calls StartRewardProcedure with the items, as the sample does with the legendary ones.
 */
namespace Brackenride;

/// <summary>Lays out the chest with things to wear.</summary>
static class RewardChestPage
{
    const float ChestSize = 320;

    public static RewardScreenUI Build(RectTransform layer)
    {
        var page = layer.NewChild("Reward chest", active: false).Fill();
        page.Box("Veil", new BoxStyle(new Vector4(0.03f, 0.05f, 0.12f, 0.7f))).Over();
        // Lies unseen over the whole page, so that a click anywhere counts, and takes the first
        // focus for players without a pointer.
        var anywhere = page.NewChild<Panel>("Anywhere", static p => p.Style = new BoxStyle(Vector4.Zero)).Over().SceneObject.AddComponent<Button>();
        page.SceneObject.AddComponent<FocusScope>(f => f.First = anywhere);
        var rays = page.Icon("rays").Middle(760, 760);
        rays.Color = new Vector4(1, 0.84f, 0.5f, 0.4f);
        var chest = page.Photo(null, 0).Middle(ChestSize, ChestSize);
        return page.SceneObject.AddComponent<RewardScreenUI>(screen =>
        {
            (screen.Anywhere, screen.Chest, screen.Reward) = (anywhere, chest, page.Prize());
            screen.ItemName = page.Shout("", 52, 0.5f).OverScene().Top(52, 900, 64);
            screen.ItemKind = page.Say("", 22, FontWeight.Bold, 0.5f, Palette.Gold).OverScene().Top(116, 500, 30);
        });
    }

    [PageSample("reward-chest", SamplePlace.Garage)]
    static void Show(RectTransform page)
    {
        var screen = Build(page);
        screen.SceneObject.SetActive(true);
        screen.StartRewardProcedure([.. RiderItems.All.Where(static i => i.ItemRarity == ItemRarity.Legendary)]);
    }
}
