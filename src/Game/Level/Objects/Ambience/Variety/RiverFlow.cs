namespace Brackenride;

/// <summary>Lets a surface flow, and rise and fall: rivers, waterfalls, conveyor belts.</summary>
public sealed class RiverFlow : Component
{
    /// <summary>Speeds are made for so many frames a second.</summary>
    const float FramesPerSecond = 60;

    /// <summary>Widths and heights of the picture in each frame.</summary>
    public float speedX, speedY = 0.1f;

    /// <summary>Instead of flowing evenly it goes to and fro along a curve, in so many seconds and as far as said.</summary>
    public bool UseCustomCurveOnX, UseCustomCurveOnY;
    public AnimationCurve? CustomCurveX, CustomCurveY;
    public float CustomCurveTimeX = 1, CustomCurveTimeY = 1;
    public float CustomCurveAmplitudeX = 1, CustomCurveAmplitudeY = 1;

    public Material? riverMat;

    /// <summary>From 0 for its lowest state to 1 for the highest.</summary>
    public AnimationCurve? ScaleAnimationCurve;

    public float MaximumScale = 1.2f, MinimumScale = 1;

    /// <summary>Seconds.</summary>
    public float ScaleCurveLength = 1;

    float currentScalingTime, _timerX, _timerY;

    protected override void OnStart() => riverMat ??= GetComponent<Renderer>()?.OwnMaterial;

    protected override void OnUpdate()
    {
        if (riverMat.IfExists() is { } water && water.HasProperty("_MainTex"))
            water.Offset = new Vector2(
                UseCustomCurveOnX ? Follow(CustomCurveX, ref _timerX, CustomCurveTimeX) * CustomCurveAmplitudeX : Flow(water.Offset.X, speedX),
                UseCustomCurveOnY ? Follow(CustomCurveY, ref _timerY, CustomCurveTimeY) * CustomCurveAmplitudeY : Flow(water.Offset.Y, speedY));
        if (MaximumScale != MinimumScale) Swell();
    }

    void Swell()
    {
        if (currentScalingTime > ScaleCurveLength) currentScalingTime = 0;
        var height = MinimumScale + (ScaleAnimationCurve?.Evaluate(currentScalingTime / ScaleCurveLength) ?? 0) * (MaximumScale - MinimumScale);
        Transform.LocalScale = Transform.LocalScale with { Y = height };
        currentScalingTime += Time.Delta;
    }

    static float Flow(float offset, float speed)
    {
        offset += speed * FramesPerSecond * Time.Delta;
        return offset is < -1 or > 1 ? 0 : offset;
    }

    static float Follow(AnimationCurve? curve, ref float timer, float seconds)
    {
        timer += Time.Delta;
        if (timer > seconds) timer -= seconds;
        return curve?.Evaluate(timer / seconds) ?? 0;
    }
}
