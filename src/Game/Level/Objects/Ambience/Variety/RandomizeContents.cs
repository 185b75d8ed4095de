namespace Brackenride;

/// <summary>Leaves out some of the things that belong to a piece of scenery, so that no two of them look alike.</summary>
public sealed class RandomizeContents : Component
{
    /// <summary>Each is there or not.</summary>
    public SceneObject[] objectsToRandomize = [];

    /// <summary>One of each list is there.</summary>
    public GameobjectsList[] selectOneList = [];

    public bool randomizeOnStart;

    /// <summary>How many of a hundred are there, and one more.</summary>
    public int activatePersentage = 50;

    public void Randomize()
    {
        foreach (var thing in objectsToRandomize) thing.SetActive(Chance.Range(0, 100) <= activatePersentage);
    }

    public void SelectOne()
    {
        foreach (var list in selectOneList)
        {
            if (list.objects.Length == 0) continue;
            foreach (var thing in list.objects) thing.SetActive(false);
            list.objects[Chance.Range(0, list.objects.Length)].SetActive(true);
        }
    }

    /// <summary>For whoever lays out a level and tries until he likes what is left: it stays like that.</summary>
    public void RandomizeButton()
    {
        SelectOne();
        Randomize();
        randomizeOnStart = false;
    }

    protected override void OnStart()
    {
        if (!randomizeOnStart) return;
        SelectOne();
        Randomize();
    }
}
