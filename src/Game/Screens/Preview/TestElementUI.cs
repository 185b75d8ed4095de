/*
 * Template makes a card with an empty text, and SetContent fills it in once the list has given the
 * entry an index.
 */
namespace Brackenride;

/// <summary>An entry of <see cref="TestOSVController"/>: it says which one it is.</summary>
public sealed class TestElementUI : OSVElement
{
    public Text text = null!;

    internal static Template Template { get; } = new("Entry", static root =>
    {
        root.Transform.Rect().AsCard(out var face);
        root.AddComponent<TestElementUI>(e => e.text = face.Say("", Skin.StrongText, FontWeight.Bold).Over(left: 20));
    });

    public override void SetContent(int index, object? data)
    {
        base.SetContent(index, data);
        // Replaces the whole text, so nothing remains of an index shown earlier.
        text.Value = "element " + Helpers.FormatTimeValue(index);
    }
}
