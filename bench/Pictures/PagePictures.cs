using System.Globalization;
using System.Numerics;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Saves pictures of one page with sample data, in windows of several shapes.</summary>
static class PagePictures
{
    const int FramesToSettle = 60, MostFrames = 600;

    static readonly string[] _usualSizes = ["960x540", "1280x720", "2560x1080", "1024x768"];

    public static void Save(string folder, string name, string[] sizes)
    {
        var page = PageSample.Find(name)
            ?? throw new ArgumentException($"There is no page '{name}'. Pages: {string.Join(", ", PageSample.All.Select(static s => s.About.Name))}.");
        Directory.CreateDirectory(folder);
        using var data = DataFolder.UseTemporary();
        using var host = new WindowHost(new WindowOptions("Brackenride") { Quality = PictureQuality.High, HasInput = false });
        var cost = new InterfaceCost();
        PagePreview.Open(page, () => host.Skip(1));
        TakePhotos(host);
        foreach (var size in sizes is [] ? _usualSizes : sizes)
        {
            var shape = SizeOf(size);
            host.Resize((int)shape.X, (int)shape.Y);
            host.Skip(FramesToSettle);
            // Windows take their time to change.
            for (var i = 0; i < MostFrames && (Screen.Size != shape || PhotoStudio.instance.IsAtWork); i++) host.RunFrame(Time.Step);
            // After skipped frames one picture draws all far shadows at once: that isn't what the page costs.
            host.RunFrame(Time.Step);
            var path = Path.Combine(folder, $"{name}-{size}.png");
            host.SaveScreenshot(path);
            Console.WriteLine(
                $"{path}: {Canvas2D.DrawCalls} draw calls, and {host.LastPicture.DrawCalls} with {host.LastPicture.Triangles} triangles behind the page");
            // Hundreds of frames: whoever asks for certain sizes wants to look, not to measure.
            if (sizes is []) cost.Print(host);
        }
    }

    /// <param name="text">As in 1280x720.</param>
    public static Vector2 SizeOf(string text)
    {
        var sides = text.Split('x');
        return new Vector2(int.Parse(sides[0], CultureInfo.InvariantCulture), int.Parse(sides[1], CultureInfo.InvariantCulture));
    }

    /// <summary>Pictures of bikes and clothes are taken in frames that are drawn: small ones take no time.</summary>
    static void TakePhotos(WindowHost host)
    {
        host.Resize(160, 90);
        host.Skip(FramesToSettle);
        for (var i = 0; i < MostFrames && PhotoStudio.instance.IsAtWork; i++) host.RunFrame(Time.Step);
    }
}
