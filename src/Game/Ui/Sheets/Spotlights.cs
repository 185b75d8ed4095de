/*
 * Builds a spotlight from a ground panel and two pictures stretched over it, which start without a
 * sprite, and hands all three to a Spotlight component before its first Set.
 */
namespace Brackenride;

/// <summary>Puts spotlights on pages.</summary>
static class Spotlights
{
    public static Spotlight Spot(this RectTransform parent, bool isReward = true, float radius = 18)
    {
        var ground = parent.Box("Spotlight", new BoxStyle(Vector4.One) { Radius = radius });
        var (rays, glow) = (ground.Rect().Photo(null, radius).Over(), ground.Rect().Photo(null, radius).Over());
        rays.CoversAll = glow.CoversAll = true;
        var light = ground.SceneObject.AddComponent<Spotlight>(s => (s.Ground, s.Rays, s.Glow) = (ground, rays, glow));
        light.Set(isReward);
        return light;
    }
}
