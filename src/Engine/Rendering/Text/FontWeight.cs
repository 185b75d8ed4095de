namespace Brackenride.Engine;

/// <summary>How heavy letters are. Display letters are for titles and numbers that matter: heavier still, round at their corners, and leaning.</summary>
public enum FontWeight { Regular, Medium, SemiBold, Bold, Display }
