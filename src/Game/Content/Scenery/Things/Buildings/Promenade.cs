/*
 * Makes one stretch of promenade as a block with its surface at height, and sets paving, a
 * lantern, a bench, people and a palm on it. Ground, kerb and paving fill the whole Length along
 * Z, so stretches set that far apart meet without a gap.
 */
namespace Brackenride;

/// <summary>A stretch of a seaside walk: a low wall, paving, a lamp and benches, and palms in a row.</summary>
static class Promenade
{
    public const float Length = 14;

    public static void Build(Workbenches work, Dice dice)
    {
        const float width = 8, height = 1.3f, cellar = 5;
        var plain = work.Plain;
        plain.Paint = new Paint(0xEAD9BC, 0.9f);
        plain.Box(new Vector3(width, height + cellar, Length), 0, Poses.At(new Vector3(0, (height - cellar) / 2, 0)));
        plain.Paint = new Paint(0xFBF4E6, 0.9f);
        plain.Box(new Vector3(0.5f, 0.22f, Length), 0, Poses.At(new Vector3(width / 2, height + 0.1f, 0)));
        // Waves of dark and light stone.
        for (var i = 0; i < 7; i++)
        {
            // Seven strips of 2 fill the 14 from end to end. Their upper face is 0.03 above the
            // block, so the two do not flicker in one plane.
            plain.Paint = new Paint(i % 2 == 0 ? 0xC4603E : 0xFBF1DE, 0.9f);
            plain.Box(new Vector3(width - 1.2f, 0.04f, Length / 7), 0, Poses.At(new Vector3(-0.2f, height + 0.01f, (i - 3) * Length / 7)));
        }
        // Taken before the lantern is built, so that Move leaves the paving where it is.
        var mark = plain.Count;
        StreetLamp.BuildLantern(work, dice);
        // The scale comes first in the product. The other way round, it would also stretch the way
        // to the lantern's place.
        plain.Move(mark, Matrix4x4.CreateScale(1.5f) * Poses.At(new Vector3(width / 2 - 1, height, Length * 0.4f)));
        plain.Paint = new Paint(0x2F7F9A, 0.6f);
        plain.Box(new Vector3(0.6f, 0.1f, 2), 0, Poses.At(new Vector3(width / 2 - 1.4f, height + 0.5f, Length * 0.15f)));
        plain.Box(new Vector3(0.1f, 0.5f, 2), 0, Poses.At(new Vector3(width / 2 - 1.8f, height + 0.8f, Length * 0.15f)));
        for (var i = 0; i < (work.IsFine ? 3 : 1); i++)
            Person.AddStanding(plain, new Vector3(dice.Next(-1, width / 2 - 1), height, dice.Next(-0.5f, 0.5f) * Length), dice.Next(-100, 100), dice);
        work.Plant(TreeKind.Palm, 0x7CBC4E, new Vector3(width / 2 - 1.2f, height, -Length * 0.25f), dice.Next(8, 10.5f), dice);
    }
}
