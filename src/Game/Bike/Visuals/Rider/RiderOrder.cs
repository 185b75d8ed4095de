namespace Brackenride;

/// <summary>
/// After each frame's updates: the bike's moving parts, what they do to the rider, how he leans,
/// where that puts his joints, then his clothes, and last how all of it leans into a bend.
/// </summary>
static class RiderOrder
{
    public const int MovingParts = 10;
    public const int Bounce = 20;
    public const int Lean = 30;
    public const int Rig = 50;
    public const int Skin = 60;
    public const int Tilt = 70;
}
