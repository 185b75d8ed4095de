namespace Brackenride;

/// <summary>Lets a part of something light up in its own shape.</summary>
public sealed class MeshFlashParticle : Component
{
    const float Overlap = 1.05f;

    public ParticleSystem OwnPs = null!;

    public void SetMeshAndFlash(Mesh mesh, Transform parent)
    {
        OwnPs.Mesh = mesh;
        OwnPs.StartSizePerAxis = parent.LocalScale * Overlap;
        if (parent.LossyScale.X < 0) Transform.LocalScale = new Vector3(-1, 1, 1);
        OwnPs.Play();
    }
}
