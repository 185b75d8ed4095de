namespace Brackenride;

/// <summary>A place where the ground ends, begins or jumps to another height.</summary>
readonly record struct GroundBreak(float Place, GroundSample Before, GroundSample After)
{
    /// <summary>How much higher it goes on; no ground counts as none.</summary>
    public float StepUp => Before.IsThere && After.IsThere ? After.Height - Before.Height : 0;
}
