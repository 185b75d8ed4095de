/*
 * A thin plate rests with its underside at the origin's height, and pairs of glowing beams on its
 * top form chevrons whose tips point to +z.
 */
namespace Brackenride;

/// <summary>Models a plate that lies on the track, with glowing chevrons that point ahead.</summary>
static class BoostPadModel
{
    public const float Length = 3.2f;

    const float HalfWidth = 0.85f, Thickness = 0.02f;
    const int Chevrons = 4;

    public static Mesh Build()
    {
        var mesh = new MeshBuilder { Paint = new Paint(0x20303E, 0.5f) };
        mesh.Box(new Vector3(2 * HalfWidth, Thickness, Length), 0.005f, Poses.At(new Vector3(0, Thickness / 2, 0)));
        mesh.Paint = new Paint(0x3CE8D2, 0.4f, glow: 0.8f);
        for (var i = 0; i < Chevrons; i++)
        {
            // Tips run from z = -0.88 to 1.52, and the arms reach 0.56 back, so the chevrons stay
            // within the plate's ±1.6.
            var tip = new Vector3(0, Thickness, Length * ((i + 0.9f) / Chevrons - 0.5f));
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                mesh.Beam(tip, tip + new Vector3(side * HalfWidth * 0.85f, 0, -Length / Chevrons * 0.7f), 0.16f, 0.02f, Vector3.UnitY);
        }
        return mesh.ToMesh("Boost pad");
    }
}
