using System.Net.NetworkInformation;

namespace Brackenride;

/// <summary>Says whether this machine has a way out into a network. Whether anybody answers there is another question.</summary>
public static class InternetManager
{
    public static bool IsInternetAvailable => NetworkInterface.GetIsNetworkAvailable();

    public static void WaitInternet(Component monoBehaviour, Action? callback) => monoBehaviour.StartRoutine(Wait(callback));

    static IEnumerator<Wait?> Wait(Action? callback)
    {
        yield return Engine.Wait.Until(static () => IsInternetAvailable);
        callback?.Invoke();
    }
}
