namespace Brackenride;

/// <summary>Makes riders who stand in menus, with all their gestures.</summary>
static class StandingRiders
{
    const float Blend = 0.25f;

    /// <summary>Slots and triggers of the same names: moods last until the next one, after a gesture the rider idles on.</summary>
    static readonly string[] _moods = ["Idle", "Win", "Lose", "Walk"], _gestures = ["Greeting", "ForceAnimation", "IdleBreak", "NewItem"];

    /// <summary>Builds a rider who stands at the origin of an object.</summary>
    public static CharacterVisualController Build(SceneObject root, RiderLook look)
    {
        var rig = RiderModel.Build(root, look);
        root.AddComponent<StandingRider>(r => r.Rig = rig);
        var animator = AddAnimator(root);
        var moods = root.AddComponent<CharacterAnimationController>(c =>
        {
            (c.CharacterAnimator, c.shouldUseIdleBreaks) = (animator, true);
            c.IdleClips = [RiderMoves.Idle, RiderMoves.IdleFemale];
            (c.GreetingClips, c.WinClips, c.LoseClips, c.WalkClips) = (RiderMoves.Greetings, RiderMoves.Wins, RiderMoves.Losses, [RiderMoves.Walk]);
            (c.IdleBreakClips, c.NewItemClips) = (RiderMoves.IdleBreaks, RiderMoves.NewItems);
        });
        return root.AddComponent<CharacterVisualController>(v =>
        {
            (v.Outfit, v.CharacterAnimationController, v.OwnLook) = (root.GetComponent<RiderOutfit>()!, moods, look);
            v.ShouldInitializeUsingStart = false;
        });
    }

    static Animator AddAnimator(SceneObject root)
    {
        var animator = root.AddComponent<Animator>();
        foreach (var slot in (ReadOnlySpan<string>)[.. _moods, .. _gestures])
        {
            animator.SetClip(slot, RiderMoves.Idle);
            animator.AddChange(null, slot, slot, Blend);
        }
        foreach (var gesture in _gestures) animator.AddNext(gesture, _moods[0], Blend);
        return animator;
    }
}
