/*
 * Sets up what lies behind a page, in one of two ways. Build makes a camera and lets the chosen
 * place give it a pose and air. Ride starts a real level instead, steps the game until the bike is
 * there and the wanted time has passed, then stops it. Ride switches off the canvases it finds, so
 * the page's own canvas must be added after it.
 */
namespace Brackenride;

/// <summary>Puts the places behind pages that are looked at alone.</summary>
static class SamplePlaces
{
    /// <summary>
    /// Bounds the wait for the bike, so that a level that never brings one can't hold the loop for
    /// ever.
    /// </summary>
    const int MostFramesToStart = 500;

    static readonly Atmosphere _sky = new()
    {
        SkyZenith = Colors.Rgb(0x234C86), SkyMiddle = Colors.Rgb(0x2B5690), SkyHorizon = Colors.Rgb(0x2F5A94), SkyGlow = Colors.Rgb(0x2F5A94), CloudAmount = 0,
    };

    /// <summary>
    /// Read anew at each use; without a window the stages are built in low quality.
    /// </summary>
    static PictureQuality Quality => Host.Current is WindowHost window ? window.Quality : PictureQuality.Low;

    public static void Build(SamplePlace place)
    {
        ControllersScene.Build();
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        switch (place)
        {
            // A culling mask of 0 shuts out all layers, which leaves only the atmosphere to see.
            case SamplePlace.Sky:
                (camera.CullingMask, camera.Atmosphere) = (0, _sky);
                break;
            case SamplePlace.Valley:
                var (valley, air) = BackdropStage.Build(null, Quality);
                BackdropStage.Pose.Apply(camera, valley.Transform, air);
                break;
            case SamplePlace.Versus:
                AddRivals(camera);
                break;
            case SamplePlace.Showroom:
                Showroom.Build(camera);
                break;
            // The plain garage and any place without a case of its own end up here.
            default:
                AddGarage(place, camera);
                break;
        }
    }

    static void AddGarage(SamplePlace view, Camera camera)
    {
        var garage = GarageStage.Build(null, Quality);
        StageGuests.Park(garage.BikeSpot, Bikes.StandardLook(view == SamplePlace.GarageBike ? Bike.Trial : Bike.DirtBike), steering: 14);
        // Only the upgrade view starts the rider at the back; CharacterMoveMenu is given that spot
        // in all views.
        var riderSpot = view == SamplePlace.GarageUpgrade ? garage.RiderBackSpot : garage.RiderSpot;
        new SceneObject("Player's rider", riderSpot).AddComponent<CharacterMoveMenu>(r => (r.DefaultSpot, r.UpgradeSpot) = (riderSpot, garage.RiderBackSpot));
        var pose = view switch
        {
            SamplePlace.GarageBike => GarageStage.Bike,
            SamplePlace.GarageUpgrade => GarageStage.Upgrade,
            SamplePlace.GarageRider => GarageStage.Rider,
            SamplePlace.GarageTorso => GarageStage.Torso,
            SamplePlace.GarageShop => GarageStage.ShopTorso,
            SamplePlace.GarageBox => GarageStage.Box,
            _ => GarageStage.Home,
        };
        pose.Apply(camera, garage.Transform, garage.Air);
    }

    static void AddRivals(Camera camera)
    {
        var stage = VersusStage.Build(null, Quality);
        stage.Show(0, Rivals.Mika.BikeLook, Rivals.Mika.Look);
        stage.Show(1, Rivals.Wrenna.BikeLook, Rivals.Wrenna.Look);
        VersusStage.Pose.Apply(camera, stage.Transform, stage.Air);
    }

    /// <summary>The ride stands still when the page opens, and the ride's own page is put away.</summary>
    public static void Ride(float seconds, Action runFrame)
    {
        GameStart.PlayLevel(Levels.All[0].Number, RiderStyle.Safe);
        for (var i = 0; i < MostFramesToStart && LevelController.Instance.IfExists()?.PlayerBike is null; i++) runFrame();
        TrackDataManager.Instance!.Enabled = true;
        // Counts game time, not frames: with a step of 0.02, 3 seconds take about 150 calls, and 0
        // seconds take none.
        for (var time = 0f; time < seconds; time += Time.Step) runFrame();
        foreach (var canvas in Scenes.FindAll<Canvas>()) canvas.SceneObject.SetActive(false);
        // Comes last, because the loops above need running time to bring the ride forward.
        TimeScale.Set(typeof(SamplePlaces), 0);
    }
}
