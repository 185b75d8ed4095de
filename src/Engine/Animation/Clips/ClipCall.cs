namespace Brackenride.Engine;

/// <summary>What a clip calls on its way.</summary>
readonly record struct ClipCall(float Time, Action<Animator> Run);
