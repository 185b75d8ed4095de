namespace Brackenride;

/// <summary>Little stars for whatever the player has won.</summary>
static class Sparks
{
    /// <summary>They wait in the middle of an element, and fly off in all directions at once when they are played.</summary>
    public static ParticleSystem Burst(this RectTransform parent) => parent.NewChild("Burst")
        .Middle(0, 0).SceneObject.AddComponent<ParticleSystem>(static sparks =>
    {
        sparks.PlaysOnEnable = sparks.Loops = false;
        (sparks.EmissionRate, sparks.Burst, sparks.Shape, sparks.Sprite) = (0, 16, ParticleShape.Sphere, Icons.Get("star"));
        (sparks.StartSpeed, sparks.StartSize, sparks.Lifetime, sparks.Spin) = ((160, 420), (10, 26), (0.5f, 0.9f), (-240, 240));
        (sparks.Gravity, sparks.Drag) = (0.7f, 1.2f);
    });
}
