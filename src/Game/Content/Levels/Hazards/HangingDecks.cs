namespace Brackenride;

/// <summary>Decks that hang between two cables, one behind the other: each goes down and tips a little under the bike, the more the slower it comes.</summary>
public static class HangingDecks
{
    const float Apart = 0.3f, Mass = 90;

    /// <summary>N/m, and metres to either side of where a deck hangs at rest.</summary>
    const float Firmness = 5500, Deepest = 0.7f;

    /// <summary>N m for each radian, and degrees.</summary>
    const float Steadiness = 9000, MostTilt = 7;

    public static Course HangingDeck(this Course course, int count = 4, float length = 5)
    {
        var whole = count * (length + Apart);
        course.Put("Hanging cables", course.Here, cables => cables.ShowBridgeCables(whole));
        for (var i = 0; i < count; i++)
        {
            var from = course.Here;
            course.Gap(length + Apart, depth: Deepest + 1);
            course.Put("Hanging deck", from + new Vector3(0, 0, (length + Apart) / 2), place =>
            {
                var deck = place.AddDeck(length);
                deck.AddComponent<Rigidbody>(static b => b.Mass = Mass);
                deck.AddComponent<KnockSound>(static k => k.Clips = SoundLibrary.GetTakes("land-wood-hard"));
                deck.AddComponent<PhysicsObject>(static o =>
                {
                    (o.MovingAxis.MoveAmount, o.MovingAxis.UseSpring, o.MovingAxis.SpringForce) = (Deepest, true, Firmness);
                    (o.RotationAxis.MaxAngle, o.RotationAxis.UseSpring, o.RotationAxis.SpringForce, o.ShouldKillPlayer) = (MostTilt, true, Steadiness, false);
                });
            });
        }
        return course;
    }
}
