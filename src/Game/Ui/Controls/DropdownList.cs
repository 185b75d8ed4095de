namespace Brackenride;

/// <summary>The open list of a dropdown. It lies over all of the page, right below its field, or above it where there is no room.</summary>
sealed class DropdownList : Component, ICancelHandler
{
    const float Gap = 8;

    public ChoiceField Field = null!;

    /// <summary>The marks of the chosen row, by its number.</summary>
    public SceneObject[] Marks = [];

    public bool OnCancel() => Field.OnCancel();

    protected override void OnEnable()
    {
        for (var i = 0; i < Marks.Length; i++) Marks[i].SetActive(i == Field.Value);
        var (place, page, field) = (this.Rect(), (RectTransform)Transform.Parent!, Field.Rect());
        var corner = page.InverseTransformPoint(field.TransformPoint(new Vector3(field.Min, 0)));
        var (left, bottom) = (corner.X - page.Min.X, corner.Y - page.Min.Y);
        var height = place.SizeDelta.Y;
        place.BottomLeft(left, bottom > height + 2 * Gap ? bottom - Gap - height : bottom + field.Size.Y + Gap, field.Size.X, height);
    }
}
