namespace Brackenride;

/// <summary>Marks a child that stays when its siblings are cleared away.</summary>
public sealed class DontDestroyChildren : Component;
