namespace Brackenride;

/// <summary>A note: when it starts and how long it lasts, in sixteenths, and its pitch in half tones.</summary>
public readonly record struct Note(double At, double Length, int Pitch, double Force = 0.8);
