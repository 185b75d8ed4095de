namespace Brackenride;

/// <summary>Gives a thing one of several shapes, another each time.</summary>
public sealed class RandomizeMesh : Component
{
    public List<Mesh> PossibleMeshes = [];
    public MeshRenderer MeshHolder = null!;

    protected override void OnStart() => MeshHolder.Mesh = PossibleMeshes.GetRandomElement();
}
