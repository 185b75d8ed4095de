namespace Brackenride;

/// <summary>
/// The sheet on which all parts of a bike are drawn: it stands on the ground, z runs forward from between the axles, and +x is the side that the camera sees.
/// It is a little larger than life; <see cref="ToBody"/> brings it to the size and place of the bike that is ridden.
/// </summary>
static class BikeDrawing
{
    public const float WheelRadius = 0.30f;

    /// <summary>The body's origin lies so high above the axles, and the axles so far apart.</summary>
    const float BodyAboveAxles = 0.20f;
    const float Wheelbase = 1.40f;

    public static readonly Vector3 RearAxle = new(0, 0.33f, -0.71f);
    public static readonly Vector3 FrontAxle = new(0, 0.33f, 0.76f);
    public static readonly Vector3 SwingArmPivot = new(0, 0.43f, -0.15f);
    public static readonly Vector3 SteeringHead = new(0, 0.95f, 0.33f);
    public static readonly Vector3 ShockTop = new(0, 0.775f, -0.135f);
    public static readonly Vector3 ShockFoot = new(0, 0.455f, -0.275f);
    public static readonly Vector3 ExhaustTip = new(0.171f, 0.773f, -0.78f);
    public static readonly Vector3 Seat = new(0, 0.965f, -0.28f);
    public static readonly Vector3 Grip = new(0.335f, 1.205f, 0.257f);
    public static readonly Vector3 Peg = new(0.205f, 0.404f, -0.13f);

    /// <summary>Along the fork, from the axle up.</summary>
    public static readonly Vector3 ForkUp = new(0, 0.891f, -0.454f);
    public static readonly Vector3 ForkForward = new(0, 0.454f, 0.891f);

    public static readonly float Scale = Wheelbase / (FrontAxle.Z - RearAxle.Z);

    public static readonly Matrix4x4 ToBody =
        Matrix4x4.CreateTranslation(-(FrontAxle + RearAxle) / 2) * Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateTranslation(0, -BodyAboveAxles, 0);

    public static Vector3 InBody(Vector3 drawn) => Vector3.Transform(drawn, ToBody);
}
