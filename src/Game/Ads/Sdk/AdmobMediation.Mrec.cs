namespace Brackenride;

// The medium rectangle. It is centred over something in the game, or lies at a fixed place.
public sealed partial class AdmobMediation
{
    /// <summary>In the units in which ads are measured.</summary>
    static readonly Vector2 _mrecSize = new(300, 250);

    readonly MrecControl _mrec;

    public bool IsMrecReady => _mrec.IsLoaded;

    /// <summary>Pixels.</summary>
    public Vector2 GetMrecSize => _mrecSize * GetScreenDensity;

    public float GetScreenDensity => Sdk.Density;

    /// <summary>The first show brings the first ad.</summary>
    public void InitializeMRECAds() => _mrec.Initialize();

    /// <param name="camera">Sees the target; elements of a page need none.</param>
    public void ShowMrecAd(SceneObject target, Camera? camera = null) => _mrec.ShowOver(target, camera);

    public void ShowMrecAd(AdPosition position) => _mrec.ShowAt(position);

    public void UpdateMrecPos(SceneObject target, Camera? camera = null) => _mrec.MoveTo(GetMrecPos(target, camera));

    public void UpdateMrecPos(AdPosition position) => _mrec.MoveTo(position);

    public void HiddenMrec() => _mrec.Hide();

    public void DestroyMrecAd() => _mrec.Destroy();

    static AdPlace GetMrecPos(SceneObject target, Camera? camera)
    {
        var point = target.Transform.Position;
        if (camera is not null) point = camera.WorldToScreen(point);
        return ConvertScreenPosToMrecPos(new Vector2(point.X, point.Y));
    }

    /// <param name="point">Pixels from the lower left corner of the screen.</param>
    static AdPlace ConvertScreenPosToMrecPos(Vector2 point)
    {
        var corner = new Vector2(point.X, Screen.Height - point.Y) / Sdk.Density - _mrecSize / 2;
        return new AdPlace(null, (int)corner.X, (int)corner.Y);
    }

    sealed class MrecControl(string id) : AdViewControl(AdKind.Mrec, id)
    {
        /// <summary>One that is shown already gets a new ad where it is.</summary>
        public void ShowOver(SceneObject target, Camera? camera)
        {
            if (ShowHidden()) return;
            if (View is null) Create(GetMrecPos(target, camera));
            Load();
        }

        public void ShowAt(AdPosition position)
        {
            if (ShowHidden()) return;
            Create(position);
            Load();
        }

        public void MoveTo(AdPlace place)
        {
            if (!IsLoaded || View is null) return;
            Log.Info($"{AdKind.Mrec.Tag} update pos to {place}");
            View.Move(place);
        }
    }
}
