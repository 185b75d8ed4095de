namespace Brackenride;

/// <summary>Beside a button: it opens the player's profile.</summary>
public sealed class OpenLocalProfileButton : Component
{
    public static void OnOpenPlayerProfile()
    {
        // The prize of the week would stand in front of it.
        if (MainMenuUI.Instance is { state: MainMenuState.Events } menu) menu.OpenBikeCustomization();
        PopupController.Instance?.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.LocalProfile));
    }

    protected override void OnCreate() => GetComponent<Button>()!.Clicked.Add(OnOpenPlayerProfile);
}
