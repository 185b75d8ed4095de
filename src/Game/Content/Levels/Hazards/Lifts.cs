using Ease = Brackenride.EasingFunction.Ease;

namespace Brackenride;

/// <summary>Decks that take the bike somewhere, and back again for the next one.</summary>
public static class Lifts
{
    /// <summary>Between a deck that moves and the track.</summary>
    const float Clearance = 0.12f;

    /// <summary>Below a pier's surface: a bike that a deck has pushed into the pier would hang there for good.</summary>
    const float InsidePier = 0.3f;

    /// <summary>Who rides off a lift too early must not go on below the track.</summary>
    const float PitBehind = 12;

    /// <summary>Goes up, or down, with the bike on it. The track goes on where it arrives.</summary>
    public static Course Lift(this Course course, float rise, float seconds, float length = 6)
    {
        var from = course.Here;
        course.Gap(length + 2 * Clearance, rise);
        if (rise > 0) course.Put("Below", course.Here with { Y = from.Y } + new Vector3(0, 0, PitBehind / 2),
            static pit => Pits.Build(pit, LooseParts.DeckWidth + 2, PitBehind));
        return course.Put("Lift", from + new Vector3(0, 0, length / 2 + Clearance), lift =>
        {
            lift.ShowPainted($"Lift mast {length} {rise}", () => LiftModel.BuildMast(length, rise));
            var platform = AddPlatform(lift, length, new Vector3(0, rise, 0), seconds);
            platform.ReverseAfterExiting = true;
            // All of its way and a little beyond: the lift waits until the last bit of the bike has left it.
            const float beyond = 2, boarding = 2;
            lift.AddComponent<BoxCollider>(c => (c.IsTrigger, c.Size, c.Center) =
                (true, new Vector3(LooseParts.DeckWidth, MathF.Abs(rise) + 3, length + beyond - boarding),
                    new Vector3(0, rise / 2 + 1.5f, (beyond + boarding) / 2)));
        });
    }

    /// <summary>Swings to and fro over a gap all by itself. Who comes too early waits.</summary>
    /// <param name="headStart">Seconds of its beat that are over when the run's clock starts: it should come while a quick rider does.</param>
    public static Course Shuttle(this Course course, float travel, float seconds, float length = 6, float headStart = 0)
    {
        var from = course.Here;
        course.Gap(length + travel + 2 * Clearance);
        course.Put("Inside pier", course.Here + new Vector3(0, -InsidePier, PitBehind / 2), static pit => Pits.Build(pit, LooseParts.DeckWidth + 2, PitBehind));
        return course.Put("Shuttle", from + new Vector3(0, 0, length / 2 + Clearance), shuttle =>
        {
            shuttle.ShowPainted($"Ferry rail {length} {travel}", () => LiftModel.BuildRail(length, travel));
            var platform = AddPlatform(shuttle, length, new Vector3(0, 0, travel), seconds);
            (platform.StartImmediately, platform.IsLooping, platform.HeadStart) = (true, true, headStart);
        });
    }

    static MovingPlatform AddPlatform(SceneObject holder, float length, Vector3 way, float seconds)
    {
        var deck = holder.AddDeck(length);
        deck.AddCarrier(length);
        deck.ShowPainted($"Carriage {length}", () => LiftModel.BuildCarriage(length));
        var end = new SceneObject("End", holder.Transform);
        end.Transform.LocalPosition = way;
        return holder.AddComponent<MovingPlatform>(p =>
        {
            (p.StartTransform, p.EndTransform, p.TimePeriod, p.Easing, p.EasingBackward) =
                (deck.Transform, end.Transform, seconds, Ease.EaseInOutSine, Ease.EaseInOutSine);
            (p.StartClip, p.MovingClip, p.EndClip) = (SoundLibrary.Get("platform-start"), SoundLibrary.Get("platform-move"), SoundLibrary.Get("platform-stop"));
        });
    }
}
