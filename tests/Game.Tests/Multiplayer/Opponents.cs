namespace Brackenride.Tests;

/// <summary>Leaves drives at the race service, so that there is somebody to race.</summary>
static class Opponents
{
    /// <summary>Seconds: long enough to arrive before him, short enough to wait for.</summary>
    const float FinishTime = 8;

    public static void Leave(string pool, int slots, params IEnumerable<int> levels)
    {
        foreach (var level in levels)
            for (var slot = 0; slot < slots; slot++) OpponentPool.Leave(pool, slot, Drive(level, $"{pool} {slot}"), static () => { });
    }

    static TrackData Drive(int level, string rider)
    {
        const int samples = 200;
        return new TrackData
        {
            Profile = new() { Name = rider, Flag = "", IsMale = true, Items = new int[6] },
            Time = FinishTime,
            Bike = Bike.DirtBike,
            LevelId = level,
            Trophies = 500,
            Data = [.. Enumerable.Range(1, samples)
                .Select(static i => new TrackDataPoint { Time = FinishTime * i / samples, Y = 2, Z = i / (float)samples, Gas = true })],
            CorrectionData = [.. Enumerable.Range(1, samples / 100).Select(static i => new ErrorCorrection { Y = 2, Z = i * 100f / samples })],
        };
    }
}
