namespace Brackenride;

/// <summary>What <see cref="SceneController"/> can show besides the menu and the levels.</summary>
static class SideScenes
{
    public const string Versus = "PVP_scene";
    public const int CelebrationIndex = 3;

    /// <summary>Metres, from all that other cameras see.</summary>
    const float FarAway = 6000;

    public static void Register()
    {
        Scenes.Register(Versus, BuildVersus);
        Scenes.Register("Celebration", BuildCelebration, CelebrationIndex);
    }

    static void BuildVersus()
    {
        var root = new SceneObject("Versus scene") { Transform = { Position = new Vector3(0, 0, FarAway) } };
        var stage = VersusStage.Build(root.Transform, Display.Quality);
        // The other place is free for whoever has an opponent to show.
        stage.Show(0, ItemDataManager.Instance.GetWornSkinForBike(BikeDataManager.Instance.CurrentBike).Look, RiderTemplates.LookOf(RiderTemplates.Chosen));
        VersusStage.Pose.Apply(new SceneObject("Camera", root.Transform).AddComponent<Camera>(static c => c.Depth = 100), stage.Transform, stage.Air);
    }

    static void BuildCelebration()
    {
        var page = PageLayer.Popups.NewCanvas("Celebration").Rect;
        foreach (var aside in (ReadOnlySpan<float>)[-400, 0, 400]) Confetti.Add(page, aside).SceneObject.SetActive(true);
    }
}
