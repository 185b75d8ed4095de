namespace Brackenride;

/// <summary>What a <see cref="TweenStateAnimator"/> does: its part is there, is away, comes or goes.</summary>
public enum TweenStatePhase { Idle = 0, IdleHidden = 1, Appear = 2, Disappear = 3 }
