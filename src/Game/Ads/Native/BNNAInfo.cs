namespace Brackenride;

/// <summary>The native banner, named as it is sent. It begins large and gets small.</summary>
public sealed class BNNAInfo
{
    public bool isEnable;
    public string id = "";
    public string layout = "";
    public int reloadTime, closeableTime;
}
