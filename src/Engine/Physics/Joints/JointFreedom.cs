namespace Brackenride.Engine;

/// <summary>How far a joint lets its body move in one respect.</summary>
public enum JointFreedom
{
    None,

    /// <summary>Along or about its axis, as far as the limit.</summary>
    Limited,

    /// <summary>Along or about its axis without a limit.</summary>
    OneAxis,

    /// <summary>Every way.</summary>
    All,
}
