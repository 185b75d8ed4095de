/*
 * Plays one movement at a time as a routine that poses the box anew each frame from a formula or a
 * curve over time. Appear, Click and Open each start one through Move. At set moments the routines
 * call BoxCeremonyAnimations, which passes them on to BoxCeremonyManager, and that calls Show here
 * to swap the visible model. So the manager decides what the box is, and this class when it shows.
 */
namespace Brackenride;

/// <summary>The box of a ceremony, and how it moves: it drops in, hops when it is tapped, and opens.</summary>
public sealed class RewardBox : Component
{
    const float Gravity = 16;
    const float DropHeight = 4;
    const float LidAngle = 112;

    /// <summary>Seconds into the hop at which the box turns into a better one, and at which it is heard.</summary>
    const float TurnAt = 0.22f, SoundAt = 0.44f;

    /// <summary>Seconds until the lid is up.</summary>
    const float OpenAt = 0.45f;

    static readonly AnimationCurve _hop = AnimationCurve.Smooth((0, 0), (0.08f, -0.05f), (0.26f, 0.55f), (SoundAt, 0), (0.54f, -0.05f), (0.66f, 0));
    static readonly AnimationCurve _shake = AnimationCurve.Smooth((0, 0), (0.12f, -9), (0.24f, 9), (0.36f, -6), (SoundAt, 0));
    static readonly AnimationCurve _squash = AnimationCurve.Smooth((0, 0), (0.07f, -0.16f), (0.18f, 0.07f), (0.3f, 0));
    static readonly AnimationCurve _lid = AnimationCurve.Smooth((0, 0), (0.22f, 7), (0.32f, 0), (OpenAt, LidAngle), (0.55f, LidAngle - 10), (0.7f, LidAngle));

    /// <summary>One for each <see cref="BoxRarity"/>, as are their lids.</summary>
    public SceneObject[] Boxes = [];

    public Transform[] Lids = [];

    public RewardBoxStage Stage = null!;

    Routine? _move;

    /// <summary>
    /// Picks no model itself: the caller has to call Show as well. The lids are shut again because
    /// the last box left them open.
    /// </summary>
    public void Appear(BoxRarity rarity)
    {
        Stage.Show(rarity);
        SceneObject.SetActive(true);
        Pose(0, 0, 0);
        Turn(0);
        Move(Drop());
    }

    public void Show(BoxRarity rarity)
    {
        for (var i = 0; i < Boxes.Length; i++) Boxes[i].SetActive(i == (int)rarity);
    }

    public void Click()
    {
        Stage.Sparks.Play();
        Move(Hop());
    }

    public void Open() => Move(Lift());

    public void Hide()
    {
        Stage.Hide();
        SceneObject.SetActive(false);
    }

    void Move(IEnumerator<Wait?> steps)
    {
        // Two routines at once would both set the pose. One that is cut short never reaches its
        // remaining moments.
        StopRoutine(_move);
        _move = StartRoutine(steps);
    }

    IEnumerator<Wait?> Drop()
    {
        for (var time = 0f; ; time += Time.Delta)
        {
            // Falls from 4 and lands when 8 * time² reaches 4, after about 0.71 seconds.
            var height = DropHeight - Gravity * time * time / 2;
            Pose(Math.Max(0, height), 0, 0);
            if (height <= 0) break;
            yield return null;
        }
        BoxCeremonyAnimations.PlayBoxHitGroundSound();
        for (var time = 0f; time < _squash.Keys[^1].Time; time += Time.Delta)
        {
            Pose(0, 0, _squash.Evaluate(time));
            yield return null;
        }
        Pose(0, 0, 0);
    }

    IEnumerator<Wait?> Hop()
    {
        // Starts below zero so that a moment counts once, in the frame that passes it: with frames
        // at 0.21 and 0.25, TurnAt (0.22) fires at 0.25.
        var before = -1f;
        for (var time = 0f; time < _hop.Keys[^1].Time; before = time, time += Time.Delta)
        {
            Pose(_hop.Evaluate(time), _shake.Evaluate(time), 0);
            if (before < TurnAt && time >= TurnAt) BoxCeremonyAnimations.UpdateChestRarity();
            if (before < SoundAt && time >= SoundAt) BoxCeremonyAnimations.PlayUpgradeSound();
            yield return null;
        }
        Pose(0, 0, 0);
    }

    IEnumerator<Wait?> Lift()
    {
        var before = -1f;
        for (var time = 0f; time < _lid.Keys[^1].Time; before = time, time += Time.Delta)
        {
            // Puts the box upright on the ground, as the movement before may have been cut short
            // in the air.
            Pose(0, 0, 0);
            Turn(_lid.Evaluate(time));
            if (before < OpenAt && time >= OpenAt) BoxCeremonyAnimations.OpenChest();
            yield return null;
        }
        // The loop ends before it evaluates the last key, so the final angle is set here.
        Turn(LidAngle);
    }

    /// <summary>
    /// A stretch of -0.16 gives 0.84 of the height and 1.08 of the width, so the box seems to keep
    /// its volume.
    /// </summary>
    void Pose(float height, float tilt, float stretch)
    {
        Transform.LocalPosition = new Vector3(0, height, 0);
        Transform.LocalRotation = Rotations.Euler(0, 0, tilt);
        Transform.LocalScale = new Vector3(1 - stretch / 2, 1 + stretch, 1 - stretch / 2);
    }

    void Turn(float angle)
    {
        // Hidden boxes' lids turn too, so a swapped model has the same angle.
        foreach (var lid in Lids) lid.LocalRotation = Rotations.Euler(angle, 0, 0);
    }
}
