/*
 * Runs full-screen passes that turn a resolved scene into the finished picture. Run shrinks and
 * blurs the scene into three ever smaller bloom pictures, each made from the one before, then
 * grades scene and bloom together into Graded. Frost works on that result, so it has to come after
 * Run. Both need a vertex array bound by the caller.
 */
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>Turns the light of a drawn scene into the picture's colours: glow, soft distance, exposure, grading.</summary>
sealed class PostPass
{
    readonly ShaderProgram _shrink = new ShaderProgram("screen.vert", "shrink.frag").WithTexture("source", 0);
    readonly ShaderProgram _blur = new ShaderProgram("screen.vert", "blur.frag").WithTexture("source", 0);
    readonly ShaderProgram _grade;
    readonly bool _hasDepthOfField;

    public PostPass(QualitySettings settings)
    {
        _hasDepthOfField = settings.Switch == "HIGH";
        _grade = new ShaderProgram("screen.vert", "grade.frag", settings.Switch)
            .WithTexture("scene", 0).WithTexture("bloomSmall", 1).WithTexture("bloomMiddle", 2).WithTexture("bloomLarge", 3).WithTexture("halfScene", 4);
    }

    public void Run(PictureBuffers buffers, in View view)
    {
        var focus = view.DepthOfField;
        var scene = buffers.Resolved;
        var texel = new Vector2(1f / scene.Width, 1f / scene.Height);
        // Half exists under the same condition as _hasDepthOfField, so buffers and pass must be
        // made from the same settings.
        if (_hasDepthOfField) Shrink(scene, buffers.Half!, texel / 2, 0);

        // Only this step has a threshold above 0; the later bloom steps start from its result.
        Shrink(scene, buffers.Bloom[0].Sharp, texel, threshold: 1);
        Blur(buffers.Bloom[0], 1);
        Shrink(buffers.Bloom[0].Sharp, buffers.Bloom[1].Sharp, texel * 2, 0);
        Blur(buffers.Bloom[1], 1);
        Shrink(buffers.Bloom[1].Sharp, buffers.Bloom[2].Sharp, texel * 6, 0);
        Blur(buffers.Bloom[2], 1);

        buffers.Graded.Bind();
        _grade.Use();
        _grade.Set("texel", texel);
        _grade.Set("focus", new Vector4(focus.From, focus.To, focus.Amount, focus.Radius));
        _grade.Set("solid", view.HasSky ? 0 : focus.To);
        scene.Texture.Bind(0);
        // Units 1 to 3 match the samplers named in the constructor; unit 4 falls back to the scene
        // where there is no half picture.
        for (var i = 0; i < buffers.Bloom.Length; i++) buffers.Bloom[i].Sharp.Texture.Bind(i + 1);
        (buffers.Half ?? scene).Texture.Bind(4);
        DrawScreen();
    }

    /// <summary>A small, blurred copy of the finished picture, for panels of frosted glass.</summary>
    public void Frost(PictureBuffers buffers)
    {
        Shrink(buffers.Graded, buffers.Frost.Sharp, new Vector2(1f / buffers.Graded.Width, 1f / buffers.Graded.Height), 0);
        // Each round reaches farther than the last: 1, 2, then 3 texels.
        for (var width = 1; width <= 3; width++) Blur(buffers.Frost, width);
    }

    public void Free()
    {
        _shrink.Free();
        _blur.Free();
        _grade.Free();
    }

    public static void DrawScreen()
    {
        // Sets up no vertex data of its own; program, target and vertex array must be bound
        // already.
        Gpu.Gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        Gpu.DrawCalls++;
    }

    void Shrink(PictureTarget from, PictureTarget to, Vector2 texel, float threshold)
    {
        to.Bind();
        _shrink.Use();
        _shrink.Set("texel", texel);
        _shrink.Set("threshold", threshold);
        from.Texture.Bind(0);
        DrawScreen();
    }

    /// <summary>
    /// Blurs along the width into Spare, then along the height back into Sharp, since a pass can't
    /// read the picture it writes. The result ends up in Sharp.
    /// </summary>
    void Blur((PictureTarget Sharp, PictureTarget Spare) pair, float width)
    {
        Pass(pair.Sharp, pair.Spare, new Vector2(width / pair.Sharp.Width, 0));
        Pass(pair.Spare, pair.Sharp, new Vector2(0, width / pair.Sharp.Height));

        void Pass(PictureTarget from, PictureTarget to, Vector2 step)
        {
            to.Bind();
            _blur.Use();
            _blur.Set("texel", step);
            from.Texture.Bind(0);
            DrawScreen();
        }
    }
}
