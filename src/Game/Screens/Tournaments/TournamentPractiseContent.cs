namespace Brackenride;

/// <summary>The levels of a tournament, one for each round, to be ridden before it counts. <see cref="TournamentPractiseWindow"/> lays it out.</summary>
public sealed class TournamentPractiseContent : BaseCustomContent
{
    internal RectTransform PractiseButtonParent = null!;

    public void SetData(LevelData[] levels)
    {
        for (var i = 0; i < levels.Length; i++)
        {
            var element = TournamentPractiseWindow.AddLevel(PractiseButtonParent);
            element.SetButton(levels[i], i + 1);
            if (i == 0) element.PlayButton.Select();
        }
    }
}
