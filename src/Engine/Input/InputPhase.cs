namespace Brackenride.Engine;

/// <summary>What can happen to an action.</summary>
public enum InputPhase { Started, Performed, Canceled }
