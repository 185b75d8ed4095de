namespace Brackenride;

/// <summary>After each frame's updates: what moves the bike's visible parts, then the rider who holds on to them, then his clothes.</summary>
static class RiderOrder
{
    public const int Rig = 50;
    public const int Skin = 60;
}
