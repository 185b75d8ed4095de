namespace Brackenride;

/// <summary>Turns the decks of a course into ramps, wooden and steel ones by turns.</summary>
static class DeckBuilder
{
    const float GroundBelowTrack = 2.5f;

    public static void Build(Course course, Theme theme, Transform level)
    {
        var ground = course.LowestEdge - GroundBelowTrack;
        for (var i = 0; i < course.Decks.Count; i++)
        {
            var deck = course.Decks[i];
            TrackBuilder.Build(new TrackPiece(deck.Start, deck.Length, deck.Profile)
            {
                Theme = theme, GroundHeight = ground, Support = i % 2 == 0 ? TrackSupport.Trestles : TrackSupport.Girders,
            }, level);
        }
    }
}
