/*
 * Collects timed stances through a collection initializer and, when Clip is read, splits them into
 * separate tracks of places and turns for each handle. Add and GetEnumerator are what lets callers
 * write the keys in braces; each pair in brackets is one call of Add.
 */
using System.Collections;

namespace Brackenride;

/// <summary>Turns stances with their times into a clip for a standing rider's handles.</summary>
sealed class ClipOfStances(string name, bool loops = false) : IEnumerable
{
    /// <summary>
    /// Kept in the order added and passed on unsorted, so callers list their times in rising order.
    /// </summary>
    readonly List<(float Time, RiderStance Stance)> _keys = [];

    public AnimationClip Clip
    {
        // Each read builds a new clip, so callers keep the result.
        get
        {
            var clip = new AnimationClip(name, loops: loops);
            Place(RiderHandle.Hips, static s => s.Hips);
            Turn(RiderHandle.Back, static s => s.Back);
            Turn(RiderHandle.Look, static s => s.Look);
            Place(RiderHandle.LeftFoot, static s => s.LeftFoot);
            Turn(RiderHandle.LeftFoot, static s => s.LeftFootTurn);
            Place(RiderHandle.RightFoot, static s => s.RightFoot);
            Turn(RiderHandle.RightFoot, static s => s.RightFootTurn);
            Place(RiderHandle.LeftHand, static s => s.LeftHand);
            Turn(RiderHandle.LeftHand, static s => s.LeftHandTurn);
            Place(RiderHandle.RightHand, static s => s.RightHand);
            Turn(RiderHandle.RightHand, static s => s.RightHandTurn);
            return clip;

            // The path must match the handle objects' names under RiderMoves.Handles.
            void Place(RiderHandle handle, Func<RiderStance, Vector3> value) => clip.Part($"{RiderMoves.Handles}/{handle}").Place(Keys(value));

            void Turn(RiderHandle handle, Func<RiderStance, Vector3> value) => clip.Part($"{RiderMoves.Handles}/{handle}").Turn(Keys(value));

            (float, Vector3)[] Keys(Func<RiderStance, Vector3> value) => [.. _keys.Select(key => (key.Time, value(key.Stance)))];
        }
    }

    public void Add((float Time, RiderStance Stance) key) => _keys.Add(key);

    public IEnumerator GetEnumerator() => _keys.GetEnumerator();
}
