namespace Brackenride;

/// <summary>Opens a window with a page of its own in it.</summary>
/// <param name="OverrideTitle">Takes the place of the usual title, unless it is empty.</param>
/// <param name="OnContentCreated">Hands the content what it is to show.</param>
public sealed record OpenCustomContentRequest(CustomContentType CustomContentType, string? OverrideTitle = null,
    Action<BaseCustomContent>? OnContentCreated = null) : IPopupControllerRequest
{
    public PopupControllerActionType ActionType => PopupControllerActionType.OpenWithCustomContent;
}
