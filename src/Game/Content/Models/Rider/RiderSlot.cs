namespace Brackenride;

/// <summary>The pieces of which a rider's looks are made. Each can be exchanged alone.</summary>
enum RiderSlot { Head, Torso, Legs, Hands, Feet, Figure }
