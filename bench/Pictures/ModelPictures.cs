/*
 * Builds a small scene for each name, lets it run until riders move and textures are there, and
 * saves one picture of it. Save registers Build under the name and loads it; Build picks the
 * arrangement, places bikes and riders, mostly through Ride and Stand, and sets the camera with
 * Look. A name that isn't one of the five groups is taken for that of a bike.
 */
using System.Numerics;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Saves pictures of bikes and riders by daylight: all of them side by side, or one from near by.</summary>
static class ModelPictures
{
    const string Fleet = "bikes", Team = "riders", Moves = "moves", Paints = "paints", Clothes = "clothes";
    /// <summary>Enough to be in the middle of a gesture.</summary>
    const int FramesToMove = 26;

    const int Outfits = 10;

    const int Width = 1600, Height = 900, MostFrames = 600, BikesInRow = 5;

    static readonly AnimationClip[] _clips =
        [RiderMoves.Idle, RiderMoves.IdleFemale, .. RiderMoves.Greetings, .. RiderMoves.Wins,
            .. RiderMoves.Losses, RiderMoves.Walk, .. RiderMoves.IdleBreaks, .. RiderMoves.NewItems];

    public static void Save(string folder, PictureQuality quality, string[] names)
    {
        Directory.CreateDirectory(folder);
        // Declared before the host and so disposed after it: the folder outlives the window.
        using var data = DataFolder.UseTemporary();
        using var host = new WindowHost(new WindowOptions("Brackenride") { Quality = quality, HasInput = false });
        host.Resize(Width, Height);
        foreach (var name in names)
        {
            Scenes.Register(name, () =>
            {
                ControllersScene.Build();
                Build(name);
            });
            Scenes.Load(name, SceneLoad.Single);
            host.Skip(1);
            // Stand gives higher places a greater Z, so sorting by Z restores the order in which
            // the riders were placed, and each gets the clip of the same index.
            if (name == Moves)
                foreach (var (rider, clip) in Scenes.FindAll<CharacterVisualController>().OrderBy(static r => r.Transform.Position.Z).Zip(_clips))
                    rider.ForceAnimateClip(clip);
            host.Skip(FramesToMove);
            host.RunFrame(Time.Step);
            // Waits for the window to have its size and for textures to be ready, but for 600
            // frames at most; then the picture is taken as things are.
            for (var i = 0; i < MostFrames && (Screen.Size != new Vector2(Width, Height) || !IsPainted()); i++) host.RunFrame(Time.Step);
            var path = Path.Combine(folder, name + ".png");
            host.SaveScreenshot(path);
            Console.WriteLine($"{path}: {host.LastPicture.DrawCalls} draw calls, {host.LastPicture.Triangles} triangles");
        }
    }

    static void Build(string name)
    {
        Showroom.AddGround();
        if (name == Fleet)
        {
            // Rows of five, each half a place further along than the one before: the first runs
            // from -5.625 to 4.375 in Z, the second from -4.375 to 5.625, so two rows together are
            // centred.
            for (var i = 0; i < Bikes.All.Length; i++)
                Ride(Bikes.All[i], new Vector3(i / BikesInRow * -4, 0, (i % BikesInRow - (BikesInRow - 0.5f) / 2 + i / BikesInRow * 0.5f) * 2.5f), i);
            Look(new(15, 6.5f, 0), new(-2, 0.5f, 0), 28);
        }
        else if (name == Team)
        {
            for (var i = 0; i < RiderLooks.Count * 2; i++) Stand(i, RiderLooks.Count * 2, i / 2, turn: i % 2 == 0 ? 75 : -80);
            Look(new(15, 1.3f, 0), new(0, 0.95f, 0), 22);
        }
        else if (name == Paints)
        {
            // Paints run along Z, and five bikes are stacked above one another before the next
            // block begins: bike 7 with paint 1 is at height 3.5 and Z 3.3.
            for (var i = 0; i < Bikes.All.Length; i++)
                for (var k = 0; k < Bikes.All[i].Skins.Length; k++)
                    StageGuests.Park(Spot(new(0, i % 5 * -1.25f + 6, k * 2.1f + i / 5 * 10.8f - 9.6f), 0),
                        Bikes.All[i].Skins[k].Look, steering: 0, ModelQuality.Light);
            Look(new(60, 4, 0), new(0, 4, 0), 12);
        }
        else if (name == Clothes)
        {
            // Two rows of the same ten outfits, the second higher, further back and turned the
            // other way: i = 13 wears the items with id 4 and stands in the second row at Z -1.35.
            for (var i = 0; i < Outfits * 2; i++)
            {
                var id = i % Outfits + 1;
                var look = RiderItems.All.Where(item => item.ItemId == id).Aggregate(RiderTemplates.OwnLookOf(0), static (rider, item) => item.Wear(rider));
                StageGuests.Stand(Spot(new(i / Outfits * -1.6f, i / Outfits * 2.05f, (i % Outfits - (Outfits - 1) / 2f) * 0.9f), i < Outfits ? 75 : -70), look);
            }
            Look(new(15, 1.95f, 0), new(0, 1.95f, 0), 20);
        }
        else if (name == Moves)
        {
            for (var i = 0; i < _clips.Length; i++) Stand(i, _clips.Length, i % RiderLooks.Count, turn: 65);
            Look(new(17, 1.3f, 0), new(0, 1.05f, 0), 29);
        }
        else
        {
            // A leading dash leaves out the rider. Bike names are compared without spaces but with
            // their case, and First throws if none fits.
            var isAlone = name.StartsWith('-');
            var bike = Bikes.All.First(b => b.Name.Replace(" ", "", StringComparison.Ordinal) == name.TrimStart('-'));
            if (isAlone) StageGuests.Park(Spot(default, 0), bike.Skins[0].Look, steering: 0);
            else Ride(bike, default, 0);
            Look(isAlone ? new(3.6f, 0.9f, 1.3f) : new(3.7f, 1.15f, 0.35f), new(0, isAlone ? 0.55f : 0.82f, 0), 27);
        }
    }

    static void Ride(BikeRecipe bike, Vector3 place, int rider) =>
        StageGuests.Mount(StageGuests.Park(Spot(place, 0), bike.Skins[0].Look, steering: 0), RiderTemplates.LookOf(rider % RiderLooks.Count));

    static void Stand(int place, int places, int rider, float turn) =>
        StageGuests.Stand(Spot(new(0, 0, (place - (places - 1) / 2f) * 0.95f), turn), RiderTemplates.LookOf(rider));

    static Transform Spot(Vector3 place, float turn)
    {
        var spot = new SceneObject("Spot").Transform;
        spot.SetPose(place, Rotations.Euler(0, turn, 0));
        return spot;
    }

    static void Look(Vector3 eye, Vector3 target, float fieldOfView) => new SceneObject("Camera").AddComponent<Camera>(c =>
    {
        c.Transform.SetPose(eye, Rotations.Look(target - eye));
        (c.FieldOfView, c.FocusDistance, c.Atmosphere) = (fieldOfView, Vector3.Distance(eye, target), Countries.Of(Theme.Forest).Air);
    });

    /// <summary>
    /// Parts without a material or texture count as painted; only a texture that isn't ready yet
    /// holds the picture back.
    /// </summary>
    static bool IsPainted() => Scenes.FindAll<MeshRenderer>().All(static part => part.Material?.MainTexture is not { IsReady: false });
}
