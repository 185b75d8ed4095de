namespace Brackenride;

/// <summary>The player's rider in the garage.</summary>
public sealed class CharacterMoveMenu : Component
{
    const string ChosenModelKey = "Index_Char";

    RiderLook? _look;

    public Transform? CharacterToMove { get; private set; }

    /// <summary>After others were tried on.</summary>
    public void BackToSaveCharacter() => CreateCharacter(Preferences.GetInt(ChosenModelKey));

    public void CreateCharacter(int index)
    {
        var look = RiderTemplates.LookOf(index);
        if (look == _look) return;
        _look = look;
        CharacterToMove?.SceneObject.Destroy();
        CharacterToMove = StageGuests.Stand(Transform, look).Transform;
    }

    protected override void OnEnable() => BackToSaveCharacter();
}
