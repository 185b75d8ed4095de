using System.Globalization;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>
/// Holds the gas, and other keys between two places along the level, and tells of each flight where it began and ended:
/// shows what a ramp does to those who don't think.
/// </summary>
static class KeyRide
{
    const float LongestRide = 100, ShortestFlight = 0.3f;

    /// <param name="wishes">As in a@100-120: held between these metres of a straight level.</param>
    public static void Tell(int level, IEnumerable<string> wishes)
    {
        var keys = wishes.Select(static w => w.Split('@', '-')).Select(static w => (Key: w[0], From: Metres(w[1]), To: Metres(w[2]))).ToArray();
        using var host = new HeadlessHost();
        LevelStart.Play(level, null, host.RunFrame);
        var run = LevelController.Instance;
        InputSystem.Keyboard!["w"] = 1;
        using var deaths = new DeathWatch(static death => Console.WriteLine($"         {death}"));
        var (left, seconds, peak) = (new Moment(), 0f, 0f);
        host.RunUntil(() =>
        {
            if (run.PlayerBike is not { IsAlive: true } bike) return false;
            var now = new Moment(bike.Position.Z, bike.Position.Y, bike.Velocity.Length() * 3.6f, MathF.Asin(bike.Forward.Y) * Vectors.DegreesPerRadian);
            foreach (var (key, _, _) in keys) InputSystem.Keyboard![key] = keys.Any(k => k.Key == key && now.Along >= k.From && now.Along < k.To) ? 1 : 0;
            if (!bike.IsAnyWheelOnGround)
            {
                (seconds, peak) = (seconds + Time.Step, Math.Max(peak, now.Height));
                return false;
            }
            if (seconds > ShortestFlight)
                Console.WriteLine($"{run.GameTime,5:0.0} s  flew from {left} to {now}, {peak - left.Height:0.0} m high, {seconds:0.0} s");
            (left, seconds, peak) = (now, 0, now.Height);
            return run.GameState == GameState.GameOver;
        }, LongestRide);
        Console.WriteLine($"{run.GameState} after {run.GameTime:0.0} s");
    }

    static float Metres(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    readonly record struct Moment(float Along, float Height, float Speed, float Nose)
    {
        public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Along:0.0} m ({Speed:0} km/h, nose {Nose:0}°)");
    }
}
