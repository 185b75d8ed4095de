/*
 * Builds ground, camera and a walking visitor, and keeps the choice of bike and paint on one
 * component. The page's buttons look that component up in the scene and step the choice, and
 * ShowBike then replaces the parked bike. The bike is the only thing put under the Showroom
 * object, which is why its children can be cleared without touching the rest.
 */
namespace Brackenride;

/// <summary>A plain floor by daylight, for those who make bikes and riders: the mouse leads the camera, W A S D the rider.</summary>
sealed class Showroom : Component
{
    const float Size = 120;

    /// <summary>
    /// Indexes into Bikes.All and that bike's Skins; both must stay in range for ShowBike.
    /// </summary>
    int _bike, _paint;

    public static Showroom Build(Camera camera)
    {
        AddGround();
        var room = new SceneObject("Showroom").AddComponent<Showroom>();
        var middle = new SceneObject("Middle").Transform;
        middle.Position = new Vector3(0, 0.75f, 0);
        // CameraForcus takes its starting distance from this pose: about 4.8 from the middle, well
        // within its limits of 1.5 and 12.
        camera.Transform.SetPose(new(4.6f, 1.5f, 1), Rotations.Look(middle.Position - new Vector3(4.6f, 1.5f, 1)));
        (camera.FieldOfView, camera.Atmosphere) = (34, Countries.Of(Theme.Forest).Air);
        camera.SceneObject.AddComponent<CameraForcus>(c => c.targetForcus = middle);
        AddVisitor();
        return room;
    }

    /// <summary>Grey earth, which flatters nobody.</summary>
    public static void AddGround()
    {
        var ground = new SceneObject("Ground");
        // Half the slab's thickness below zero, so that its top lies at height 0, where the
        // visitor is set down.
        ground.Transform.Position = new Vector3(-20, -0.05f, 0);
        var slab = new MeshBuilder { Paint = new Paint(0xA89A84, 0.95f) };
        slab.Box(new(Size, 0.1f, Size), 0, Matrix4x4.Identity);
        ground.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (slab.ToMesh("ground"), new Material("ground")));
        // Must keep the size of the drawn slab, or the visitor would walk on air or stop short of
        // the edge.
        ground.AddComponent<BoxCollider>(static c => c.Size = new Vector3(Size, 0.1f, Size));
    }

    [PageSample("showroom", SamplePlace.Showroom)]
    static void Show(RectTransform page)
    {
        var row = page.Row(Skin.Near, 0.5f).AcrossBottom(Skin.Margin, PushButton.Normal, 400, 400);
        row.Push("Bike", Skin.Secondary, PushButton.Normal).AddListener(static () => Scenes.FindFirst<Showroom>()?.NextBike());
        row.Push("Paint", Skin.Secondary, PushButton.Normal).AddListener(static () => Scenes.FindFirst<Showroom>()?.NextPaint());
    }

    protected override void OnStart() => ShowBike();

    static void AddVisitor()
    {
        var visitor = new SceneObject("Visitor");
        visitor.Transform.SetPose(new Vector3(-0.4f, 0, 1.9f), Rotations.Euler(0, 80, 0));
        visitor.AddComponent<CharacterCustom>();
        var motor = visitor.AddComponent<CharacterMotor>();
        visitor.AddComponent<PlayerMovement>(m => (m.controller, m.groundCheck) = (motor, visitor.Transform));
    }

    /// <summary>
    /// Goes back to the first paint, since the next bike may have fewer; after the last bike comes
    /// the first.
    /// </summary>
    void NextBike()
    {
        (_bike, _paint) = ((_bike + 1) % Bikes.All.Length, 0);
        ShowBike();
    }

    void NextPaint()
    {
        _paint = (_paint + 1) % Bikes.All[_bike].Skins.Length;
        ShowBike();
    }

    void ShowBike()
    {
        // Counting upward relies on Destroy leaving the child list as it is during the loop; with
        // DestroyNow the children would move up and some be skipped.
        for (var i = 0; i < Transform.ChildCount; i++) Transform.GetChild(i).SceneObject.Destroy();
        StageGuests.Park(Transform, Bikes.All[_bike].Skins[_paint].Look, steering: 0);
    }
}
