/*
 * Builds the menu's one real camera and, for its camera states, virtual cameras that hang below
 * the stage of the garage, the valley or the versus screen. Build makes the real camera first,
 * because each view needs its MenuLens, then fills an array by state, and only then gives some of
 * those views an orbit or a rail. The handler that it returns shows a state by switching on the
 * view at that index.
 */
namespace Brackenride;

/// <summary>Puts up the menu's cameras.</summary>
static class MenuCameras
{
    /// <summary>
    /// Seconds between two views of one place; MenuView sets a blend of 0 when the place changes.
    /// </summary>
    const float GlideTime = 0.7f;

    /// <summary>Seconds: a little more than the upgrade page needs, which usually ends it.</summary>
    const float CeremonyTime = 2.6f;

    public static MainMenuCameraHandler Build(MenuPlace garage, MenuPlace valley, MenuPlace versus)
    {
        var eye = new SceneObject("Menu camera");
        // Stays off until SetAllCameras gets a state other than Null.
        eye.SetActive(false);
        eye.AddComponent<Camera>();
        eye.AddComponent<CameraBrain>(static b => b.DefaultBlendTime = GlideTime);
        var lens = eye.AddComponent<MenuLens>();

        // A state's number is its index, so the numbers must run from 0 without gaps. States that
        // no Add names, such as Null, keep a null entry, which the handler skips.
        var views = new MenuView?[Enum.GetValues<MainMenuCameraState>().Length];
        Add(garage, GarageStage.Home, MainMenuCameraState.Default);
        Add(garage, GarageStage.Rider, MainMenuCameraState.Character, MainMenuCameraState.PreviewShopPack);
        Add(garage, GarageStage.Legs, MainMenuCameraState.Legs);
        Add(garage, GarageStage.Torso, MainMenuCameraState.Torso, MainMenuCameraState.Head);
        Add(garage, GarageStage.ShopLegs, MainMenuCameraState.LegsShop);
        Add(garage, GarageStage.ShopTorso, MainMenuCameraState.TorsoShop, MainMenuCameraState.HeadShop);
        Add(garage, GarageStage.Shop, MainMenuCameraState.Shop);
        Add(garage, GarageStage.Bike, MainMenuCameraState.Bike);
        Add(garage, GarageStage.Upgrade, MainMenuCameraState.UpgradeBike, MainMenuCameraState.UpgradeBikeCeremony, MainMenuCameraState.LevelUp);
        Add(garage, GarageStage.Box, MainMenuCameraState.BoxCeremony);
        Add(valley, BackdropStage.Pose, MainMenuCameraState.Levels, MainMenuCameraState.Settings, MainMenuCameraState.Tournament,
            MainMenuCameraState.Ranked, MainMenuCameraState.Friends);
        Add(versus, VersusStage.Pose, MainMenuCameraState.PVPScreen);
        LetOrbit(views[(int)MainMenuCameraState.Default]!, left: 32, right: 40);
        LetOrbit(views[(int)MainMenuCameraState.Bike]!, left: 25, right: 60);
        LetTravel(views[(int)MainMenuCameraState.UpgradeBikeCeremony]!);
        // On an object of its own, so that switching the camera off for Null leaves the handler
        // running.
        return new SceneObject("Menu cameras")
            .AddComponent<MainMenuCameraHandler>(h => (h.mainCamera, h.VirtualCameras) = (eye.GetComponent<Camera>()!, views));

        void Add(MenuPlace place, StagePose pose, params ReadOnlySpan<MainMenuCameraState> states)
        {
            foreach (var state in states) views[(int)state] = AddView(state.ToString(), place, pose, lens);
        }
    }

    static MenuView AddView(string name, MenuPlace place, StagePose pose, MenuLens lens)
    {
        var view = new SceneObject(name + " view", place.Stage);
        // Off while it is put together: MenuView's OnEnable reads the virtual camera, Place and
        // Lens, which come last.
        view.SetActive(false);
        view.Transform.LocalPosition = pose.Eye;
        view.Transform.LookAt(place.Stage.TransformPoint(pose.Target));
        view.AddComponent<VirtualCamera>(c => c.FieldOfView = pose.FieldOfView);
        return view.AddComponent<MenuView>(v => (v.Pose, v.Place, v.Lens) = (pose, place, lens));
    }

    /// <summary>Sweeps low past the bike while it gets better.</summary>
    static void LetTravel(MenuView ceremony)
    {
        // Begins at the view's own eye, so the ride starts where the pose stands.
        var rail = new SceneObject("Rail", ceremony.Place.Stage)
            .AddComponent<CameraRail>(r => r.Points = [ceremony.Pose.Eye, new(3.05f, 0.62f, -1.35f), new(3.15f, 0.55f, -0.10f), new(2.95f, 0.68f, 0.95f)]);
        var bike = new SceneObject("Rail's target", ceremony.Place.Stage).Transform;
        bike.LocalPosition = ceremony.Pose.Target;
        // DollyCartCamera keeps a DollyStage that it finds; without this one it would make its
        // own, with no rail.
        var camera = ceremony.GetComponent<VirtualCamera>()!;
        (camera.DollyStage, camera.AimStage, camera.LookAt) = (new DollyStage { Rail = rail }, new AimStage(), bike);
        ceremony.SceneObject.AddComponent<DollyCartCamera>(d => (d.vcam, d.dollyTrackFollowCurve, d.secondsUntilCameraPathFinished) =
            (camera, AnimationCurve.Smooth((0, 0), (1, 1)), CeremonyTime));
    }

    /// <summary>Lets the player look at his bike from other sides, as many degrees to either.</summary>
    static void LetOrbit(MenuView view, float left, float right)
    {
        var way = view.Pose.Eye - view.Pose.Target;
        var middle = new SceneObject("Orbit", view.Place.Stage).Transform;
        // Turned so that the eye lies at FirstTheta as seen from the middle. A way of (2, 1, 2)
        // gives 45 degrees, whatever its height, and the middle turns by 45 less FirstTheta.
        middle.SetLocalPose(view.Pose.Target, Rotations.Euler(0, MathF.Atan2(way.X, way.Z) * Vectors.DegreesPerRadian - GarageCameraHandler.FirstTheta, 0));
        view.Transform.SetParent(middle, keepWorldPose: true);
        // Left 32 and right 40 allow a sweep of 72 degrees around FirstTheta.
        view.SceneObject.AddComponent<GarageCameraHandler>(c => (c.BikePosition, c.thetaMin, c.thetaMax) =
            (middle, GarageCameraHandler.FirstTheta - left, GarageCameraHandler.FirstTheta + right));
    }
}
