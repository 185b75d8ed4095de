namespace Brackenride;

/// <summary>Keeps the lower half of the fork on the wheel that the player sees.</summary>
public sealed class FrontFork : SuspensionPart
{
    /// <summary>Beyond it an offset counts as pointing the other way.</summary>
    const float LargestAngleAhead = 45;

    public Wheel Wheel = null!;

    float _frontForkUpOffset;
    float _frontForkForwardOffset;

    protected override void OnCreate()
    {
        var way = Transform.Position - Wheel.Transform.Position;
        _frontForkUpOffset = GetDirectionOffset(way, Wheel.Transform.Up);
        _frontForkForwardOffset = GetDirectionOffset(way, Wheel.Transform.Forward);
    }

    protected override void OnUpdate() => Transform.Position =
        Wheel.VisualPosition + Wheel.Transform.Up * _frontForkUpOffset + Wheel.Transform.Forward * _frontForkForwardOffset;

    internal static float GetDirectionOffset(Vector3 way, Vector3 direction)
    {
        var length = Vectors.Project(way, direction).Length();
        return Vectors.Angle(way, direction) < LargestAngleAhead ? length : -length;
    }
}
