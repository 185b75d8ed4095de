namespace Brackenride;

/// <summary>Beside a button: it leads to the page of the rider and his clothes.</summary>
public sealed class CharacterCustomizationButton : Component
{
    protected override void OnCreate() => GetComponent<Button>()!.Clicked.Add(static () => MainMenuUI.Instance?.OpenCharacterCustomization());
}
