using System.Diagnostics.CodeAnalysis;

namespace Brackenride.Engine;

/// <summary>Tells what is still there from what was destroyed.</summary>
public static class EngineObjectLife
{
    /// <summary>The test for every reference that was kept: what was destroyed counts as absent.</summary>
    public static bool Exists([NotNullWhen(true)] this EngineObject? target) => target is { IsDestroyed: false };

    /// <summary>The object itself, or null once it was destroyed, so that <c>?.</c> and <c>??</c> do the right thing.</summary>
    public static T? IfExists<T>(this T? target) where T : EngineObject => target is { IsDestroyed: false } ? target : null;
}
