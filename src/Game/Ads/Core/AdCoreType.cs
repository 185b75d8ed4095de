namespace Brackenride;

/// <summary>The kinds of ad core. The number stands in the name of the remote text that configures it.</summary>
public enum AdCoreType { Core0, Core1, Core2, Core3 }
