namespace Brackenride;

/// <summary>What <see cref="DemoPoolManager"/> hands out.</summary>
public sealed class DemoItemPool : Component;
