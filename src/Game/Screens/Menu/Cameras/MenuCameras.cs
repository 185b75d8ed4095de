namespace Brackenride;

/// <summary>Puts up the menu's cameras.</summary>
static class MenuCameras
{
    const float GlideTime = 0.7f;

    /// <summary>Degrees by which the garage's home camera is turned on its way round the bike when the player comes in.</summary>
    const float HomeTurn = 125;

    public static MainMenuCameraHandler Build(MenuPlace garage, MenuPlace valley)
    {
        var eye = new SceneObject("Menu camera");
        eye.SetActive(false);
        eye.AddComponent<Camera>();
        eye.AddComponent<CameraBrain>(static b => b.DefaultBlendTime = GlideTime);
        var lens = eye.AddComponent<MenuLens>();

        var views = new MenuView?[Enum.GetValues<MainMenuCameraState>().Length];
        Add(garage, GarageStage.Home, MainMenuCameraState.Default);
        Add(garage, GarageStage.Rider, MainMenuCameraState.Character, MainMenuCameraState.Legs, MainMenuCameraState.LegsShop, MainMenuCameraState.PreviewShopPack);
        Add(garage, GarageStage.Torso, MainMenuCameraState.Torso, MainMenuCameraState.TorsoShop, MainMenuCameraState.Head, MainMenuCameraState.HeadShop);
        Add(garage, GarageStage.Bike, MainMenuCameraState.Bike);
        Add(garage, GarageStage.Upgrade, MainMenuCameraState.UpgradeBike, MainMenuCameraState.UpgradeBikeCeremony, MainMenuCameraState.LevelUp);
        Add(garage, GarageStage.Box, MainMenuCameraState.BoxCeremony);
        Add(valley, BackdropStage.Pose, MainMenuCameraState.Levels, MainMenuCameraState.Settings, MainMenuCameraState.Shop, MainMenuCameraState.Tournament,
            MainMenuCameraState.PVPScreen, MainMenuCameraState.Ranked, MainMenuCameraState.Friends);
        LetOrbit(views[(int)MainMenuCameraState.Default]!);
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

    /// <summary>Lets the player look at his bike from other sides.</summary>
    static void LetOrbit(MenuView home)
    {
        var middle = new SceneObject("Orbit", home.Place.Stage).Transform;
        middle.SetLocalPose(home.Pose.Target, Rotations.Euler(0, HomeTurn, 0));
        home.Transform.SetParent(middle, keepWorldPose: true);
        home.SceneObject.AddComponent<GarageCameraHandler>(c => c.BikePosition = middle);
    }
}
