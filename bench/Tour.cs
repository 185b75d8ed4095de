using System.Globalization;
using System.Numerics;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Saves pictures of places along a level as a rider's camera would see them, whether or not anybody can ride there yet, and one from above.</summary>
static class Tour
{
    public const string Map = "map";

    /// <summary>Long enough for scenery to be merged, and for the camera to be where it was sent.</summary>
    const int FramesToSettle = 4, FramesToOpen = 100;

    public static void Save(string folder, int level, PictureQuality quality, IEnumerable<string> places)
    {
        Directory.CreateDirectory(folder);
        using var host = new WindowHost(new WindowOptions("Brackenride") { Quality = quality });
        LevelStart.Play(level, rider: null, () => host.Skip(1));
        var course = Levels.Find(level)!.Ride();
        var camera = new SceneObject("Tour").AddComponent<VirtualCamera>(c => c.Priority = int.MaxValue);
        CameraController.Instance!.GetComponent<CameraBrain>()!.DefaultBlendTime = 0;
        InGameUIController.Instance!.SceneObject.SetActive(false);
        // The loading page fades away.
        host.Skip(FramesToOpen);
        foreach (var place in places)
        {
            var (eye, target) = place == Map ? FromAbove(course) : Beside(course, float.Parse(place, CultureInfo.InvariantCulture));
            camera.Transform.SetPose(eye, Rotations.Look(target - eye, place == Map ? Vector3.UnitZ : Vector3.UnitY));
            host.Skip(FramesToSettle);
            var path = Path.Combine(folder, $"level{level}-{quality.ToString().ToLowerInvariant()}-{place}.png");
            host.SaveScreenshot(path);
            Console.WriteLine($"{path}: {host.LastPicture.DrawCalls} draw calls, {host.LastPicture.Triangles} triangles");
        }
    }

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
