namespace Brackenride.Engine;

/// <summary>A key or button that is looked at once a frame. A press that is shorter than a frame counts for a whole one.</summary>
struct PolledButton
{
    bool _isOwed;

    public bool IsDown { get; private set; }

    /// <param name="wasPressed">Whether it went down since the last time, even if it is up again.</param>
    public void Update(bool isDown, bool wasPressed)
    {
        var wants = isDown || wasPressed || _isOwed;
        // Pressed anew within one frame: it has to be seen to come up first.
        _isOwed = IsDown && wasPressed;
        IsDown = wants && !_isOwed;
    }
}
