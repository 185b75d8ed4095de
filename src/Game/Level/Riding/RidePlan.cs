namespace Brackenride;

enum Throttle { Gas, Roll, Brake }

/// <summary>What a scripted rider thinks of doing: first this, then ride on at a speed.</summary>
readonly record struct RidePlan(Throttle First, float Speed, bool StopsAfterLanding = false, float JumpPlace = float.NaN)
{
    public bool Jumps => !float.IsNaN(JumpPlace);
}
