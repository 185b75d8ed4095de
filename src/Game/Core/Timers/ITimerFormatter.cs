namespace Brackenride;

/// <summary>Writes a time for a label.</summary>
public interface ITimerFormatter
{
    string Format(TimeSpan time);
}
