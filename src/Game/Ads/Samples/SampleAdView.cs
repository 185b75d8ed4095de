namespace Brackenride;

/// <summary>The place of a sample banner or rectangle.</summary>
sealed class SampleAdView(SampleAdsSdk sdk, AdKind kind, AdPlace place, IAdViewListener listener) : IAdView
{
    static readonly Vector2 _strip = new(480, 60), _rectangle = new(300, 250);

    Canvas? _canvas;
    AdPlace _place = place;
    bool _isHidden, _isDestroyed;

    Vector2 Size => kind == AdKind.Banner ? _strip : _rectangle;

    public void Load(IReadOnlyDictionary<string, string> extras) => sdk.Load(
        ad =>
        {
            if (_isDestroyed) return;
            Draw(ad);
            listener.OnLoaded(SampleAdsSdk.Response);
            listener.OnImpression();
            listener.OnPaid(new AdValue(900, "USD"));
        },
        listener.OnLoadFailed);

    public void Show() => SetHidden(false);

    public void Hide() => SetHidden(true);

    public void Move(AdPlace place)
    {
        _place = place;
        if (_canvas is not null) Put((RectTransform)_canvas.Rect.GetChild(0));
    }

    public void Destroy()
    {
        _isDestroyed = true;
        _canvas?.SceneObject.Destroy();
    }

    void SetHidden(bool isHidden)
    {
        _isHidden = isHidden;
        _canvas?.SceneObject.SetActive(!isHidden);
    }

    void Draw(SampleProduct ad)
    {
        _canvas?.SceneObject.Destroy();
        _canvas = PageLayer.Ads.NewCanvas("Sample " + kind.Format);
        _canvas.SceneObject.KeepAcrossLoads();
        _canvas.SceneObject.SetActive(!_isHidden);
        var card = _canvas.Rect.Box("Ad", SampleAdCard.Ground).Rect();
        card.SceneObject.AddComponent<Button>(b =>
        {
            b.IsReachedByKeys = false;
            b.Clicked.Add(listener.OnClicked);
        });
        card.GetComponent<Panel>()!.CatchesPointer = true;
        if (kind == AdKind.Banner) SampleAdCard.FillStrip(card, ad);
        else SampleAdCard.Fill(card, ad);
        Put(card);
    }

    void Put(RectTransform card)
    {
        var corner = _place.Anchor switch
        {
            null or AdPosition.TopLeft => new Vector2(0, 1),
            AdPosition.Top => new Vector2(0.5f, 1),
            AdPosition.TopRight => Vector2.One,
            AdPosition.BottomLeft => Vector2.Zero,
            AdPosition.Bottom => new Vector2(0.5f, 0),
            AdPosition.BottomRight => new Vector2(1, 0),
            _ => new Vector2(0.5f),
        };
        card.Pin(corner, Size, new Vector2(_place.X, -_place.Y));
    }
}
