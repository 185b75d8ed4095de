namespace Brackenride;

/// <summary>Switches for those who work on the services.</summary>
public sealed class TF_SETUP : Component
{
    /// <summary>Shows what only developers should see, and lets them say what brought the player here.</summary>
    public bool isDebugRunTime;

    /// <summary>Leaves <see cref="DebugToggle">switches for developers</see> on the pages.</summary>
    public bool isHack;

    public static TF_SETUP? Ins { get => field.IfExists(); private set; }

    public static EOAAction OpenAdAction { get; set; }

    public bool IsDebugRunTime => isDebugRunTime;

    public bool IsHack => isHack;

    /// <summary>Ads for trying out are never asked for.</summary>
    public bool UseAdmobTestID => false;

    protected override void OnCreate()
    {
        SceneObject.KeepAcrossLoads();
        Ins = this;
        Statics.ResetWithHost(static () => (Ins, OpenAdAction) = (null, EOAAction.NONE));
    }
}
