using System.Collections.Concurrent;

namespace Brackenride;

/// <summary>
/// Takes the small pictures of what can be won, bought and worn, one after the other. They can be shown before they are taken, and appear then.
/// </summary>
sealed partial class PhotoStudio : SingletonMono<PhotoStudio>
{
    static int Size => Display.Quality == PictureQuality.Low ? 384 : 512;

    /// <summary>Long lenses flatter.</summary>
    const float FieldOfView = 18;

    /// <summary>The share of the picture that its subject fills.</summary>
    const float Filled = 0.94f;

    /// <summary>Above all that any other camera sees.</summary>
    static readonly Vector3 _place = new(0, 2000, 0);

    /// <summary>Soft and even, whatever the weather is elsewhere.</summary>
    public static readonly Atmosphere Light = new()
    {
        SunDirection = new Vector3(0.75f, 0.9f, 0.55f), SunColor = Colors.Rgb(0xFFF1DC), SunStrength = 1.5f,
        AmbientSky = Colors.Rgb(0xDCE8FF), AmbientHorizon = Colors.Rgb(0xF4EEE6), AmbientGround = Colors.Rgb(0x9A93A6), AmbientStrength = 0.95f,
    };

    // Pages ask for pictures while they are made beside the game.
    readonly ConcurrentDictionary<string, Sprite> _pictures = [];
    readonly ConcurrentQueue<Order> _wanted = [];

    /// <summary>Whole places take much longer than faces, which are missed sooner.</summary>
    readonly ConcurrentQueue<Order> _wantedViews = [];
    Camera _camera = null!;

    /// <summary>What is done for the next view.</summary>
    (Texture Picture, Task Work)? _preparation;

    /// <param name="Prepare">Done on a thread of its own.</param>
    /// <param name="IsView">Of a whole place; the album keeps it.</param>
    readonly record struct Order(Texture Picture, Action? Prepare, Action<Transform> Build, Action<SceneObject> Aim, bool IsView);

    /// <summary>Pictures are still to be taken.</summary>
    public bool IsAtWork => !_wanted.IsEmpty || !_wantedViews.IsEmpty;

    /// <summary>One picture is taken for each name.</summary>
    /// <param name="from">The side from which the subject is seen.</param>
    /// <param name="prepare">Makes what takes long, on a thread of its own: the game doesn't stand still meanwhile.</param>
    public Sprite Take(string name, Vector3 from, Action<Transform> build, Action? prepare = null) =>
        Take(name, Size, Size, build, subject => Aim(subject, from.Normalised()), prepare);

    /// <summary>A picture of a whole place, with its own light and air. Who builds it also says where the camera stands.</summary>
    public Sprite TakeView(string name, Action<Transform, Camera> build, Action prepare) =>
        PhotoAlbum.Find(name) ?? Take(name, PhotoAlbum.Width, PhotoAlbum.Height, place =>
        {
            _camera.HasSky = true;
            build(place, _camera);
        }, static _ => { }, prepare, isView: true);

    Sprite Take(string name, int width, int height, Action<Transform> build, Action<SceneObject> aim, Action? prepare = null, bool isView = false)
    {
        if (_pictures.TryGetValue(name, out var picture)) return picture;
        picture = _pictures[name] = new Sprite(Texture.ForCamera(name, width, height));
        if (Host.Current is not { HasWindow: true }) return picture;

        (isView ? _wantedViews : _wanted).Enqueue(new Order(picture.Texture, prepare, build, aim, isView));
        return picture;
    }

    protected override void Init()
    {
        SceneObject.KeepAcrossLoads();
        Transform.Position = _place;
        _camera = new SceneObject("Camera", Transform, active: false).AddComponent<Camera>();
    }

    /// <summary>Pages that were made while the game loaded have asked for pictures before it could begin.</summary>
    protected override void OnStart() => StartRoutine(Work());

    IEnumerator<Wait?> Work()
    {
        while (true)
        {
            if (!TryFindNext(out var next))
            {
                yield return null;
                continue;
            }
            if (next.Prepare is not null)
            {
                // Should it fail, building fails in the same way, and says so.
                var preparation = Task.Run(next.Prepare);
                while (!preparation.IsCompleted) yield return null;
            }
            var subject = new SceneObject("Subject", Transform);
            (_camera.FieldOfView, _camera.HasSky, _camera.Atmosphere) = (FieldOfView, false, Light);
            next.Build(subject.Transform);
            // Its components take their places first, and its paint dries.
            for (var i = 0; i < 3 || !IsPainted(subject); i++) yield return null;

            next.Aim(subject);
            _camera.Target = next.Picture;
            _camera.SceneObject.SetActive(true);
            while (!next.Picture.IsDrawnByCamera) yield return null;

            _camera.SceneObject.SetActive(false);
            subject.Destroy();
            var isRide = LevelController.Instance.IfExists() is { PlayerBike: not null };
            if (isRide) Leftovers.ClearInPassing();
            else Leftovers.ClearAtOnce();
            if (next.IsView) PhotoAlbum.Keep(next.Picture.Name, next.Picture);
            foreach (var orders in (ReadOnlySpan<ConcurrentQueue<Order>>)[_wanted, _wantedViews])
                while (orders.TryPeek(out var done) && done.Picture.IsDrawnByCamera) orders.TryDequeue(out _);
            if (IsAtWork && (isRide || !next.IsView)) continue;
            // After the last picture, clothes and paints go that only its subjects wore. A view brings a whole country, which goes at once.
            yield return null;
            if (!Curtain.IsDown) PaintedSurfaces.PutAwayUnworn();
        }
    }

    /// <summary>What the player has before him comes first. Views are prepared beside all else, one at a time, and taken as soon as they can be.</summary>
    bool TryFindNext(out Order next)
    {
        if (TryFindInSight(_wanted, out next)) return true;
        if (TryFindInSight(_wantedViews, out var view) || _wantedViews.TryPeek(out view))
        {
            if (_preparation?.Picture != view.Picture) _preparation = (view.Picture, Task.Run(view.Prepare!));
            if (_preparation.Value.Work.IsCompleted)
            {
                (next, _preparation) = (view, null);
                return true;
            }
        }
        return _wanted.TryPeek(out next);
    }

    static bool TryFindInSight(ConcurrentQueue<Order> orders, out Order found)
    {
        found = default;
        if (orders.IsEmpty) return false;
        foreach (var order in orders)
        {
            if (order.Picture.IsDrawnByCamera || !order.Picture.IsInSight) continue;
            found = order;
            return true;
        }
        return false;
    }

    static bool IsPainted(SceneObject subject)
    {
        foreach (var part in subject.GetComponentsInChildren<MeshRenderer>())
            if (part.Material?.MainTexture is { IsReady: false }) return false;
        return true;
    }

    /// <summary>Fills the picture with all that can be seen of the subject.</summary>
    void Aim(SceneObject subject, Vector3 from)
    {
        var rotation = Rotations.Look(-from);
        var toCamera = Quaternion.Inverse(rotation);
        Vector3 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (var part in subject.GetComponentsInChildren<MeshRenderer>())
            foreach (var vertex in part.Mesh!.Vertices)
            {
                var seen = Vector3.Transform(part.Transform.TransformPoint(vertex), toCamera);
                (least, most) = (Vector3.Min(least, seen), Vector3.Max(most, seen));
            }
        var size = most - least;
        var distance = Math.Max(size.X, size.Y) / 2 / Filled / MathF.Tan(FieldOfView * MathF.PI / 360);
        _camera.Transform.SetPose(Vector3.Transform((least + most) / 2, rotation) + from * (distance + size.Z / 2), rotation);
        _camera.FocusDistance = distance + size.Z / 2;
    }
}
