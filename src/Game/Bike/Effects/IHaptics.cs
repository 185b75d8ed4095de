namespace Brackenride;

/// <summary>The part of a device that can be felt in the hands.</summary>
interface IHaptics
{
    bool IsOn { set; }

    /// <summary>One medium knock.</summary>
    void Impact();
}
