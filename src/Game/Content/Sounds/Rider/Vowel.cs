namespace Brackenride;

/// <summary>The shape of a mouth: where its first four resonances lie for a grown man.</summary>
public readonly record struct Vowel(double F1, double F2, double F3, double F4)
{
    public static readonly Vowel
        I = new(300, 2200, 2900, 3600), E = new(560, 1800, 2500, 3500), A = new(780, 1200, 2500, 3500), Uh = new(660, 1180, 2400, 3400),
        Aw = new(620, 900, 2450, 3350), O = new(470, 830, 2400, 3300), U = new(350, 850, 2250, 3250),
        W = new(300, 620, 2150, 3200), Closed = new(260, 1000, 2200, 3200);

    public static Vowel Between(Vowel a, Vowel b, double x) =>
        new(a.F1 + (b.F1 - a.F1) * x, a.F2 + (b.F2 - a.F2) * x, a.F3 + (b.F3 - a.F3) * x, a.F4 + (b.F4 - a.F4) * x);
}
