namespace Brackenride.Engine;

/// <summary>What the clips of one animator change on its object and below.</summary>
sealed class AnimatedParts(Transform root)
{
    readonly List<AnimatedValue> _values = [];

    /// <summary>Finds what a clip changes, track by track. How that is now counts as at rest.</summary>
    public AnimatedValue?[] Bind(AnimationClip clip)
    {
        var values = new AnimatedValue?[clip.Tracks.Count];
        for (var i = 0; i < values.Length; i++)
        {
            var track = clip.Tracks[i];
            if (Find(track.Part) is { } part) values[i] = ValueOf(part.SceneObject, track);
            else Log.Warning($"The clip '{clip.Name}' moves '{track.Part}', which '{root.SceneObject}' doesn't have.");
        }
        return values;
    }

    /// <summary>Notes from where the next blend begins.</summary>
    public void Leave()
    {
        foreach (var value in _values) value.Leave();
    }

    public void Show(AnimationClip clip, AnimatedValue?[] values, float time, float share)
    {
        foreach (var value in _values) value.Rest();
        for (var i = 0; i < values.Length; i++) values[i]?.Aim(clip.Tracks[i], time);
        Show(share);
    }

    public void PutToRest()
    {
        foreach (var value in _values) value.Rest();
        Show(1);
    }

    /// <summary>Showing a part may wake somebody who starts another clip, and that may have parts of its own.</summary>
    void Show(float share)
    {
        for (var i = 0; i < _values.Count; i++)
            if (!_values[i].IsGone) _values[i].Show(share);
    }

    AnimatedValue ValueOf(SceneObject part, ClipTrack track)
    {
        foreach (var known in _values)
            if (known.IsOf(part, track)) return known;
        var value = AnimatedValue.Of(part, track);
        // The very first clip may blend in too.
        value.Leave();
        _values.Add(value);
        return value;
    }

    /// <summary>A name is looked for at any depth; "Row/Icon" is the icon of that row.</summary>
    Transform? Find(string path)
    {
        Transform? part = root;
        foreach (var name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
            if (part is not null) part = Search(part, name);
        return part;
    }

    static Transform? Search(Transform below, string name)
    {
        for (var i = 0; i < below.ChildCount; i++)
        {
            var child = below.GetChild(i);
            if (child.Name == name) return child;
            if (Search(child, name) is { } found) return found;
        }
        return null;
    }
}
