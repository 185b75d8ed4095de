namespace Brackenride;

/// <summary>Things that stand on the ground beside the track, in one chosen place. Most of what is there comes by itself.</summary>
public static class Props
{
    /// <param name="aside">Metres to the right of the track; less than 0 is behind it, as the camera sees it.
    /// In front of it only low things leave the view free.</param>
    /// <param name="ahead">Metres from here; less than 0 is behind.</param>
    /// <param name="size">1 for as large as such things usually are.</param>
    public static Course Prop(this Course course, PropKind kind, float aside, float ahead = 0, float size = 1)
    {
        course.Note<List<PlacedProp>>().Add(new PlacedProp(kind, aside, course.Here.Z + ahead, size));
        return course;
    }
}
