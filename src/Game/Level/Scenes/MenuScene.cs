namespace Brackenride;

/// <summary>The menu: it is loaded on top of what all levels share, and stays while a level is played.</summary>
static class MenuScene
{
    public const string Name = "Menu";
    public const int BuildIndex = 2;

    public static void Build() => HomePage.Build();
}
