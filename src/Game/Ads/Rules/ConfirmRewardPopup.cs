namespace Brackenride;

/// <summary>Offers something for watching an ad, each offer with a body of its own. It stays until the player has earned it or doesn't want it.</summary>
public sealed class ConfirmRewardPopup : Component
{
    public List<SceneObject> content = [];

    SceneObject? _currentContent;
    Action? _completeCallback;

    /// <param name="id">The place of the offer among the bodies.</param>
    public void Show(int id, Action? callback)
    {
        SceneObject.SetActive(true);
        (_currentContent, _completeCallback) = (content[id], callback);
        _currentContent.SetActive(true);
        AnimationCommon.ScaleInPopup(_currentContent.Transform);
    }

    public void Confirm() => CallAdsManager.ShowRewardVideo("", () =>
    {
        var callback = _completeCallback;
        Cancel();
        callback?.Invoke();
    });

    public void Cancel()
    {
        CommonHelper.HideObject(_currentContent);
        (_currentContent, _completeCallback) = (null, null);
        SceneObject.SetActive(false);
    }
}
