namespace Brackenride;

/// <summary>Something loose that a bike can run into: it may hurt the rider, and it may wait for a touch before it starts to move.</summary>
public interface ILooseObject
{
    bool ShouldKillPlayer { get; }

    void OnBikeTouch();
}
