namespace Brackenride;

/// <summary>A jump that the rider has pressed for and the bike has not made yet. It goes up from the ground as it was under the wheels at the press.</summary>
readonly record struct Leap(float Time, Vector2 Up)
{
    public static readonly Leap None = new(float.PositiveInfinity, Vector2.UnitY);

    public bool IsPending => !float.IsInfinity(Time);

    public bool IsIn(float time) => time >= Time;

    /// <summary>Shortly before it, wheels that brake or spin would spoil it.</summary>
    public bool IsNear(float time, Throttle throttle) => Time - time < (throttle == Throttle.Brake ? 0.4f : 0.12f);
}
