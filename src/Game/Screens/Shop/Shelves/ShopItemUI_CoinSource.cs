namespace Brackenride;

/// <summary>A way to earn coins. Whoever chooses it is taken there.</summary>
public sealed class ShopItemUI_CoinSource : ShopItemUI
{
    internal Text Title = null!, Line = null!, Pays = null!;
    internal Image Picture = null!;

    CoinSource? _source;

    public override void Init(ShopItemData data)
    {
        if (Expect<CoinSourceShopItemData>(data, "This card shows only ways to earn coins.") is not { } card) return;
        _source = card.Source;
        // Photos fill their frame, prizes stand in it.
        Picture.CoversAll = !(Picture.KeepsAspect = !_source.IsPhoto);
        (Title.Value, Line.Value, Pays.Value, Picture.Sprite) = (_source.Title, _source.Line, _source.Pays, _source.Picture);
    }

    public override void OnClick() => _source?.Go();
}
