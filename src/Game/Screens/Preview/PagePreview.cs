using System.Reflection.Metadata;

[assembly: MetadataUpdateHandler(typeof(Brackenride.PagePreview))]

namespace Brackenride;

/// <summary>Shows one page alone, with sample data, and builds it anew whenever <c>dotnet watch</c> has changed the code.</summary>
sealed class PagePreview : Component
{
    static bool _isOutdated;

    PageSample _sample = null!;
    RectTransform? _page;

    /// <summary>Opens the page over its place. Levels are ridden up to the wanted moment at once.</summary>
    /// <param name="runFrame">Lets the game go on by one physics step.</param>
    public static void Open(PageSample sample, Action runFrame)
    {
        RaceLink.Open();
        SamplePlaces.Open(sample.About, runFrame);
        PageLayer.Menu.NewCanvas("Preview").SceneObject.AddComponent<PagePreview>(p => p._sample = sample);
    }

    /// <summary>Called by <c>dotnet watch</c>.</summary>
    public static void UpdateApplication(Type[]? _) => _isOutdated = true;

    protected override void OnStart() => Build();

    protected override void OnUpdate()
    {
        if (_isOutdated) Build();
    }

    void Build()
    {
        _isOutdated = false;
        _page?.SceneObject.DestroyNow();
        PopupController.Instance?.EnqueueRequest(new CloseAllRequest());
        _page = this.Rect().NewChild<FocusScope>(_sample.About.Name).Rect().Fill();
        (PageSample.Find(_sample.About.Name) ?? _sample).Build(_page);
    }
}
