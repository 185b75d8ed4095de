/*
 * Allocates the render targets for one picture size and quality and frees them together.
 * SceneRenderer draws into Scene and copies that to Resolved, and PostPass turns it into Graded by
 * way of the smaller pictures. Where the settings have no shadows, there is no post pass, and
 * Resolved and Graded are one target.
 */
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>The intermediate pictures that a view of one size needs.</summary>
sealed class PictureBuffers
{
    public PictureBuffers(int width, int height, QualitySettings settings)
    {
        (Width, Height) = (width, height);
        var isPlain = settings.ShadowSize == 0;
        Scene = new SceneTarget(width, height, isPlain ? InternalFormat.Rgba8 : InternalFormat.Rgba16f, settings.Samples);
        Graded = new PictureTarget(width, height, InternalFormat.Rgba8);
        if (isPlain)
        {
            // One target under two names: copying the scene out of its buffer already yields the
            // finished picture.
            Resolved = Graded;
            return;
        }
        Resolved = new PictureTarget(width, height, InternalFormat.Rgba16f);
        Depth = new PictureTarget(width, height, InternalFormat.DepthComponent24);
        Half = settings.Switch == "HIGH" ? Part(2, InternalFormat.Rgba16f) : null;
        Bloom = [Pair(2, InternalFormat.Rgba16f), Pair(4, InternalFormat.Rgba16f), Pair(16, InternalFormat.Rgba16f)];
        Frost = Pair(4, InternalFormat.Rgba8);
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Whether a camera has drawn with them in this frame.</summary>
    public bool IsNeeded { get; set; }

    /// <summary>Where the world is drawn.</summary>
    public SceneTarget Scene { get; }

    public PictureTarget Resolved { get; }

    /// <summary>How far away everything is, for surfaces that mirror it.</summary>
    public PictureTarget? Depth { get; }

    public PictureTarget? Half { get; }

    public (PictureTarget Sharp, PictureTarget Spare)[] Bloom { get; } = [];

    /// <summary>
    /// Holds nulls in a plain picture, so it may only be used where Resolved and Graded differ.
    /// </summary>
    public (PictureTarget Sharp, PictureTarget Spare) Frost { get; }

    /// <summary>The finished picture.</summary>
    public PictureTarget Graded { get; }

    public void Free()
    {
        Scene.Free();
        Graded.Free();
        // A plain picture ends here: going on would free the shared target twice and then reach
        // the null Frost.
        if (Resolved == Graded) return;
        Resolved.Free();
        Depth?.Free();
        Half?.Free();
        foreach (var (sharp, spare) in Bloom)
        {
            sharp.Free();
            spare.Free();
        }
        Frost.Sharp.Free();
        Frost.Spare.Free();
    }

    /// <summary>
    /// At least one pixel each way: a side of 10 divided by 16 would be 0.
    /// </summary>
    PictureTarget Part(int divisor, InternalFormat format) => new(Math.Max(1, Width / divisor), Math.Max(1, Height / divisor), format);

    (PictureTarget, PictureTarget) Pair(int divisor, InternalFormat format) => (Part(divisor, format), Part(divisor, format));
}
