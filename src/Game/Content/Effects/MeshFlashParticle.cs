namespace Brackenride;

/// <summary>Lets a part of something light up in its own shape.</summary>
public sealed class MeshFlashParticle : Component
{
    const float Overlap = 1.05f;

    public ParticleSystem OwnPs = null!;

    /// <param name="parent">The part that has the mesh. The flash hangs on it, and so is as large, stretched or mirrored as the part.</param>
    public void SetMeshAndFlash(Mesh mesh, Transform parent)
    {
        Transform.SetParent(parent, keepWorldPose: false);
        OwnPs.Mesh = mesh;
        OwnPs.StartSizePerAxis = new Vector3(Overlap);
        OwnPs.Play();
    }
}
