namespace Brackenride;

/// <summary>A pick-up that a wheel takes by rolling over it.</summary>
public interface ICollectible
{
    /// <summary>Called for as long as a wheel touches the pick-up; only the first call counts.</summary>
    void CollectCollectible();
}
