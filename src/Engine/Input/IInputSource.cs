namespace Brackenride.Engine;

/// <summary>Brings the state of real devices into the input system, once a frame.</summary>
public interface IInputSource
{
    void Poll();
}
