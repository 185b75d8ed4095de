/*
 * Waits its turn in the PopupController's queue, then empties the stack without any motion.
 */
namespace Brackenride;

/// <summary>Closes all windows at once.</summary>
public sealed record CloseAllRequest(bool FromCustomContent = false) : IPopupControllerRequest
{
    public PopupControllerActionType ActionType => PopupControllerActionType.CloseAll;

    public bool InstantClose => true;
}
