namespace Brackenride;

public static class Checkpoints
{
    /// <summary>Stands where the track has got to. Give it level ground and a run-up for what follows.</summary>
    public static Course Checkpoint(this Course course)
    {
        var number = ++course.Note<Count>().Value;
        return course.Put("Checkpoint", course.Here, post => Build(post, number));
    }

    static void Build(SceneObject post, int number)
    {
        post.Tag = "checkpoint";
        var theme = post.Transform.GetComponentInParent<LevelMetaData>(includeInactive: true)!.Theme;
        Gate.BuildCheckpoint(post, number, TrackLook.Of(theme).Boards);
        post.AddGateTrigger();
    }

    sealed class Count
    {
        public int Value;
    }
}
