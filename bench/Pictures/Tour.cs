using System.Globalization;
using System.Numerics;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Shows places along a level as a rider's camera would see them, whether or not anybody can ride there yet, and the whole of it from above.</summary>
sealed class Tour
{
    public const string Map = "map";

    /// <summary>Long enough for scenery to be merged, and for the camera to be where it was sent.</summary>
    const int FramesToSettle = 4, FramesToOpen = 100;

    readonly WindowHost _host;
    readonly Course _course;
    readonly VirtualCamera _camera;

    /// <param name="level">The one that has just begun.</param>
    public Tour(WindowHost host, int level)
    {
        (_host, _course) = (host, Levels.Find(level)!.Ride());
        var tour = new SceneObject("Tour");
        tour.KeepAcrossLoads();
        _camera = tour.AddComponent<VirtualCamera>(static c => c.Priority = int.MaxValue);
    }

    public static void Save(string folder, int level, PictureQuality quality, IEnumerable<string> places)
    {
        Directory.CreateDirectory(folder);
        using var host = new WindowHost(new WindowOptions("Brackenride") { Quality = quality });
        LevelStart.Play(level, rider: null, () => host.Skip(1));
        var tour = new Tour(host, level);
        foreach (var place in places) tour.Save(Path.Combine(folder, $"level{level}-{quality.ToString().ToLowerInvariant()}-{place}.png"), place);
    }

    /// <param name="place">Metres along the level, or <see cref="Map"/>.</param>
    public void Save(string path, string place, string remark = "")
    {
        CameraController.Instance!.GetComponent<CameraBrain>()!.DefaultBlendTime = 0;
        if (InGameUIController.Instance!.SceneObject.IsActive)
        {
            InGameUIController.Instance.SceneObject.SetActive(false);
            // The loading page fades away.
            _host.Skip(FramesToOpen);
        }
        var (eye, target) = place == Map ? FromAbove(_course) : Beside(_course, Along(_course, place));
        _camera.Transform.SetPose(eye, Rotations.Look(target - eye, place == Map ? Vector3.UnitZ : Vector3.UnitY));
        _host.Skip(FramesToSettle);
        _host.SaveScreenshot(path);
        Console.WriteLine($"{path}: {_host.LastPicture.DrawCalls} draw calls, {_host.LastPicture.Triangles} triangles{remark}");
    }

    /// <summary>In metres, or where the first object of that name is.</summary>
    static float Along(Course course, string place) =>
        float.TryParse(place, CultureInfo.InvariantCulture, out var metres) ? metres : course.Objects.First(o => o.Name == place).Place.Z;

    static (Vector3 Eye, Vector3 Target) Beside(Course course, float along)
    {
        const float height = 2, ahead = 3;
        var track = course.HeightAt(along);
        return (course.Route.ToWorld(new Vector3(9, track + height, along)), course.Route.ToWorld(new Vector3(0, track + height / 2, along + ahead)));
    }

    static (Vector3 Eye, Vector3 Target) FromAbove(Course course)
    {
        var map = course.Route.BoundsOf(0, course.End);
        return (map.Center + Vector3.UnitY * (1.3f * MathF.Max(map.Size.X * 9 / 16, map.Size.Z) + 30), map.Center);
    }
}
