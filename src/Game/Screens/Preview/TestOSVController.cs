/*
 * Hands a layout, a template and a count to an OSVEngine, which it owns from OnStart until
 * OnDestroy. The sample page fills it with 1000 entries and ties a slider to its jumps.
 */
namespace Brackenride;

/// <summary>A list of any length, to try out how lists are scrolled and how they jump.</summary>
public sealed class TestOSVController : Component
{
    public OSVLayoutModule osvLayout = null!;
    public Template elementTemplate = null!;
    public int contentAmount;

    /// <summary>
    /// Null until OnStart has run; a jump asked for before that does nothing.
    /// </summary>
    OSVEngine? _osv;

    /// <summary>Shows another entry at once.</summary>
    public void OnSelectedLevelChanged(int newLevelIndex) => _osv?.JumpToIndex(newLevelIndex);

    /// <summary>
    /// Each entry's data is just its own index.
    /// </summary>
    protected override void OnStart() => _osv = new OSVEngine(osvLayout, contentAmount, elementTemplate, static index => index);

    protected override void OnDestroy() => _osv?.Dispose();

    [PageSample("list")]
    static void Show(RectTransform page)
    {
        var sheet = page.Glass("Entries", Skin.SheetRadius).Middle(560, 600);
        // The fields are set here because OnStart needs them to build the engine. The slider below
        // ends at 999, the last index.
        var list = page.SceneObject.AddComponent<TestOSVController>(l =>
            (l.osvLayout, l.elementTemplate, l.contentAmount) = (sheet.NewChild("Room").Fill(20, 84, 20, 20).PooledRows(64), TestElementUI.Template, 1000));
        var jump = sheet.Slide(0).AcrossBottom(30, 28, 30, 30);
        (jump.Max, jump.WholeNumbers) = (list.contentAmount - 1, true);
        jump.Changed.Add(index => list.OnSelectedLevelChanged((int)index));
    }
}
