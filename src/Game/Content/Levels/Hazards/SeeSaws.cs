namespace Brackenride;

/// <summary>A long deck that tips over under the bike. Slow is quick here: at speed it is a kicker.</summary>
public static class SeeSaws
{
    /// <summary>Wheels should not feel its edge.</summary>
    const float Thickness = 0.08f;

    /// <summary>How far behind the axle its weight lies, so that it always comes back to the next rider.</summary>
    const float Overweight = 0.4f;

    /// <param name="pivot">Metres from the ground to the axle.</param>
    public static Course SeeSaw(this Course course, float length = 8, float pivot = 1)
    {
        var from = course.Here;
        // Its near end lies on the track, so that nobody rides into an edge.
        var tilt = MathF.Asin(Math.Clamp(pivot / (length / 2), 0, 0.9f)) * Vectors.DegreesPerRadian;
        course.Flat(length + 4);
        return course.Put("See-saw", from + new Vector3(0, pivot + Thickness, 2 + length / 2), saw =>
        {
            saw.ShowPainted($"See-saw stand {pivot}", () => SeeSawStandModel.Build(pivot + Thickness));
            var board = saw.AddDeck(length, thickness: Thickness);
            board.Transform.LocalRotation = Rotations.Euler(-tilt, 0, 0);
            board.AddComponent<Rigidbody>(static b => (b.Mass, b.CenterOfMass) = (50, new Vector3(0, -Thickness / 2, -Overweight)));
            board.AddComponent<KnockSound>(static k => k.Clips = SoundLibrary.GetTakes("land-wood-hard"));
            board.AddComponent<PhysicsObject>(o =>
            {
                (o.FreezePosition, o.ShouldKillPlayer) = (true, false);
                (o.RotationAxis.UseMaxAngle, o.RotationAxis.MaxAngle) = (true, 2 * tilt);
            });
        });
    }
}
