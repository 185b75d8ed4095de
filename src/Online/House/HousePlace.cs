namespace Brackenride.Online;

/// <summary>Where house riders wait for opponents: with drives that took so many seconds more than what earns three stars.</summary>
/// <param name="Trophies">What riders there have at least; they have at most a thousand more. Less than none where nobody asks.</param>
sealed record HousePlace(string Pool, float Least, float Most, int FirstSlot = 0, int Slots = 10, int Trophies = -1)
{
    public static readonly HousePlace[] All =
    [
        // Whoever races for trophies should win every second time, however many he has: `bench odds` tells.
        new("_0_1000", 0.3f, 5.5f, Slots: 3, Trophies: 0),
        new("_1000_2000", 0.5f, 4, Slots: 1, Trophies: 1000),
        new("_2000_3000", 0.5f, 4, Slots: 1, Trophies: 2000),
        new("_3000_4000", 0.5f, 4, Slots: 1, Trophies: 3000),
        new("_4000_", 0.3f, 5.5f, Slots: 3, Trophies: 4000),

        // A third of the event's ladder each.
        new("event", 9, 16, FirstSlot: 0, Slots: 1),
        new("event", 3, 6, FirstSlot: 1, Slots: 1),
        new("event", -1, 1.5f, FirstSlot: 2, Slots: 1),

        new("t0r0", 11, 25),
        new("t0r1", 4, 15),
        new("t0r2", 1, 12),
        new("t0r0h", 4, 12),
        new("t0r1h", 2, 9),
        new("t0r2h", 1, 7),

        new("t1r0", 6, 18),
        new("t1r1", 3, 12),
        new("t1r2", 1, 8),
    ];

    /// <summary>Whoever races for trophies meets somebody with about as many: the same ride, from a time when its rider had them.</summary>
    public Drive Suit(Drive drive)
    {
        const int span = 1000, least = 300, most = 700;
        var own = drive.Rider.Trophies;
        return Trophies < 0 || own >= Trophies && own < Trophies + span
            ? drive
            : drive.By(drive.Rider with { Trophies = Trophies + least + own % (most - least) });
    }

    /// <summary>The drives that fit, from slow to fast; the nearest one where none does, so that nobody finds an empty track.</summary>
    public IEnumerable<T> Choose<T>(IReadOnlyCollection<(float Over, T Drive)> drives)
    {
        var fitting = drives.Where(d => d.Over >= Least && d.Over <= Most).OrderByDescending(static d => d.Over).ToList();
        if (fitting.Count == 0) return drives.OrderBy(d => Math.Abs(d.Over - (Least + Most) / 2)).Take(1).Select(static d => d.Drive);
        var count = Math.Min(Slots, fitting.Count);
        // The middle of as many equal parts as there are slots.
        return Enumerable.Range(0, count).Select(i => fitting[(2 * i + 1) * fitting.Count / (2 * count)].Drive);
    }
}
