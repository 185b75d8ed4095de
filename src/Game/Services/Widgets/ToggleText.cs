/*
 * Switches a list of texts between two wordings: Show writes txtOn into each entry's Text, Hide
 * writes txtOff, and an empty list changes nothing.
 */
namespace Brackenride;

/// <summary>Texts that change together.</summary>
public sealed class ToggleText
{
    public List<ChangeTxtToggle> toggles = [];

    public void Show() => toggles.ForEach(static t => t.Show());

    public void Hide() => toggles.ForEach(static t => t.Hide());

    public sealed record ChangeTxtToggle(Text tmp, string txtOn, string txtOff)
    {
        public void Show() => tmp.Value = txtOn;

        public void Hide() => tmp.Value = txtOff;
    }
}
