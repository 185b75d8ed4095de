using System.Reflection.Metadata;

[assembly: MetadataUpdateHandler(typeof(Brackenride.PagePreview))]

namespace Brackenride;

/// <summary>Shows one page alone, with sample data, and builds it anew whenever <c>dotnet watch</c> has changed the code.</summary>
sealed class PagePreview : Component
{
    const string SceneName = "Preview";

    static bool _isOutdated;

    PageSample _sample = null!;
    RectTransform? _page;

    /// <summary>Opens the page over its place. Levels are ridden up to the wanted moment at once.</summary>
    /// <param name="runFrame">Lets the game go on by one physics step.</param>
    public static void Open(PageSample sample, Action runFrame)
    {
        RaceLink.Open();
        if (sample.About.Place == SamplePlace.Level)
        {
            SamplePlaces.Ride(sample.About.RideTime, runFrame);
            Add(sample);
            return;
        }
        Register(SceneName, sample);
        Scenes.Load(SceneName, SceneLoad.Single);
        runFrame();
    }

    /// <summary>Makes a scene of a page and its place: one page can then lead to another, and back.</summary>
    public static void Register(string scene, PageSample sample) => Scenes.Register(scene, () =>
    {
        SamplePlaces.Build(sample.About.Place);
        Add(sample);
    });

    /// <summary>Called by <c>dotnet watch</c>.</summary>
    public static void UpdateApplication(Type[]? _) => _isOutdated = true;

    protected override void OnStart() => Build();

    protected override void OnUpdate()
    {
        if (_isOutdated) Build();
    }

    static void Add(PageSample sample) => PageLayer.Menu.NewCanvas("Preview").SceneObject.AddComponent<PagePreview>(p => p._sample = sample);

    void Build()
    {
        _isOutdated = false;
        _page?.SceneObject.DestroyNow();
        PopupController.Instance?.EnqueueRequest(new CloseAllRequest());
        _page = this.Rect().NewChild<FocusScope>(_sample.About.Name).Rect().Fill();
        (PageSample.Find(_sample.About.Name) ?? _sample).Build(_page);
    }
}
