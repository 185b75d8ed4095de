namespace Brackenride;

/// <summary>Lays out what the player sees when there is money.</summary>
static class CurrencyRewardCard
{
    public static Template Template { get; } = new("Currency reward", Build);

    static void Build(SceneObject page)
    {
        var root = page.Transform.Rect().Fill();
        // Darkens all of the page, whatever part of it shows the money, and catches the click that skips it.
        var veil = root.Box("Veil", new BoxStyle(new Vector4(0, 0, 0, 0.4f))).Over(-3000, -3000, -3000, -3000);
        veil.CatchesPointer = true;

        var card = root.NewChild<CanvasGroup>("Card").Middle(420, 330);
        var glow = card.Rect().Icon("shine").Middle(560, 560, 0, 10);
        var heap = card.Rect().Photo(null, 0).Middle(220, 220, 0, 10);
        heap.KeepsAspect = true;
        var title = card.Rect().Shout("", Skin.TitleText, 0.5f).Top(0, 900, 44);
        var amount = card.Rect().Shout("", 64, 0.5f).Bottom(0, 600, 76);

        var account = root.NewChild("Account").TopRight(60, 40, 0, 0);
        var burst = root.NewChild("Burst").Middle(0, 0);
        var particles = burst.SceneObject.AddComponent<RewardClaimUI>(p => (p.SpawnParent, p.ParticlesTarget, p.runOnEnable) = (burst, account, false));
        var effect = page.AddComponent<CurrencyRewardEffect>(e =>
            (e.RewardParticles, e.RewardText, e.TitleText, e.Heap, e.Glow, e.Card) = (particles, amount, title, heap, glow, card));
        page.AddComponent<FocusScope>();
        page.AddComponent<Button>().Clicked.Add(effect.OnEffectClicked);
    }
}
