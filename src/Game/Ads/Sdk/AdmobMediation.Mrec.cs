namespace Brackenride;

// The medium rectangle. It is centred over something in the game, or lies at a fixed place.
public sealed partial class AdmobMediation
{
    /// <summary>In the units in which ads are measured.</summary>
    static readonly Vector2 _mrecSize = new(300, 250);

    readonly MrecControl _mrec;

    public bool IsMrecReady => _mrec.IsLoaded;

    public bool IsHidingMrec => _mrec.IsHiding;

    /// <summary>Pixels.</summary>
    public Vector2 GetMrecSize => _mrecSize * GetScreenDensity;

    public float GetScreenDensity => Sdk.Density;

    /// <summary>Where the rectangle has to lie to be over the middle of something.</summary>
    public static AdPlace GetMrecPos(SceneObject target, Camera? camera = null)
    {
        var point = target.Transform.Position;
        if (camera is not null) point = camera.WorldToScreen(point);
        return ConvertScreenPosToMrecPos(new Vector2(point.X, point.Y));
    }

    /// <param name="point">Pixels from the lower left corner of the screen.</param>
    public static AdPlace ConvertScreenPosToMrecPos(Vector2 point)
    {
        var corner = new Vector2(point.X, Screen.Height - point.Y) / Sdk.Density - _mrecSize / 2;
        return new AdPlace(null, (int)corner.X, (int)corner.Y);
    }

    /// <summary>The first show brings the first ad.</summary>
    public void InitializeMRECAds() => _mrec.Initialize();

    public void CreateMrecView(AdPlace place) => _mrec.Create(place);

    /// <param name="camera">Sees the target; elements of a page need none.</param>
    public void ShowMrecAd(SceneObject target, Camera? camera = null) => _mrec.ShowOver(target, camera);

    public void ShowMrecAd(AdPosition position) => _mrec.ShowAt(position);

    public void UpdateMrecPos(SceneObject target, Camera? camera = null) => _mrec.MoveTo(GetMrecPos(target, camera));

    public void UpdateMrecPos(AdPosition position) => _mrec.MoveTo(position);

    public void HiddenMrec() => _mrec.Hide();

    public void DestroyMrecAd() => _mrec.Destroy();

    sealed class MrecControl(string id) : AdViewControl(AdKind.Mrec, "mrec", id)
    {
        protected override string ViewTag => "[Mrec Admob]";

        public override void Create(AdPlace place)
        {
            base.Create(place);
            if (place.Anchor is null) Log.Info($"[MREC] Create MRec at pos: {place.X}, {place.Y}");
        }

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
