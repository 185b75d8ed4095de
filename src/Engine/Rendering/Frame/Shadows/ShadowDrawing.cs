/*
 * Draws shadow casters into a depth map in batches held to a triangle budget. The caller starts a
 * map with index 0 and passes each returned index back in until it reaches the list's count.
 */
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>Fills shadow maps: only depths, seen from the sun.</summary>
sealed class ShadowDrawing(float anisotropy)
{
    readonly ShaderProgram _solid = new("shadow.vert", "shadow.frag");
    readonly ShaderProgram _cut = new ShaderProgram("shadow.vert", "shadow.frag", "CUT").WithTexture("mainTexture", 0);

    public void Free()
    {
        _solid.Free();
        _cut.Free();
    }

    /// <summary>Adds things to a map until they come to that many triangles; answers with which to go on.</summary>
    public int Draw(PictureTarget map, in SunView view, DrawList casters, int from, int triangles)
    {
        map.Bind();
        // Only the first batch clears and sorts: a later sort could move items across the saved
        // index, so that some were drawn twice or left out.
        if (from == 0)
        {
            Gpu.Gl.Clear(ClearBufferMask.DepthBufferBit);
            casters.Sort();
        }
        Gpu.Gl.Disable(EnableCap.CullFace);
        ShaderProgram? inUse = null;
        var i = from;
        // The budget is checked before each item, so the last may overshoot: with 100 left, 900
        // indices leave -200 and end the loop.
        for (; i < casters.Count && triangles > 0; i++)
        {
            ref readonly var item = ref casters[i];
            var material = item.Material;
            var program = material.IsCut ? _cut : _solid;
            if (program != inUse)
            {
                inUse = program;
                program.Use();
                program.Set("light", view.Matrix);
            }
            if (material.IsCut) material.MainTexture!.OnCard(anisotropy).Bind(0);
            program.Set("world", item.World);
            item.Mesh.Bind();
            Gpu.DrawTriangles(item.First, item.Count);
            triangles -= item.Count / 3;
        }
        Gpu.Gl.Enable(EnableCap.CullFace);
        return i;
    }
}
