namespace Brackenride;

/// <summary>
/// What the player wants of the bike, whether he says it with the buttons on the screen, with keys or with a pad.
/// Once a versus race is over it answers nothing.
/// </summary>
public static class BikeInputWrapper
{
    /// <summary>How far an axis must go to count as pressed.</summary>
    const float Pressed = 0.5f;

    /// <summary>Jump was pressed since the ride's page was entered or last reset.</summary>
    public static bool HasJumped { get; set; }

    public static bool IsGameOver => LevelController.Instance is { IsVersusLevel: true, GameState: GameState.GameOver };

    public static bool IsPressingGas => !IsGameOver && (Page is { IsGasDown: true } || Move > Pressed);

    public static bool IsPressingBrake => !IsGameOver && (Page is { IsBrakeDown: true } || Move < -Pressed);

    public static float GetGasInput => IsGameOver ? 0 : Page switch
    {
        { IsGasDown: true } => 1,
        { IsBrakeDown: true } => -1,
        _ => Move,
    };

    public static bool GetIsPressingFlipForward => !IsGameOver && (Page is { IsFlipForwardDown: true } || Rotate > Pressed);

    public static bool GetIsPressingFlipBackward => !IsGameOver && (Page is { IsFlipBackwardDown: true } || Rotate < -Pressed);

    public static float GetFlipInput => IsGameOver ? 0 : Page switch
    {
        { IsFlipBackwardDown: true } => -1,
        { IsFlipForwardDown: true } => 1,
        _ => Rotate,
    };

    public static bool GetIsPressingFlip => GetIsPressingFlipBackward || GetIsPressingFlipForward;

    /// <summary>Jump isn't among them: the run starts through <see cref="HasJumped"/>.</summary>
    public static bool IsAnyInputDown => IsPressingGas || IsPressingBrake || GetIsPressingFlipForward || GetIsPressingFlipBackward;

    static InGameUI_On? Page => InGameUIController.Instance?.GetUI<InGameUI_On>();

    static float Move => InputManager.Instance?.MoveInput ?? 0;

    static float Rotate => InputManager.Instance?.RotateInput ?? 0;

    public static bool GetIsPressingJump()
    {
        if (IsGameOver) return false;
        HasJumped = true;
        return Page is { IsJumpDown: true };
    }
}
