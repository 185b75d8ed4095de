namespace Brackenride;

/// <summary>Puts name plates above other riders' bikes.</summary>
static class BikeLabels
{
    const float Height = 1.75f, PlateHeight = 34, Edge = 16;

    /// <param name="page">The page of the ride, on which the plate is drawn.</param>
    public static BikeCanvas Add(Transform bike, RectTransform page)
    {
        var plate = page.Box("Rider", Skin.Glass with { Radius = PlateHeight / 2, Border = 2.5f, BorderColor = Palette.Teal });
        plate.Rect().SizeDelta = new Vector2(0, PlateHeight);
        // As wide as the name wants it.
        plate.SceneObject.AddComponent<LinearLayout>(static l => (l.Spacing, l.Alignment, l.StretchAcross, l.Padding) =
            (Skin.Near, new Vector2(0.5f), false, (Edge, Edge, 0, 0)));
        plate.SceneObject.AddComponent<SizeFitter>(static f => f.FitsWidth = true);
        var flag = plate.Rect().Photo(null, radius: 3);
        flag.Sized(27, 18);
        var name = plate.Rect().Say("", 17, FontWeight.Bold);
        var label = new SceneObject("Name", bike);
        label.Transform.LocalPosition = Vector3.UnitY * Height;
        return label.AddComponent<BikeCanvas>(c => (c.NameText, c.Flag, c.Label) = (name, flag, plate.Rect()));
    }
}
