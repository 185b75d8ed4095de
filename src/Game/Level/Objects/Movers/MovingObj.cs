/*
 * Slides along local Z from wherever it is when enabled to Goal, then switches its object off.
 */
namespace Brackenride;

/// <summary>Something that passes by once and is gone.</summary>
public sealed class MovingObj : Component
{
    const float Goal = 60, Seconds = 6;

    protected override void OnEnable() => StartRoutine(PassBy());

    IEnumerator<Wait?> PassBy()
    {
        var start = Transform.LocalPosition.Z;
        for (var time = 0f; time < Seconds; time += Time.Delta)
        {
            Transform.LocalPosition = Transform.LocalPosition with { Z = float.Lerp(start, Goal, time / Seconds) };
            yield return null;
        }
        // The loop ends before a share of 1 is drawn, so the last bit is set here.
        Transform.LocalPosition = Transform.LocalPosition with { Z = Goal };
        SceneObject.SetActive(false);
    }
}
