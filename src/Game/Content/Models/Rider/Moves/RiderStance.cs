namespace Brackenride;

/// <summary>
/// How a rider stands on his own feet: the places of his feet and hands as seen from the ground below him, the turns of both in degrees,
/// and how he holds back and head. A new stance says what is different from another.
/// </summary>
sealed record RiderStance
{
    public Vector3 Hips { get; init; } = new(0.035f, 0.925f, 0);

    /// <summary>Degrees forward, to his right, and over to his right.</summary>
    public Vector3 Back { get; init; } = new(1, 0, -2);

    /// <summary>Degrees up and to his right.</summary>
    public Vector3 Look { get; init; } = new(2, 0, 0);

    public Vector3 LeftFoot { get; init; } = new(-0.17f, 0, 0.10f);
    public Vector3 RightFoot { get; init; } = new(0.12f, 0, -0.03f);
    public Vector3 LeftFootTurn { get; init; } = new(0, -24, 0);
    public Vector3 RightFootTurn { get; init; } = new(0, 14, 0);

    public Vector3 LeftHand { get; init; } = new(-0.275f, 0.80f, 0.07f);
    public Vector3 LeftHandTurn { get; init; } = new(80, -18, 0);
    public Vector3 RightHand { get; init; } = new(0.185f, 0.985f, 0);
    public Vector3 RightHandTurn { get; init; } = new(0, -105, -90);
}
