namespace Brackenride;

/// <summary>Switches off what has faded away, and on again what comes back. The first group stays off as long as the second covers it.</summary>
public sealed class CanvasGroupEnabler : Component
{
    public List<CanvasGroup> AffectedGroups = [];

    protected override void OnLateUpdate()
    {
        var isCovered = AffectedGroups.Count > 1 && AffectedGroups[1] is { Alpha: 1, SceneObject.IsSwitchedOn: true };
        for (var i = 0; i < AffectedGroups.Count; i++)
        {
            var group = AffectedGroups[i];
            var isWanted = group.Alpha > 0 && !(i == 0 && isCovered && group.Alpha == 1 && !group.SceneObject.IsSwitchedOn);
            if (group.SceneObject.IsSwitchedOn != isWanted) group.SceneObject.SetActive(isWanted);
        }
    }
}
