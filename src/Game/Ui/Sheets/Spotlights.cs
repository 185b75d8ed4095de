namespace Brackenride;

/// <summary>Puts spotlights on pages.</summary>
static class Spotlights
{
    /// <param name="aspect">Width over height of the place.</param>
    public static Spotlight Spot(this RectTransform parent, float aspect, bool isReward = true, float radius = 18)
    {
        var ground = parent.Box("Spotlight", new BoxStyle(Vector4.One) { Radius = radius });
        var (rays, glow) = (ground.Rect().Photo(null, radius).Over(), ground.Rect().Photo(null, radius).Over());
        var light = ground.SceneObject.AddComponent<Spotlight>(s => (s.Ground, s.Rays, s.Glow) = (ground, rays, glow));
        light.Set(isReward, aspect);
        return light;
    }
}
