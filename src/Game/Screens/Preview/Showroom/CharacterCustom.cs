namespace Brackenride;

/// <summary>Brings in any rider, in any clothes, in the middle of any gesture.</summary>
public sealed class CharacterCustom : Component
{
    static readonly AnimationClip[] _poses = [RiderMoves.Idle, .. RiderMoves.Greetings, .. RiderMoves.Wins, .. RiderMoves.IdleBreaks];

    /// <summary>The rider that was spawned.</summary>
    public SceneObject? currentChar { get; private set; }

    protected override void OnStart()
    {
        var look = RiderLooks.Of(Chance.Range(0, RiderLooks.Count));
        if (ItemDataManager.Instance is { } wardrobe) look = wardrobe.Dress(look, wardrobe.DEBUG_GetRandomCharacter());
        currentChar = StageGuests.Stand(Transform, look);
        currentChar.GetComponent<CharacterVisualController>()!.ForceAnimateClip(_poses[Chance.Range(0, _poses.Length)]);
    }
}
