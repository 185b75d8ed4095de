namespace Brackenride;

/// <summary>The pictures that stand for levels: the level itself, as the player has ridden it. It is taken on his first long jump there.</summary>
sealed class LevelPhotos : Component
{
    /// <summary>Seconds: the start of a ride looks the same everywhere, and not every level has a jump.</summary>
    const float Earliest = 3, TimeInAir = 0.4f, Latest = 18;

    Camera _camera = null!;
    float _timeInAir;
    string? _wanted;

    /// <summary>The level of which there is a photo by now.</summary>
    int _levelSeen = -1;

    /// <summary>Of a level that the player hasn't seen yet there is a picture of what waits for him.</summary>
    public static Sprite Of(LevelData level) =>
        PhotoAlbum.Find(NameOf(level.ID)) ?? ThemePhotos.Of(level.ID % LevelDataManager.SecondRoundLevelIndexOffset, level.Theme) ?? GameData.Instance.LevelThemes.GetThemeSprite(level.Theme);

    /// <summary>The part of the picture in which the rider is, for narrow cards or flat ones.</summary>
    /// <param name="width">The share of the picture.</param>
    public static Sprite RiderOf(LevelData level, float width = 0.48f, float height = 1)
    {
        // During a ride he is left of the middle.
        var rider = PhotoAlbum.Find(NameOf(level.ID)) is null ? ThemePhotos.RiderIn(level.ID % LevelDataManager.SecondRoundLevelIndexOffset) : new Vector2(0.28f, 0.5f);
        return new Sprite(Of(level).Texture, new Rectangle(Math.Clamp(rider.X - width / 2, 0, 1 - width), Math.Clamp(rider.Y - height / 2, 0, 1 - height), width, height));
    }

    protected override void OnCreate()
    {
        SceneObject.KeepAcrossLoads();
        _camera = new SceneObject("Camera", Transform, active: false).AddComponent<Camera>();
    }

    /// <summary>The cameras stand where the next picture is drawn from.</summary>
    protected override void OnLateUpdate()
    {
        if (_wanted is not null) TakeHome();
        else if (IsGoodMoment() && CameraController.Instance is { } director) Take(director.Camera);
    }

    // Second rounds are ridden on the same track.
    static string NameOf(int levelId) => $"level {levelId % LevelDataManager.SecondRoundLevelIndexOffset}";

    bool IsGoodMoment()
    {
        if (Host.Current is not { HasWindow: true } || LevelController.Instance.IfExists() is not { GameState: GameState.Running, LevelID: >= 0 } run || run.LevelID == _levelSeen) return false;
        _timeInAir = run.PlayerBike is { IsAlive: true, IsAnyWheelOnGround: false } ? _timeInAir + Time.Delta : 0;
        if (run.GameTime <= Earliest || _timeInAir <= TimeInAir && run.GameTime <= Latest) return false;
        _levelSeen = run.LevelID;
        return PhotoAlbum.Find(NameOf(run.LevelID)) is null;
    }

    void Take(Camera eye)
    {
        _wanted = NameOf(LevelController.Instance.LevelID);
        _camera.Transform.SetPose(eye.Transform.Position, eye.Transform.Rotation);
        (_camera.FieldOfView, _camera.Far, _camera.CullingMask, _camera.FocusDistance) = (eye.FieldOfView, eye.Far, eye.CullingMask, eye.FocusDistance);
        _camera.Target = Texture.ForCamera(_wanted, PhotoAlbum.Width, PhotoAlbum.Height);
        _camera.SceneObject.SetActive(true);
    }

    void TakeHome()
    {
        if (_camera.Target is not { IsDrawnByCamera: true } photo) return;
        _camera.SceneObject.SetActive(false);
        PhotoAlbum.Keep(_wanted!, photo);
        _wanted = null;
    }
}
