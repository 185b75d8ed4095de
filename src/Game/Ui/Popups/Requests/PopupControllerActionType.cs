namespace Brackenride;

/// <summary>What somebody wants of the <see cref="PopupController"/>.</summary>
public enum PopupControllerActionType { OpenWithConfirmable = 0, OpenWithCustomContent = 1, CloseTop = 2, CloseAll = 3 }
