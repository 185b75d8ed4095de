namespace Brackenride;

/// <summary>Decks that are there and gone again, to a beat.</summary>
public static class BlinkingDecks
{
    /// <param name="delay">Seconds: later ones begin later, so that a rider can follow the beat.</param>
    public static Course BlinkingDeck(this Course course, float length = 7, float on = 2, float off = 1.5f, float delay = 0, float gap = 1)
    {
        var from = course.Here;
        course.Gap(length + 2 * gap);
        return course.Put("Blinking deck", from + new Vector3(0, 0, gap + length / 2), holder => Build(holder, length, on, off, delay, isOverTrack: false));
    }

    /// <summary>The same thing in the way: breast-high over the track, so that one gets through while it is away.</summary>
    public static Course BlinkingBar(this Course course, float on = 1.5f, float off = 2, float delay = 0)
    {
        const float height = 0.95f, length = 1.5f;
        return course.Put("Blinking bar", course.Here + new Vector3(0, height, length / 2), holder => Build(holder, length, on, off, delay, isOverTrack: true));
    }

    static void Build(SceneObject holder, float length, float on, float off, float delay, bool isOverTrack)
    {
        holder.ShowPainted($"Blink frame {length} {isOverTrack}", () => BlinkFrameModel.Build(length, LooseParts.DeckWidth, isOverTrack));
        var deck = holder.AddDeck(length);
        deck.AddComponent<SoundOnEnable>(static s => s.Clip = SoundLibrary.Get("platform-stop"));
        holder.AddComponent<ActivateObjectTimer>(t => (t.activeObjects, t.timeOn, t.timeOff, t.startDelay) = ([deck], on, off, delay));
    }
}
