/*
 * Gathers the values that shaders need for one picture into a single block and copies it to a
 * uniform buffer. One Set fills in the camera, the other the atmosphere with its lamps and fog;
 * they write different components, so either may come first. SceneRenderer keeps one instance,
 * fills it for each camera, adds the shadow matrices itself and calls Upload before it draws the
 * scene.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>What all shaders know of a picture; the same order as in Shaders/frame.glsl.</summary>
[StructLayout(LayoutKind.Sequential)]
struct FrameConstants
{
    public const uint Binding = 0;

    public Matrix4x4 View, Projection, NearShadow, FarShadow;
    public Vector4 Eye, CameraRight, CameraUp, CameraForward;
    public Vector4 SunDirection, SunColor, AmbientSky, AmbientHorizon, AmbientGround;
    public Vector4 FogColor, FogGlow, Fog;
    /// <summary>
    /// CoverSlope is filled from two sides: X, Y and W by the atmosphere, Z by the view.
    /// </summary>
    public Vector4 Cover, CoverSlope, DirtTint, RockTint, WaterColor;
    public Vector4 SkyZenith, SkyMiddle, SkyHorizon, SkyGlow, CloudLit, CloudDark;
    public Vector4 Grading, DarkTint, LightTint;
    public Vector4 VeilColor, Veil;
    public Vector4 SeenAir, SeenCover, SeenDirt, SeenRock;
    public LampList LampPlaces, LampLights, LampAims;

    public void Set(in View view)
    {
        View = view.ToCamera;
        Projection = view.ToScreen;
        Eye = new Vector4(view.Eye, Time.Now);
        CameraRight = new Vector4(view.Right * view.Reach.X, 0);
        CameraUp = new Vector4(view.Up * view.Reach.Y, 0);
        CameraForward = new Vector4(view.Forward, 0);
        // Farther than where everything is out of focus, differences would only fringe the edges.
        CoverSlope.Z = view.DepthOfField.To;
    }

    public void Set(Atmosphere air)
    {
        SunDirection = new Vector4(Vector3.Normalize(air.SunDirection), 0);
        SunColor = Light(air.SunColor, air.SunStrength * MathF.PI);
        AmbientSky = Light(air.AmbientSky, air.AmbientStrength);
        AmbientHorizon = Light(air.AmbientHorizon, air.AmbientStrength);
        AmbientGround = Light(air.AmbientGround, air.AmbientStrength);
        FogColor = Light(air.FogColor);
        FogGlow = Light(air.FogColor, 0.6f) + Light(air.SkyGlow, 0.6f);
        Fog = new Vector4(air.FogDensity, air.FogFalloff, air.FogHeight, air.FogLimit);
        // Light leaves W at 0, so the fourth component is put back unconverted: it is no part of
        // the colour.
        Cover = Light(new Vector3(air.Cover.X, air.Cover.Y, air.Cover.Z)) with { W = air.Cover.W };
        (CoverSlope.X, CoverSlope.Y) = (air.CoverSlope.X, air.CoverSlope.Y);
        DirtTint = Light(air.DirtTint);
        RockTint = Light(air.RockTint);
        WaterColor = Light(air.WaterColor) with { W = air.WaterClarity };
        CoverSlope.W = air.WaterLevel;
        SkyZenith = Light(air.SkyZenith) with { W = air.CloudAmount };
        SkyMiddle = Light(air.SkyMiddle);
        SkyHorizon = Light(air.SkyHorizon);
        SkyGlow = Light(air.SkyGlow) with { W = air.Darkness };
        CloudLit = Light(air.CloudLit, 1.15f);
        CloudDark = Light(air.CloudDark);
        // LampList has room for Lamp.Most entries. Places past the count keep what an earlier
        // picture left there, so shaders must go by the count in Grading.W.
        var lamps = Math.Min(air.Lamps.Length, Lamp.Most);
        for (var i = 0; i < lamps; i++)
        {
            LampPlaces[i] = new Vector4(air.Lamps[i].Place, air.Lamps[i].Reach);
            LampLights[i] = Light(air.Lamps[i].Color, air.Lamps[i].Strength * MathF.PI);
            // W is 0 for a lamp without an aim and 1 for one with.
            LampAims[i] = new Vector4(air.Lamps[i].Aim.Normalised(), air.Lamps[i].Aim == default ? 0 : 1);
        }
        Grading = new Vector4(air.Exposure, air.Saturation, air.Contrast, lamps);
        DarkTint = new Vector4(air.DarkTint, 0);
        LightTint = new Vector4(air.LightTint, 0);
        var fog = air.Fog;
        VeilColor = Light(fog.Color) with { W = fog.Mode == FogMode.None ? 0 : 1 };
        // W is one over the fog's length, so 10 to 60 gives 0.02. An end at or before the start
        // counts as 0.001 long, which gives 1000 and avoids a division by zero.
        Veil = new Vector4((float)fog.Mode, fog.Density, fog.Start, 1 / MathF.Max(fog.End - fog.Start, 1e-3f));
        // The Seen colours skip Light and stay as they were set. The exposure is therefore brought
        // to the same gamma: 2 becomes about 1.37.
        SeenAir = new Vector4((fog.Mode == FogMode.None ? air.FogColor : fog.Color) * MathF.Pow(air.Exposure, 1 / 2.2f), 0);
        (SeenCover, SeenDirt, SeenRock) = (air.Cover, new Vector4(air.DirtTint, 0), new Vector4(air.RockTint, 0));

        static Vector4 Light(Vector3 color, float strength = 1) => new(Colors.Linear(color) * strength, 0);
    }

    /// <summary>
    /// The one field is repeated Lamp.Most times inside the struct, so the lamps lie in the same
    /// memory as the rest and are uploaded with it.
    /// </summary>
    [InlineArray(Lamp.Most)]
    public struct LampList
    {
        Vector4 _first;
    }

    /// <summary>Hands the constants to the graphics card.</summary>
    public readonly void Upload(uint buffer)
    {
        Gpu.Gl.BindBuffer(BufferTargetARB.UniformBuffer, buffer);
        Gpu.Gl.BufferData(BufferTargetARB.UniformBuffer, new ReadOnlySpan<FrameConstants>(in this), BufferUsageARB.StreamDraw);
        Gpu.Gl.BindBufferBase(BufferTargetARB.UniformBuffer, Binding, buffer);
    }
}
