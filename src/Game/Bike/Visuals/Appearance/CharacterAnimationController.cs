/*
 * Puts clips into named slots of one animator and fires the trigger of the same name, for moods,
 * new items, forced clips and idle breaks alike. Moods come in through SetAnimationState, which
 * also cancels or books the delayed idle break. That break, once played, books its own successor,
 * so the chain goes on until another mood or the end of the component stops it.
 */
namespace Brackenride;

/// <summary>Plays the moods of a rider who stands in a menu. While he idles he stretches or looks round now and then.</summary>
public sealed class CharacterAnimationController : Component
{
    const float ShortestIdling = 10, LongestIdling = 30;
    const float SlowestPlay = 0.9f, FastestPlay = 1.1f;

    public Animator CharacterAnimator = null!;

    /// <summary>The male one, then the female one.</summary>
    public AnimationClip[] IdleClips = [];

    public AnimationClip[] GreetingClips = [];
    public AnimationClip[] WinClips = [];
    public AnimationClip[] LoseClips = [];
    public AnimationClip[] WalkClips = [];
    public AnimationClip[] IdleBreakClips = [];

    /// <summary>For a new helmet, a new jersey and new trousers.</summary>
    public AnimationClip[] NewItemClips = [];

    public bool shouldUseIdleBreaks;

    float _randomPlaySpeed = 1;
    bool _isCharacterMale = true;
    int? _idleBreakTween;

    /// <summary>Each is also the name of a slot of the animator and of the trigger that starts it.</summary>
    public enum CharacterAnimationState { Idle = 0, Greeting = 1, Win = 2, Lose = 3, Walk = 4, ForceAnimation = 5 }

    public void SetAnimationState(CharacterAnimationState state, bool useRandomPlaySpeed)
    {
        var clips = ClipsFor(state);
        // A mood without clips changes nothing: the clip, the speed and a pending idle break all
        // carry on.
        if (clips.Length == 0) return;
        // ^1 is the last clip, so a single idle clip serves both body types.
        var clip = state == CharacterAnimationState.Idle ? clips[_isCharacterMale ? 0 : ^1] : clips[Chance.Range(0, clips.Length)];
        Start(state.ToString(), clip);
        if (useRandomPlaySpeed) CharacterAnimator.Speed = _randomPlaySpeed;

        // Done for every mood that has clips, so a break booked while idling can't cut into a win,
        // and a repeated idle doesn't leave two waits running.
        StopIdleBreaks();
        if (state == CharacterAnimationState.Idle && shouldUseIdleBreaks) WaitForIdleBreak();
    }

    public void SetGenderSpecificValues(bool isMale)
    {
        _isCharacterMale = isMale;
        SetAnimationState(CharacterAnimationState.Idle, true);
    }

    public void TriggerAnimationWithString(string name) => CharacterAnimator.SetTrigger(name);

    /// <summary>
    /// The item's number is the index, so three clips are needed, in the order of the enum.
    /// </summary>
    public void ShowNewItem(CharacterVisualController.CharacterAnimations item) => Start("NewItem", NewItemClips[(int)item]);

    public void ForceAnimateAnimation(AnimationClip clip) => Start(nameof(CharacterAnimationState.ForceAnimation), clip);

    public void DoIdleBreak()
    {
        // Without clips no further break is booked either.
        if (IdleBreakClips.Length == 0) return;
        Start("IdleBreak", IdleBreakClips[Chance.Range(0, IdleBreakClips.Length)]);
        // A call from elsewhere may come while a wait is still running; without this there would
        // be two chains.
        StopIdleBreaks();
        WaitForIdleBreak();
    }

    /// <summary>
    /// Drawn again at each enabling and kept in between; it reaches the animator with the next mood
    /// that asks for it.
    /// </summary>
    protected override void OnEnable() => _randomPlaySpeed = Chance.Range(SlowestPlay, FastestPlay);

    protected override void OnDestroy() => StopIdleBreaks();

    AnimationClip[] ClipsFor(CharacterAnimationState state) => state switch
    {
        CharacterAnimationState.Greeting => GreetingClips,
        CharacterAnimationState.Win => WinClips,
        CharacterAnimationState.Lose => LoseClips,
        CharacterAnimationState.Walk => WalkClips,
        _ => IdleClips,
    };

    void Start(string slot, AnimationClip clip)
    {
        // The clip goes in first, so that the trigger starts the new one.
        CharacterAnimator.SetClip(slot, clip);
        CharacterAnimator.SetTrigger(slot);
    }

    void WaitForIdleBreak() => _idleBreakTween = Tweens.Delay(Chance.Range(ShortestIdling, LongestIdling), DoIdleBreak).For(this).Id;

    void StopIdleBreaks()
    {
        Tweens.Cancel(_idleBreakTween);
        _idleBreakTween = null;
    }
}
