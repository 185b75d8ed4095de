/*
 * Puts two clear fields on a page, one over the bike and one over the rider, and hands both to a
 * SelectionHandler beside them. Each field carries a button, a name tag and a Selectable, whose
 * late update moves and sizes the field from the bounds given here. Those bounds lie in the
 * followed transform's own space, so they turn with it.
 */
namespace Brackenride;

/// <summary>Lays the fields over bike and rider with which the player picks them.</summary>
static class GaragePicks
{
    const float TagHeight = 44;

    /// <summary>Metres, around the spots on which they stand.</summary>
    static readonly Bounds _bike = new(new(-0.35f, 0, -1), new(0.35f, 1.15f, 1)), _rider = new(new(-0.4f, 0, -0.3f), new(0.4f, 1.85f, 0.3f));

    /// <summary>Below all that lies on the page already or comes later.</summary>
    public static void AddPicks(this RectTransform page, Transform bike, Transform rider)
    {
        var picks = page.NewChild("Picks").Fill();
        picks.SiblingIndex = 0;
        picks.SceneObject.AddComponent<SelectionHandler>().SetSelectables(
            Add(picks, "Bikes", "bike", SelectionHandler.Selectable.SelectionType.Bike, bike, _bike),
            Add(picks, "Rider", "helmet", SelectionHandler.Selectable.SelectionType.Character, rider, _rider));
    }

    static SelectionHandler.Selectable Add(RectTransform picks, string name, string icon,
        SelectionHandler.Selectable.SelectionType type, Transform followed, Bounds room)
    {
        var field = picks.Box(name, new BoxStyle(Vector4.Zero));
        field.CatchesPointer = true;
        // Begins 22 above the field's upper edge, half its height of 44, so it straddles that
        // edge.
        var tag = field.Rect().Box("Tag", Skin.Glass with { Radius = TagHeight / 2, Border = 3, BorderColor = Palette.Cream })
            .Top(-TagHeight / 2, 124, TagHeight);
        var row = tag.Rect().Row(Skin.Near, 0.5f);
        row.Icon(icon).Sized(26, 26);
        row.Say(name, 18, FontWeight.Bold);
        // Hidden until Selectable.OnSelected switches it on.
        tag.SceneObject.SetActive(false);
        var button = field.SceneObject.AddComponent<Button>();
        // Set while the component is added, since its OnCreate hooks into the button and its
        // OnEnable asks the menu about the type.
        return field.SceneObject.AddComponent<SelectionHandler.Selectable>(
            s => (s.button, s.type, s.SelectionEffect, s.Followed, s.Room) = (button, type, tag.SceneObject, followed, room));
    }
}
