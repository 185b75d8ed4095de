namespace Brackenride;

/// <summary>Lays out what the player sees when there is money.</summary>
static class CurrencyRewardCard
{
    public static Template Template { get; } = new("Currency reward", Build);

    static void Build(SceneObject page)
    {
        var middle = new Vector2(0.5f);
        var root = page.Transform.Rect().Fill();
        // Catches the click that skips it, wherever it comes.
        var veil = root.Box("Veil", new BoxStyle(new Vector4(0, 0, 0, 0.4f)));
        veil.CatchesPointer = true;
        veil.Rect().Fill();

        var card = root.NewChild<CanvasGroup>("Card");
        card.Rect().Pin(middle, new Vector2(420, 330));
        var glow = card.Rect().Icon("shine");
        glow.Rect().Pin(middle, new Vector2(560), new Vector2(0, 10));
        var heap = card.Rect().Icon("coins-few");
        heap.Rect().Pin(middle, new Vector2(190), new Vector2(0, 10));
        var title = card.Rect().Label("Title", "", FontWeight.Bold, 34, middle);
        title.Rect().Pin(new Vector2(0.5f, 1), new Vector2(900, 44));
        var amount = card.Rect().Label("Amount", "", FontWeight.Bold, 64, middle);
        amount.Rect().Pin(new Vector2(0.5f, 0), new Vector2(600, 76));

        var account = root.NewChild("Account").Pin(Vector2.One, Vector2.Zero, new Vector2(-60, -40));
        var burst = root.NewChild("Burst").Pin(middle, Vector2.Zero);
        var particles = burst.SceneObject.AddComponent<RewardClaimUI>(p => (p.SpawnParent, p.ParticlesTarget, p.runOnEnable) = (burst, account, false));
        var effect = page.AddComponent<CurrencyRewardEffect>(e =>
            (e.RewardParticles, e.RewardText, e.TitleText, e.Heap, e.Glow, e.Card) = (particles, amount, title, heap, glow, card));
        page.AddComponent<Button>().Clicked.Add(effect.OnEffectClicked);
    }
}
