using System.Diagnostics;
using Brackenride.Engine;
using Silk.NET.OpenGL;

namespace Brackenride.Bench;

/// <summary>
/// What stays in memory when somebody rides level after level, with the menu between them, how long he waits for each,
/// and whether one that comes back still looks as it did.
/// </summary>
static class MemoryBench
{
    /// <summary>The second is for the loading page to fade away.</summary>
    const int FramesToSettle = 5, FramesToOpen = 100;

    const uint MostNames = 20000;

    /// <param name="levels">All, and the first one again, if none is given.</param>
    public static void Measure(PictureQuality quality, int[] levels)
    {
        if (levels is []) levels = [.. Levels.All.Append(Levels.All[0]).Select(static level => level.Number)];
        using var folder = DataFolder.UseTemporary();
        using var host = new WindowHost(new WindowOptions("Brackenride") { Width = 640, Height = 360, Quality = quality });
        PlayerPrefsHelper.IsFirstStart = PlayerPrefsHelper.UseFullscreen = false;
        GameStart.Play();
        var pictures = new Dictionary<int, byte[]>();
        ReachMenu();
        foreach (var level in levels)
        {
            var clock = Stopwatch.StartNew();
            SceneController.Instance.Ride(level);
            do host.RunFrame(); while (LevelController.Instance.PlayerBike is null || Curtain.IsDown);
            var waited = clock.Elapsed.TotalSeconds;
            Tell($"level {level}, which came after {waited:0.0} s");
            var picture = TakePicture();
            // Wind accounts for less than one; a track without its paint for far more.
            if (!pictures.TryAdd(level, picture)) Console.WriteLine($"  it looks {Difference(pictures[level], picture):0.0} % different from the first time");
            InGameUIController.Instance!.ForceMenu(toMain: true);
            ReachMenu();
        }

        void ReachMenu()
        {
            do host.RunFrame(); while (MainMenuUI.Instance is not { state: MainMenuState.Garage } || Curtain.IsDown || PhotoStudio.instance.IsAtWork);
            Tell($"in the menu");
        }

        byte[] TakePicture()
        {
            var path = Path.Combine(Path.GetTempPath(), $"{Guid.NewGuid():N}.png");
            host.Skip(FramesToOpen);
            host.SaveScreenshot(path);
            var picture = ImageFile.Decode(File.ReadAllBytes(path))!.Value.Rgba;
            File.Delete(path);
            return picture;
        }

        void Tell(string when)
        {
            for (var i = 0; i < FramesToSettle; i++) host.RunFrame();
            Console.WriteLine($"{when}: {OnCard() / 1e6:0} MB on the graphics card, {Environment.WorkingSet / 1e6:0} MB in the process (at most 600), "
                + $"{GC.GetTotalMemory(forceFullCollection: false) / 1e6:0} MB of it objects");
        }
    }

    static double Difference(byte[] one, byte[] other) => one.Zip(other, static (a, b) => Math.Abs(a - b)).Average() / 2.55;

    /// <summary>All textures with their smaller copies, and all meshes, as the driver tells it.</summary>
    static long OnCard()
    {
        var (gl, bytes) = (Gpu.Gl, 0L);
        gl.ActiveTexture(TextureUnit.Texture13); // from which nobody reads
        for (uint name = 1; name < MostNames; name++)
        {
            if (gl.IsBuffer(name))
            {
                gl.BindBuffer(BufferTargetARB.CopyReadBuffer, name);
                gl.GetBufferParameter(BufferTargetARB.CopyReadBuffer, BufferPNameARB.Size, out int size);
                bytes += size;
            }
            if (!gl.IsTexture(name)) continue;
            gl.BindTexture(TextureTarget.Texture2D, name);
            for (var level = 0; ; level++)
            {
                gl.GetTexLevelParameter(TextureTarget.Texture2D, level, GetTextureParameter.TextureWidth, out int width);
                gl.GetTexLevelParameter(TextureTarget.Texture2D, level, GetTextureParameter.TextureHeight, out int height);
                bytes += width * height * 4L;
                if (width <= 1 && height <= 1) break;
            }
        }
        return bytes;
    }
}
