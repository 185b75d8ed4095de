namespace Brackenride;

/// <summary>A builder of track or ground. The level opens once all of its builders are done.</summary>
public interface ICreatable
{
    bool IsCreated { get; set; }

    /// <summary>Called when a level is prepared for storage, never during play.</summary>
    void OnBake();
}
