namespace Brackenride.Engine;

/// <summary>One way in which a thing can ring: its frequency, the seconds in which it dies away by 60 dB, its share.</summary>
public readonly record struct Resonance(double Hz, double Decay, double Gain);
