/*
 * Builds the objects of a popup window and hands them to its GenericPopupUI, which later fills,
 * moves and closes them. The PopupController instantiates the template only when its pool has no
 * window left, so this runs once per window and not once per opening. Whatever changes from one
 * question to the next therefore starts empty here: title, text, picture and button captions.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out the window in which the game asks and tells.</summary>
static class PopupWindow
{
    const float Side = 32, Top = 52, Bottom = 28, ButtonHeight = 64;

    public static Template Template { get; } = new("Generic Popup", static popup => Build(popup.Transform.Rect(), popup.AddComponent<GenericPopupUI>()));

    static void Build(RectTransform place, GenericPopupUI popup)
    {
        // Starts switched off; GenericPopupUI switches it on in Open and off at the end of Close.
        // The component itself sits on the object above, outside of what is switched.
        var root = place.NewChild("Root", active: false).Fill();
        popup.root = root.SceneObject;
        popup.focus = popup.root.AddComponent<FocusScope>();
        // Windows keep to the middle of wide screens, but all of the page gets dark.
        popup.bgDimm = root.Box("Dim", new BoxStyle(Skin.Dim)).Over(-3000, -3000, -3000, -3000);
        // Keeps clicks beside the window from reaching the page below.
        popup.bgDimm.CatchesPointer = true;

        // The group's alpha and scale move all that is in the window as one. The dim stays
        // outside, as it has its own share of darkness and must not shrink.
        popup.window = root.NewChild<CanvasGroup>("Window");
        var window = popup.window.Rect();
        var ground = window.Box("Ground", Skin.Window).Over();
        (ground.Shadow, ground.ShadowOffset) = (Skin.Shadow(Skin.Window.Radius, 0.6f, 30), new Vector2(0, 12));
        AddHead(popup, window);
        popup.fullBodyParent = window.NewChild("Full body").Fill(Side, Bottom, Side, Top);
        // Ends 28 + 64 + 20 = 112 above the window's lower edge to leave room for the buttons; the
        // full body goes down to 28.
        AddBody(popup, window.NewChild("Body").Fill(Side, Bottom + ButtonHeight + 20, Side, Top));
        AddButtons(popup, window);
    }

    /// <summary>
    /// The head sticks out 30 above the window. Lip and face are each 5 shorter than the head, at
    /// opposite ends, so the lip shows as a 5 high rim under the face. The title leaves out the
    /// same 5 to stay centred on the face.
    /// </summary>
    static void AddHead(GenericPopupUI popup, RectTransform window)
    {
        const float lip = 5, radius = 18;
        var head = window.NewChild("Head").Top(-30, 0, 64);
        popup.headLip = head.Box("Lip", new BoxStyle(Vector4.One) { Radius = radius }).Over(top: lip);
        popup.headLip.Shadow = Skin.Shadow(radius, 0.4f, 10);
        popup.headFace = head.Box("Face", new BoxStyle(Vector4.One) { Radius = radius, Border = 1.5f, BorderColor = new(1, 1, 1, 0.3f) }).Over(bottom: lip);
        popup.titleText = head.Shout("", 33, 0.5f).Over(bottom: lip);
    }

    static void AddBody(GenericPopupUI popup, RectTransform body)
    {
        popup.defaultBodyParent = body;
        popup.spotlight = body.Spot(radius: 22);
        // Lies inside the spotlight and starts without a picture.
        popup.descriptionImage = popup.spotlight.Rect().Photo(null, 0).Over(20, 8, 20, 10);
        popup.descriptionImage.KeepsAspect = true;
        popup.descriptionText = body.Tell("", align: 0.5f);
        popup.descriptionText.Weight = FontWeight.SemiBold;
    }

    /// <summary>
    /// The listeners are the popup's own methods, added once, so a window from the pool keeps them
    /// whatever it asks next.
    /// </summary>
    static void AddButtons(GenericPopupUI popup, RectTransform window)
    {
        var row = window.NewChild<LinearLayout>("Buttons", static l => (l.Spacing, l.Alignment) = (Skin.Gap, new Vector2(0.5f)))
            .AcrossBottom(Bottom, ButtonHeight, Side, Side).Rect();
        popup.buttonsParent = row;
        popup.left = Add("Left", Skin.Secondary, InputType.decline, popup.OnLeftClicked);
        popup.middle = Add("Middle", Skin.Primary, InputType.accept, popup.OnMiddleClicked);
        popup.right = Add("Right", Skin.Primary, InputType.accept, popup.OnRightClicked);
        popup.close = window.Push("", Skin.Secondary, 52, "close").TopRight(-16, -16, 52, 52);
        popup.close.AddListener(popup.OnCloseClicked);

        GenericButton Add(string name, ButtonPaint paint, InputType key, Action click)
        {
            var button = row.Push(name, paint, ButtonHeight, key: key);
            // The page below keeps its keys: here they work what is selected.
            button.AutoSetInputListener = false;
            button.AddListener(click);
            return button;
        }
    }
}
