namespace Brackenride.Engine;

/// <summary>The classes of input devices that the game tells apart.</summary>
public enum DeviceKind { Keyboard, Mouse, Touchscreen, Gamepad, PlayStationGamepad, XboxGamepad }
