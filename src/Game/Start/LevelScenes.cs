using System.Globalization;

namespace Brackenride;

/// <summary>Every level is a scene that bears the level's number as its name.</summary>
static class LevelScenes
{
    public static string NameOf(int levelNumber) => levelNumber.ToString(CultureInfo.InvariantCulture);

    public static void Register()
    {
        foreach (var level in Levels.All) Scenes.Register(NameOf(level.Number), () => LevelBuilder.Build(Levels.Get(level.Number)), isMadeAside: true);
    }
}
