namespace Brackenride.Tests;

/// <summary>A second process that saves progress without end until it is killed. It says each number once the file must hold it.</summary>
static class SaveWriter
{
    public static void Run(string folder)
    {
        using var host = new HeadlessHost(folder);
        new SceneObject("data").AddComponent<LocalDataManager>();
        var data = LocalDataManager.Instance;
        while (true)
        {
            Change(data, data.PlayerExperience + 1);
            host.RunFrames(2);
            Console.WriteLine(data.PlayerExperience);
        }
    }

    /// <summary>Several values that belong together, and files of very different lengths.</summary>
    static void Change(LocalDataManager data, int number)
    {
        data.PlayerExperience = number;
        data.RankedMatchHistory = new string('x', number % 5 * 300_000);
        data.LastShownPlayerExperience = number;
    }
}
