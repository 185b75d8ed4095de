namespace Brackenride;

// For those who follow all that the player does, such as a picture of his keys.
public sealed partial class InputActions
{
    /// <summary>Hears of the actions of riding.</summary>
    public interface ICoreActions
    {
        void OnMovement(InputAction action);
        void OnRotate(InputAction action);
        void OnJump(InputAction action);
        void OnPause(InputAction action);
        void OnCheckpoint(InputAction action);
        void OnRestart(InputAction action);
    }

    /// <summary>Hears of the actions of menus and result pages.</summary>
    public interface IUIActions
    {
        void OnAccept(InputAction action);
        void OnDecline(InputAction action);
        void OnPageLeft(InputAction action);
        void OnPageRight(InputAction action);
        void OnNavigation(InputAction action);
        void OnSecondaryAction(InputAction action);
        void OnBonusAction(InputAction action);
        void OnPageLeftSecondary(InputAction action);
        void OnPageRightSecondary(InputAction action);
        void OnAlternateNavigation(InputAction action);
    }
}
