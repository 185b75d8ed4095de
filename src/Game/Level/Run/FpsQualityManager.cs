namespace Brackenride;

/// <summary>
/// Makes do with a plainer picture, without shadows, when the machine can't keep up with a ride. For players who haven't chosen one themselves.
/// </summary>
public sealed class FpsQualityManager : Component
{
    /// <summary>Seconds.</summary>
    const float checkDuration = 3;

    public int targetFps = 30;

    float timer;
    int frameCount;

    protected override void OnUpdate()
    {
        // Loading says nothing about how fast the machine draws.
        if (LevelController.Instance is not { IsGameRunning: true }) return;
        timer += Time.RealDelta;
        frameCount++;
        if (timer < checkDuration) return;

        var average = frameCount / timer;
        Log.Info($"Average FPS over {checkDuration}s: {average:0.0}");
        (timer, frameCount) = (0, 0);
        if (average >= targetFps) return;
        Enabled = false;
        Display.HasShadows = false;
        Display.Quality = (PictureQuality)Math.Max((int)Display.Quality - 1, (int)PictureQuality.Low);
        Log.Error("Change Quality to Fastest");
    }
}
