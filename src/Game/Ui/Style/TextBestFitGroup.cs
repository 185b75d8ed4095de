namespace Brackenride;

/// <summary>Gives several texts one size: the largest in which each of them fits its place.</summary>
public sealed class TextBestFitGroup : Component
{
    const float LargestSize = 1000;

    public List<Text> texts = [];

    /// <summary>Whether they are fitted whenever they appear, not only the first time.</summary>
    public bool RunOnEnable;

    public float modifierForMaxSize = 1;

    public void SetBiggestFittingFontSize()
    {
        var best = LargestSize;
        foreach (var text in texts)
        {
            (text.Size, text.LeastSize) = (best, 1);
            best = Math.Min(best, text.ShownSize);
        }
        foreach (var text in texts) (text.Size, text.LeastSize) = (MathF.Floor(best * modifierForMaxSize), 0);
    }

    protected override void OnStart() => SetBiggestFittingFontSize();

    protected override void OnEnable()
    {
        if (RunOnEnable) SetBiggestFittingFontSize();
    }
}
