/*
 * Asks for the top window's end; equality by value lets the controller spot repeats.
 */
namespace Brackenride;

/// <summary>Closes the window on top.</summary>
public sealed record CloseTopRequest(bool InstantClose = false, bool FromCustomContent = false) : IPopupControllerRequest
{
    public PopupControllerActionType ActionType => PopupControllerActionType.CloseTop;
}
