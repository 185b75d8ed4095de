namespace Brackenride;

/// <summary>A part of a piece: its chords, and how much louder or softer the band plays it, in decibels.</summary>
public sealed record Part(string Name, string Chords, double Decibels = 0);
