namespace Brackenride;

/// <summary>Puts rows into lists.</summary>
static class ListRows
{
    /// <summary>The least size of names: those of other players can be long.</summary>
    const float LeastNameSize = 13;

    /// <param name="actions">Units that its buttons need.</param>
    public static ListRow Line(this RectTransform list, float actions = 140)
    {
        var root = list.Touchable("Row", 18, out var ring, glows: false).Sized(height: 64);
        var ground = root.Box("Face", new BoxStyle(Vector4.Zero)).Over();
        var face = ground.Rect();
        var plate = face.Plate("1").Left(14, 36, 36);
        var picture = face.Photo(null, 0);
        var name = face.Say("", 19, FontWeight.Bold);
        var about = face.Say("", 15, FontWeight.SemiBold);
        (name.LeastSize, about.LeastSize) = (LeastNameSize, LeastNameSize);
        var buttons = face.Row(8, 1).AlongRight(12, actions);
        return root.SceneObject.AddComponent<ListRow>(r => (r.Ground, r.Plate, r.Picture, r.NameText, r.AboutText, r.Actions) =
            (ground, plate, picture, name, about, buttons)).Feels(ring);
    }
}
