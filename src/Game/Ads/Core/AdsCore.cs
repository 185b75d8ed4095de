namespace Brackenride;

/// <summary>Turns what the game wants to show into calls of one or more ad networks. Asking whether an ad is ready costs nothing and changes nothing.</summary>
public abstract class AdsCore : Component
{
    public AdCoreType type;

    /// <summary>Comes once, before <see cref="InitializeMediation"/>.</summary>
    public abstract void InitStats(string configSt);

    /// <summary>Starts the network, and then loads the formats that are wanted from the start.</summary>
    public abstract void InitializeMediation(bool initFA, bool initRW, bool initAO, bool initAR, bool initBN, bool initMRec);

    /// <summary>What is wrong with its settings, a line for each fault.</summary>
    public abstract string DebugRecheckLogic();

    public abstract void InitializeFAAds(string groupName);

    public abstract bool IsFAReady(string pos);

    public abstract void ShowFA(string pos);

    public abstract void InitializeRWAds();

    public abstract bool IsRWReady();

    public abstract void ShowRewarded();

    public abstract void InitializeBNAds();

    public abstract bool IsBNReady();

    public abstract void ShowBanner();

    public abstract void HiddenBanner();

    public abstract void DestroyBanner();

    public abstract void InitializeLaunchAOAds();

    public abstract bool IsLaunchAOReady();

    public abstract void ShowLaunchAppOpen();

    public abstract void InitializeResumeAOAds();

    public abstract bool IsResumeAOReady();

    public abstract void ShowResumeAppOpen();

    public abstract void InitializeMRECAds();

    public abstract bool IsMRECReady();

    public abstract void ShowMrec(SceneObject targetObj, Camera camera);

    public abstract void ShowMrec(SceneObject targetObj);

    public virtual void ShowMrec(AdPosition adPosition) { }

    /// <summary>Pixels.</summary>
    public abstract Vector2 GetMrecSize();

    public abstract void HiddenMrec();

    public abstract void DestroyMrec();

    public abstract void UpdateMrecPos(SceneObject targetObj, Camera camera);

    public abstract void UpdateMrecPos(SceneObject targetObj);

    public virtual void UpdateMrecPos(AdPosition adPosition) { }
}
