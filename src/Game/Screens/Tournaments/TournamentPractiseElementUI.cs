namespace Brackenride;

/// <summary>A level that can be practised for one of the rounds. <see cref="TournamentPractiseWindow"/> lays it out.</summary>
public sealed class TournamentPractiseElementUI : Component
{
    public GenericButton PlayButton = null!;
    public Text LevelName = null!;
    public Image Photo = null!;

    LevelData ownData = null!;

    /// <param name="round">From 1.</param>
    public void SetButton(LevelData level, int round)
    {
        ownData = level;
        (LevelName.Value, Photo.Sprite) = ($"Round {round}: {level.LevelCode} {level.LevelName}", LevelPhotos.RiderOf(level));
    }

    public void OnPlayClicked()
    {
        GetComponentInParent<BaseCustomContent>()?.CloseAllFromContent();
        TournamentPractiseWindow.Ride(ownData.ID);
    }

    protected override void OnCreate() => PlayButton.AddListener(OnPlayClicked);
}
