namespace Brackenride;

/// <summary>Stretches between walls of rock: a high one behind the track, and in front of it the rim of the other, over which one looks in.</summary>
public static class Gorges
{
    /// <summary>Metres behind the track that the rock fills.</summary>
    const float Nearest = 7, Farthest = 34;

    /// <summary>From a place ahead on the track runs through a gorge, whatever it does there.</summary>
    public static Course Gorge(this Course course, float length, float ahead = 0)
    {
        var gorge = new GorgeStretch(course.Here.Z + ahead, course.Here.Z + ahead + length);
        course.Note<List<GorgeStretch>>().Add(gorge);
        course.Note<List<OtherGround>>().Add(new OtherGround(gorge.From, gorge.To, Nearest, Farthest));
        return course;
    }
}
