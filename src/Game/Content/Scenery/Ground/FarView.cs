namespace Brackenride;

/// <summary>Metres along the track that the camera sees from farther away than usual: how much farther, and how far above the bike it looks.</summary>
sealed record FarView(float From, float To, float Farther, float LookUp)
{
    /// <summary>The camera takes a second to get there, and sees what lies ahead on its way.</summary>
    const float Late = 14;

    public bool Covers(float along) => along > From + Late && along < To;
}
