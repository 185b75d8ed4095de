namespace Brackenride;

/// <summary>Routines that wait and then call. Whoever starts one carries it.</summary>
public static class DelayCallMaster
{
    /// <summary>Never calls before the caller has gone on, be the time ever so short.</summary>
    public static IEnumerator<Wait?> WaitAndDoIE(float time, Action? OnComplete, bool isUsingUnscaleTime = false)
    {
        yield return For(time, isUsingUnscaleTime);
        OnComplete?.Invoke();
    }

    /// <summary>Calls without end, with the number of earlier calls.</summary>
    public static IEnumerator<Wait?> RepeatCall(float timeRate, Action<int>? action, bool isUsingUnscaleTime = false) =>
        RepeatCall(timeRate, int.MaxValue, action, isUsingUnscaleTime);

    public static IEnumerator<Wait?> RepeatCall(float timeRate, Action? action, bool isUsingUnscaleTime = false) =>
        RepeatCall(timeRate, _ => action?.Invoke(), isUsingUnscaleTime);

    /// <summary>Ends one wait after its last call.</summary>
    public static IEnumerator<Wait?> RepeatCall(float timeRate, int callTimes, Action<int>? action, bool isUsingUnscaleTime = false)
    {
        for (var call = 0; call < callTimes; call++)
        {
            action?.Invoke(call);
            yield return For(timeRate, isUsingUnscaleTime);
        }
    }

    public static IEnumerator<Wait?> WaitForEndOfFrame(Action? action)
    {
        yield return Wait.EndOfFrame;
        action?.Invoke();
    }

    /// <summary>With no frames to wait it calls at once.</summary>
    public static IEnumerator<Wait?> WaitForFrame(Action? action, int frame)
    {
        for (; frame > 0; frame--) yield return Wait.Frame;
        action?.Invoke();
    }

    static Wait For(float seconds, bool inRealTime) => inRealTime ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds);
}
