namespace Brackenride;

/// <summary>What a virtual camera is for, from which its priority follows.</summary>
public enum VirtualCameraType { Start = 0, Car = 1, CameraZone = 2, Death = 3, Goal = 4 }
