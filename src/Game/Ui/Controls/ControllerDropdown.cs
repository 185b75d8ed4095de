namespace Brackenride;

/// <summary>
/// A dropdown that is as handy with a pad as with a mouse: whatever is selected in its open list stands in the middle, with neighbours on both sides.
/// </summary>
public sealed class ControllerDropdown : ChoiceField
{
    /// <summary>For whatever else may close the list.</summary>
    public void OnClosed() => Close();

    protected override void OnCreate() => List.SceneObject.GetComponentInChildren<ScrollView>(includeInactive: true)?.RevealMargin = float.PositiveInfinity;
}
