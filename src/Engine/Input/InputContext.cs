namespace Brackenride.Engine;

/// <summary>What a handler of an action learns: which action, and what happened to it.</summary>
public readonly record struct InputContext(InputAction Action, InputPhase Phase);
