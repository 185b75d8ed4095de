namespace Brackenride.Engine;

/// <summary>The mixing desk: groups of sources, and the controls by which the game's settings reach them.</summary>
public sealed class AudioMixer
{
    readonly Dictionary<string, (AudioMixerGroup Group, bool IsPitch)> _parameters = [];

    public AudioMixerGroup AddGroup(string name, AudioMixerGroup? parent = null) => new(this, name, parent);

    /// <summary>Names the group's volume, in decibels.</summary>
    public void ExposeVolume(string parameter, AudioMixerGroup group) => _parameters.Add(parameter, (group, false));

    /// <summary>Names the group's pitch, as a factor.</summary>
    public void ExposePitch(string parameter, AudioMixerGroup group) => _parameters.Add(parameter, (group, true));

    public void SetFloat(string parameter, float value)
    {
        if (!_parameters.TryGetValue(parameter, out var target)) Log.Error($"The mixer has no parameter '{parameter}'.");
        else if (target.IsPitch) target.Group.Pitch = value;
        else target.Group.Decibels = value;
    }

    public float GetFloat(string parameter)
    {
        var (group, isPitch) = _parameters[parameter];
        return isPitch ? group.Pitch : group.Decibels;
    }
}
