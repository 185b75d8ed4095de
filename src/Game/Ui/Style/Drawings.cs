namespace Brackenride;

/// <summary>Puts pictures on pages.</summary>
static class Drawings
{
    /// <summary>One of the interface's own drawings; it keeps its shape in whatever room it gets.</summary>
    public static Image Icon(this RectTransform parent, string icon)
    {
        var image = parent.Photo(Icons.Get(icon), 0);
        (image.SceneObject.Name, image.KeepsAspect) = (icon, true);
        return image;
    }

    public static Image Photo(this RectTransform parent, Sprite? sprite, float radius)
    {
        var photo = parent.NewChild<Image>("Photo");
        (photo.Sprite, photo.CornerRadius, photo.CatchesPointer) = (sprite, radius, false);
        return photo;
    }
}
