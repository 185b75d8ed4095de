namespace Brackenride;

/// <summary>What falls before the camera.</summary>
public enum CameraEffect { None = 0, Snow = 1 }
