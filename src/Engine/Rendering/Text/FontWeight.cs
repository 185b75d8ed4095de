namespace Brackenride.Engine;

/// <summary>How heavy letters are.</summary>
public enum FontWeight { Regular, Medium, SemiBold, Bold }
