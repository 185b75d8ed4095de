namespace Brackenride;

/// <summary>One thing for the <see cref="PopupController"/> to do. Only what concerns its kind is answered.</summary>
public interface IPopupControllerRequest
{
    PopupControllerActionType ActionType { get; }

    Confirmable? Confirmable => null;

    CustomContentType CustomContentType => CustomContentType.None;

    string? OverrideTitle => null;

    Action<BaseCustomContent>? OnContentCreated => null;

    bool InstantClose => false;

    bool FromCustomContent => false;
}
