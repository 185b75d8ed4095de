namespace Brackenride.Engine;

/// <summary>An eye in the world. The enabled one with the highest <see cref="Depth"/> fills the window.</summary>
public sealed class Camera : Component
{
    /// <summary>The camera that fills the window; null while none is on.</summary>
    public static Camera? Main
    {
        get
        {
            Camera? main = null;
            foreach (var camera in All)
                if (camera.Target is null && (main is null || camera.Depth > main.Depth)) main = camera;
            return main;
        }
    }

    internal static List<Camera> All { get; } = [];

    static (int Frame, Camera? Camera, View View) _lastLook;

    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 44;

    public float Near { get; set; } = 0.1f;

    public float Far { get; set; } = 1000;

    /// <summary>One bit for each layer that it sees.</summary>
    public int CullingMask { get; set; } = -1;

    public float Depth { get; set; }

    /// <summary>Metres to what matters most in the picture: there shadows are finest.</summary>
    public float FocusDistance { get; set; } = 8.5f;

    public DepthOfField DepthOfField { get; set; } = DepthOfField.Ride;

    /// <summary>Without a sky, its picture is clear where nothing stands.</summary>
    public bool HasSky { get; set; } = true;

    /// <summary>Light of its own, as in a studio; that of the level when there is none.</summary>
    public Atmosphere? Atmosphere { get; set; }

    /// <summary>Draws into this texture, made by <see cref="Texture.ForCamera"/>, instead of the window.</summary>
    public Texture? Target { get; set; }

    /// <summary>Where a point of the world lies on the screen, in pixels from the lower left; z is how far ahead it is, negative behind the camera.</summary>
    public Vector3 WorldToScreen(Vector3 point) => new View(this, Aspect).Project(point) * new Vector3(Screen.Width, Screen.Height, 1);

    /// <summary>Whether the window shows anything of a ball in the world; always while there is no camera.</summary>
    public static bool IsInPicture(Vector3 center, float radius)
    {
        // Many ask in every frame.
        if (_lastLook.Frame != Time.FrameCount || !_lastLook.Camera.Exists())
        {
            var main = Main;
            Statics.ResetWithHost(static () => _lastLook = default);
            _lastLook = (Time.FrameCount, main, main is null ? default : new View(main, main.Aspect));
        }
        return _lastLook.Camera is null || _lastLook.View.Sees(new Bounds(center - new Vector3(radius), center + new Vector3(radius)));
    }

    internal float Aspect => Target is { } target ? target.Width / (float)target.Height : Screen.Aspect;

    protected internal override void OnEnable() => All.Add(this);

    protected internal override void OnDisable() => All.Remove(this);
}
