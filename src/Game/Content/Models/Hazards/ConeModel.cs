/*
 * A square slab carries a turned cone, and two pale bands are laid around it, with RadiusAt giving
 * the cone's radius at their edges so that they follow its slope.
 */
namespace Brackenride;

/// <summary>Models a traffic cone. It stands on the origin.</summary>
static class ConeModel
{
    public const float Height = 0.62f, Width = 0.42f;

    public static Mesh Build()
    {
        var mesh = new MeshBuilder { Paint = new Paint(0xE8622A, 0.5f) };
        mesh.Box(new Vector3(Width, 0.04f, Width), 0.015f, Poses.At(new Vector3(0, 0.02f, 0)));
        mesh.Lathe([new(0, 0.04f), new(0.15f, 0.04f), new(0.035f, Height - 0.01f), new(0.02f, Height), new(0, Height)], Poses.At(default), 18);
        mesh.Paint = new Paint(0xF4EBDC, 0.4f);
        foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(0.2f, 0.31f), (0.39f, 0.47f)])
            mesh.Lathe([new(RadiusAt(from), from), new(RadiusAt(from) + 0.004f, from), new(RadiusAt(to) + 0.004f, to), new(RadiusAt(to), to)],
                Poses.At(default), 18);
        return mesh.ToMesh("Cone");

        // Repeats the slope of the cone's profile: 0.15 at height 0.04, 0.035 at Height - 0.01. At
        // 0.2 it gives about 0.118.
        static float RadiusAt(float height) => 0.15f - 0.115f * (height - 0.04f) / (Height - 0.05f);
    }
}
