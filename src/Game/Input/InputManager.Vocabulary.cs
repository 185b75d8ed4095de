namespace Brackenride;

public sealed partial class InputManager
{
    /// <summary>The inputs that buttons and key hints name.</summary>
    public enum InputType
    {
        none = 0,
        moveGas = 1,
        moveBrake = 2,
        rotateLeft = 3,
        rotateRight = 4,
        jump = 5,
        accept = 6,
        decline = 7,
        pageLeft = 8,
        pageRight = 9,
        navigation = 10,
        secondaryAction = 11,
        bonusAction = 12,
        pageLeftSecondary = 13,
        pageRightSecondary = 14,
        pause = 15,
        checkpoint = 16,
        restart = 17,
    }

    /// <summary>Riding, or menus and result pages.</summary>
    public enum InputMapType { Core = 0, UI = 1 }

    /// <summary>Makes the callback the only handler of the input's event; whoever listened before no longer does.</summary>
    public void SubscribeToActionFromInputType(InputType type, Action callback)
    {
        if (EventOf(type) is not { } listeners) return;
        listeners.Clear();
        listeners.Add(callback);
    }

    public void DeSubscribeToActionFromInputType(InputType type, Action callback) => EventOf(type)?.Remove(callback);

    /// <summary>Jump stays: it belongs to the ride, never to a button.</summary>
    public void DesubcribeFromEverything(Action callback)
    {
        for (var type = InputType.accept; type <= InputType.restart; type++) EventOf(type)?.Remove(callback);
    }

    Listeners? EventOf(InputType type) => type switch
    {
        InputType.accept => _accept,
        InputType.decline => _decline,
        InputType.pageLeft => _pageLeft,
        InputType.pageRight => _pageRight,
        InputType.secondaryAction => _secondaryAction,
        InputType.bonusAction => _bonusAction,
        InputType.pageLeftSecondary => _pageLeftSecondary,
        InputType.pageRightSecondary => _pageRightSecondary,
        InputType.pause => _pause,
        InputType.checkpoint => _checkPoint,
        InputType.restart => _restart,
        _ => null,
    };
}
