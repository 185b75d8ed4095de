namespace Brackenride;

/// <summary>Paints a container in one of the colours that a shipping line has.</summary>
public sealed class ContainerCustom : Component
{
    public Material[] listMat = [];

    /// <summary>It is painted when the level starts.</summary>
    public bool isAuto;

    public void Random()
    {
        if (GetComponent<MeshRenderer>() is { } renderer && listMat.Length > 0) renderer.Material = listMat.GetRandomElement();
    }

    protected override void OnStart()
    {
        if (isAuto) Random();
    }
}
