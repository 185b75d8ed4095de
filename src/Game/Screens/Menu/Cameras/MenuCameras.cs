namespace Brackenride;

/// <summary>Puts up the menu's cameras.</summary>
static class MenuCameras
{
    const float GlideTime = 0.7f;

    public static MainMenuCameraHandler Build(MenuPlace garage, MenuPlace valley)
    {
        var eye = new SceneObject("Menu camera");
        eye.SetActive(false);
        eye.AddComponent<Camera>();
        eye.AddComponent<CameraBrain>(static b => b.DefaultBlendTime = GlideTime);
        var lens = eye.AddComponent<MenuLens>();

        var views = new MenuView?[Enum.GetValues<MainMenuCameraState>().Length];
        Add(garage, GarageStage.Home, MainMenuCameraState.Default);
        Add(garage, GarageStage.Rider, MainMenuCameraState.Character, MainMenuCameraState.PreviewShopPack);
        Add(garage, GarageStage.Legs, MainMenuCameraState.Legs, MainMenuCameraState.LegsShop);
        Add(garage, GarageStage.Torso, MainMenuCameraState.Torso, MainMenuCameraState.TorsoShop, MainMenuCameraState.Head, MainMenuCameraState.HeadShop);
        Add(garage, GarageStage.Bike, MainMenuCameraState.Bike);
        Add(garage, GarageStage.Upgrade, MainMenuCameraState.UpgradeBike, MainMenuCameraState.UpgradeBikeCeremony, MainMenuCameraState.LevelUp);
        Add(garage, GarageStage.Box, MainMenuCameraState.BoxCeremony);
        Add(valley, BackdropStage.Pose, MainMenuCameraState.Levels, MainMenuCameraState.Settings, MainMenuCameraState.Shop, MainMenuCameraState.Tournament,
            MainMenuCameraState.PVPScreen, MainMenuCameraState.Ranked, MainMenuCameraState.Friends);
        LetOrbit(views[(int)MainMenuCameraState.Default]!, left: 32, right: 40);
        LetOrbit(views[(int)MainMenuCameraState.Bike]!, left: 25, right: 60);
        return new SceneObject("Menu cameras").AddComponent<MainMenuCameraHandler>(h => (h.mainCamera, h.VirtualCameras) = (eye.GetComponent<Camera>()!, views));

        void Add(MenuPlace place, StagePose pose, params ReadOnlySpan<MainMenuCameraState> states)
        {
            foreach (var state in states) views[(int)state] = AddView(state.ToString(), place, pose, lens);
        }
    }

    static MenuView AddView(string name, MenuPlace place, StagePose pose, MenuLens lens)
    {
        var view = new SceneObject(name + " view", place.Stage);
        view.SetActive(false);
        view.Transform.LocalPosition = pose.Eye;
        view.Transform.LookAt(place.Stage.TransformPoint(pose.Target));
        view.AddComponent<VirtualCamera>(c => c.FieldOfView = pose.FieldOfView);
        return view.AddComponent<MenuView>(v => (v.Pose, v.Place, v.Lens) = (pose, place, lens));
    }

    /// <summary>Lets the player look at his bike from other sides, as many degrees to either.</summary>
    static void LetOrbit(MenuView view, float left, float right)
    {
        var way = view.Pose.Eye - view.Pose.Target;
        var middle = new SceneObject("Orbit", view.Place.Stage).Transform;
        middle.SetLocalPose(view.Pose.Target, Rotations.Euler(0, MathF.Atan2(way.X, way.Z) * Vectors.DegreesPerRadian - GarageCameraHandler.FirstTheta, 0));
        view.Transform.SetParent(middle, keepWorldPose: true);
        view.SceneObject.AddComponent<GarageCameraHandler>(c => (c.BikePosition, c.thetaMin, c.thetaMax) = (middle, GarageCameraHandler.FirstTheta - left, GarageCameraHandler.FirstTheta + right));
    }
}
