namespace Brackenride;

/// <summary>The bikes by the numbers under which saves, drives and rewards know them.</summary>
public enum Bike { Null, DirtBike, Trial, RoyalEnfield, Monkey, Motocross, VRod, Phantom, Scythe, Chopper, Ombra }
