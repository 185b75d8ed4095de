namespace Brackenride;

/// <summary>Asks the player something, or tells him.</summary>
public sealed record OpenConfirmableRequest(Confirmable Confirmable) : IPopupControllerRequest
{
    public PopupControllerActionType ActionType => PopupControllerActionType.OpenWithConfirmable;
}
