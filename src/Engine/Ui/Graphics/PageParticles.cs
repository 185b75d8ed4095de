/*
 * Paints each particle as its system's sprite, or as a round dot where there is none. The canvas
 * transform is shared state: it is replaced for each particle and put back after the last, so
 * later drawing isn't shifted.
 */
namespace Brackenride.Engine;

/// <summary>Draws the particles that fly over a page.</summary>
static class PageParticles
{
    public static void Draw(ParticleSystem system)
    {
        if (system.ParticleCount == 0) return;
        var outer = Canvas2D.Transform;
        // Those that don't follow the element are placed in the window itself.
        var space = system.IsInWorldSpace ? Matrix3x2.CreateTranslation(0, Screen.Height) : outer;
        foreach (ref readonly var particle in system.Particles)
        {
            var (size, alpha) = system.LookOf(particle);
            var color = particle.Color with { W = alpha };
            // The order matters: turn about the particle's own middle, then move, then enter the
            // chosen space. Y is negated because canvas Y grows downward.
            Canvas2D.Transform = Matrix3x2.CreateRotation(float.DegreesToRadians(particle.Angle))
                * Matrix3x2.CreateTranslation(particle.Position.X, -particle.Position.Y) * space;
            if (system.Sprite is { } sprite)
            {
                var height = size / sprite.AspectRatio;
                Canvas2D.Image(sprite.Texture, new Rectangle(-size / 2, -height / 2, size, height), sprite.Part, color);
            }
            else Canvas2D.Box(new Rectangle(-size / 2, -size / 2, size, size), color, size / 2);
        }
        Canvas2D.Transform = outer;
    }
}
