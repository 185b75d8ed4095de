namespace Brackenride;

/// <summary>A pile to ride through: the crates fly, and lie in their places again after a respawn.</summary>
public static class Crates
{
    const float Size = 0.7f;

    /// <param name="ahead">Metres from here to the pile's foot.</param>
    public static Course CratePile(this Course course, float ahead, int rows = 3) => course.Put("Crates", course.Here + new Vector3(0, 0, ahead), pile =>
    {
        for (var row = 0; row < rows; row++)
            for (var i = 0; i < rows - row; i++)
                AddCrate(pile, new Vector3((i - (rows - row - 1) / 2f) * (Size + 0.03f), (row + 0.5f) * Size, 0));
    });

    static void AddCrate(SceneObject pile, Vector3 place)
    {
        var crate = new SceneObject("Crate", pile.Transform);
        crate.Transform.LocalPosition = place;
        crate.ShowCrate(Size);
        crate.AddComponent<BoxCollider>(static c => c.Size = new Vector3(Size));
        crate.AddComponent<Rigidbody>(static b => b.Mass = 6);
        crate.AddComponent<PhysicsObject>(
            static o => (o.WaitForBikeTouch, o.LimitPosition, o.LimitRotation, o.ShouldKillPlayer) = (false, false, false, false));
        crate.AddComponent<KnockSound>(static k => k.Clips = SoundLibrary.GetTakes("land-wood-soft"));
    }
}
