/*
 * Draws one sample ad on a canvas of its own and pins its card to a corner, an edge or the middle.
 * Draw builds the canvas anew, Move only pins the present card again, and Clear destroys the
 * canvas. Place and hidden state outlive the canvas, so both can be set before the first Draw and
 * hold for the next ad.
 */
namespace Brackenride;

/// <summary>The place of a sample ad beside the game: a strip or a rectangle.</summary>
sealed class SampleAdSurface(bool isStrip, AdPlace place, Action click)
{
    static readonly Vector2 _strip = new(480, 60), _rectangle = new(300, 250);

    Canvas? _canvas;
    AdPlace _place = place;

    public bool IsHidden
    {
        get;
        set
        {
            field = value;
            _canvas?.SceneObject.SetActive(!value);
        }
    }

    public void Move(AdPlace place)
    {
        _place = place;
        // The card is the first child that Draw gave the canvas. Without a canvas the new place
        // simply waits for the next Draw.
        if (_canvas is not null) Put((RectTransform)_canvas.Rect.GetChild(0));
    }

    /// <summary>Takes the place of the ad before.</summary>
    public void Draw(SampleProduct ad)
    {
        Clear();
        _canvas = PageLayer.Ads.NewCanvas("Sample ad");
        _canvas.SceneObject.KeepAcrossLoads();
        _canvas.SceneObject.SetActive(!IsHidden);
        var ground = _canvas.Rect.Box("Ad", SampleAdCard.Ground);
        ground.CatchesPointer = true;
        var card = ground.Rect();
        card.SceneObject.AddComponent<Button>(b =>
        {
            b.IsReachedByKeys = false;
            b.Clicked.Add(click);
        });
        if (isStrip) SampleAdCard.FillStrip(card, ad);
        else SampleAdCard.Fill(card, ad);
        Put(card);
    }

    public void Clear()
    {
        _canvas?.SceneObject.Destroy();
        _canvas = null;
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
        // Y of a place counts downwards and the pinned offset upwards, hence the sign: Y 20
        // becomes -20.
        card.Pin(corner, isStrip ? _strip : _rectangle, new Vector2(_place.X, -_place.Y));
    }
}
