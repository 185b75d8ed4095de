namespace Brackenride.Engine;

/// <summary>What becomes of an action. It waits whenever there is nothing to tell.</summary>
public enum InputPhase { Waiting, Started, Performed, Canceled }
