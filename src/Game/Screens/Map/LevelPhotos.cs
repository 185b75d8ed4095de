using System.Diagnostics.CodeAnalysis;

namespace Brackenride;

/// <summary>
/// The pictures that stand for levels: the level itself, as the player has ridden it. It is taken on the first long jump there that he also lands.
/// </summary>
sealed class LevelPhotos : Component
{
    /// <summary>Seconds: the start of a ride looks the same everywhere, and not every level has a jump.</summary>
    const float Earliest = 3, TimeInAir = 0.4f, Latest = 18;

    /// <summary>Seconds for which he stays on the ground afterwards, if it was no fall.</summary>
    const float TimeLanded = 0.7f;

    Camera _camera = null!;
    float _timeInAir, _timeLanded;

    /// <summary>Who is in the photo that was taken last.</summary>
    BikeController? _rider;

    /// <summary>The level of which there is a photo by now.</summary>
    int _levelSeen = -1;

    /// <summary>Of a level that the player hasn't seen yet there is a picture of what waits for him.</summary>
    public static Sprite Of(LevelData level) =>
        PhotoAlbum.Find(NameOf(level.ID)) ?? ThemePhotos.Of(level.ID % LevelDataManager.SecondRoundLevelIndexOffset, level.Theme)
            ?? ThemePhotos.Of(level.Theme);

    /// <summary>The part of the picture in which the rider is, for narrow cards or flat ones.</summary>
    /// <param name="width">The share of the picture.</param>
    public static Sprite RiderOf(LevelData level, float width = 0.48f, float height = 1)
    {
        // During a ride he is left of the middle.
        var rider = PhotoAlbum.Find(NameOf(level.ID)) is null
            ? ThemePhotos.RiderIn(level.ID % LevelDataManager.SecondRoundLevelIndexOffset)
            : new Vector2(0.28f, 0.5f);
        return new Sprite(Of(level).Texture,
            new Rectangle(Math.Clamp(rider.X - width / 2, 0, 1 - width), Math.Clamp(rider.Y - height / 2, 0, 1 - height), width, height));
    }

    protected override void OnCreate()
    {
        SceneObject.KeepAcrossLoads();
        _camera = new SceneObject("Camera", Transform, active: false).AddComponent<Camera>();
    }

    /// <summary>The cameras stand where the next picture is drawn from.</summary>
    protected override void OnLateUpdate()
    {
        if (_rider is not null) Judge(_camera.Target!);
        else if (IsGoodMoment(out var rider) && CameraController.Instance is { } director) Take(rider, director.Camera);
    }

    // Second rounds are ridden on the same track.
    static string NameOf(int levelId) => $"level {levelId % LevelDataManager.SecondRoundLevelIndexOffset}";

    bool IsGoodMoment([NotNullWhen(true)] out BikeController? rider)
    {
        rider = null;
        if (Host.Current is not { HasWindow: true } || LevelController.Instance.IfExists() is not { GameState: GameState.Running, LevelID: >= 0 } run
            || run.LevelID == _levelSeen) return false;
        _timeInAir = run.PlayerBike is { IsAlive: true, IsAnyWheelOnGround: false } ? _timeInAir + Time.Delta : 0;
        if (run.GameTime <= Earliest || _timeInAir <= TimeInAir && run.GameTime <= Latest || run.PlayerBike is not { IsAlive: true }) return false;
        if (PhotoAlbum.Find(NameOf(run.LevelID)) is null) rider = run.PlayerBike;
        else _levelSeen = run.LevelID;
        return rider is not null;
    }

    void Take(BikeController rider, Camera eye)
    {
        (_rider, _timeLanded) = (rider, 0);
        _camera.Transform.SetPose(eye.Transform.Position, eye.Transform.Rotation);
        (_camera.FieldOfView, _camera.Far, _camera.CullingMask, _camera.FocusDistance) = (eye.FieldOfView, eye.Far, eye.CullingMask, eye.FocusDistance);
        _camera.Target = Texture.ForCamera(NameOf(LevelController.Instance.LevelID), PhotoAlbum.Width, PhotoAlbum.Height);
        _camera.SceneObject.SetActive(true);
    }

    /// <summary>Nobody wants to be remembered by a fall: then the next jump gets its chance.</summary>
    void Judge(Texture photo)
    {
        if (!photo.IsDrawnByCamera) return;
        _camera.SceneObject.SetActive(false);
        var run = LevelController.Instance;
        var hasFallen = run.PlayerBike != _rider || !_rider!.IsAlive;
        if (!hasFallen)
        {
            _timeLanded = _rider!.IsAnyWheelOnGround ? _timeLanded + Time.Delta : 0;
            if (_timeLanded < TimeLanded) return;
            PhotoAlbum.Keep(photo.Name, photo);
            _levelSeen = run.LevelID;
        }
        else photo.DestroyNow();
        _rider = null;
        _timeInAir = 0;
    }
}
