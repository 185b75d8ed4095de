/*
 * Fills the window either with a question or with a custom page. SetContent and CreateContent both
 * paint the title and switch between the two bodies first; then SetContent sets up buttons, text
 * and picture, while CreateContent puts a fresh copy of the page's template into the full body.
 * Both work on the same parts, so each must overwrite or hide what an earlier content left there.
 * The parts have to be assigned before either is called.
 */
using ButtonArgs = Brackenride.Confirmable.ButtonArgs;

namespace Brackenride;

// What the window says. PopupWindow makes the parts.
public sealed partial class GenericPopupUI
{
    /// <summary>Units of a button that stands alone.</summary>
    const float LoneButton = 320;

    /// <summary>Between a picture and what is said of it, and at either side of a title.</summary>
    const float PictureGap = 18, TitlePadding = 46;

    /// <summary>Without a picture, the words stand in its place.</summary>
    const float TextSize = 23, LoneTextSize = 28;

    internal SceneObject root = null!;
    internal Panel bgDimm = null!;
    internal CanvasGroup window = null!;
    internal FocusScope focus = null!;

    internal Panel headFace = null!, headLip = null!;
    internal Text titleText = null!, descriptionText = null!;
    internal Spotlight spotlight = null!;
    internal Image descriptionImage = null!;
    /// <summary>
    /// ShowBody shows either the full body or the default one, and the row of buttons goes with the
    /// default one.
    /// </summary>
    internal RectTransform defaultBodyParent = null!, fullBodyParent = null!, buttonsParent = null!;
    internal GenericButton right = null!, left = null!, middle = null!, close = null!;

    public Transform FullBodyParent => fullBodyParent;

    /// <summary>What a window's title and its first button are painted with.</summary>
    public static ButtonPaint GetStyleArgs(Style style) => style == Style.Reward ? Skin.Reward : Skin.Primary;

    /// <summary>
    /// The order matters: ArrangeButtons reads which buttons SetupButton has switched on and of
    /// what type they are, and may replace the room it gave them.
    /// </summary>
    void SetContent(Confirmable confirmable)
    {
        SetStyle(confirmable.Title, confirmable.WindowStyle);
        ShowBody(isFull: false, canClose: true);
        SetupButton(right, confirmable.RightBArgs, GenericButtonType.Default);
        SetupButton(middle, confirmable.MiddleBArgs, GenericButtonType.Default);
        SetupButton(left, confirmable.LeftBArgs, GenericButtonType.Negative);
        ArrangeButtons();
        ArrangeBody(confirmable);
    }

    /// <summary>
    /// The template must carry a BaseCustomContent on itself or on a child; one that is switched
    /// off is found too.
    /// </summary>
    BaseCustomContent CreateContent(CustomContentSettings settings, string title)
    {
        SetStyle(title, settings.Style);
        ShowBody(isFull: true, settings.ShowCloseButton);
        // The first selection may still be a button of an earlier question, whose row is now
        // hidden.
        focus.First = null;
        // Counts down because removing a child moves the later ones up a place: counting up
        // through three would remove the first and the third and leave the second.
        for (var i = fullBodyParent.ChildCount - 1; i >= 0; i--) fullBodyParent.GetChild(i).SceneObject.DestroyNow();
        var content = settings.Content.Instantiate(fullBodyParent);
        content.Transform.Rect().Fill();
        return content.GetComponentInChildren<BaseCustomContent>(includeInactive: true)!;
    }

    void ShowBody(bool isFull, bool canClose)
    {
        fullBodyParent.SceneObject.SetActive(isFull);
        defaultBodyParent.SceneObject.SetActive(!isFull);
        buttonsParent.SceneObject.SetActive(!isFull);
        close.SceneObject.SetActive(canClose);
    }

    void SetStyle(string title, Style style)
    {
        var paint = GetStyleArgs(style);
        (titleText.Value, titleText.Color) = (title, paint.Letters);
        headFace.Style = headFace.Style with { Top = paint.Top, Bottom = paint.Bottom };
        headLip.Style = headLip.Style with { Top = paint.Lip, Bottom = paint.Lip };
        var head = headFace.Rect().Parent!.Rect();
        // Measured after the new title is set. A title 200 wide makes the head 200 + 2 * 46 = 292.
        head.SizeDelta = head.SizeDelta with { X = titleText.PreferredWidth + 2 * TitlePadding };
        // The left button keeps its own paint, whatever the window's style.
        middle.Paint = right.Paint = paint;
    }

    /// <summary>
    /// Without args the button is only hidden, and its old text stays until the next setup. A
    /// Resource button shows currency and price, so the Text and Style of its args go unused.
    /// </summary>
    static void SetupButton(GenericButton button, ButtonArgs? args, GenericButtonType defaultStyle)
    {
        button.SceneObject.SetActive(args is not null);
        if (args is null) return;
        GiveRoom(button, -1, share: args.Width);
        if (args.ButtonType == ButtonArgs.Type.Resource) button.SetPrice(args.Currency, args.Price);
        else button.SetText(args.Style ?? defaultStyle, args.Text);
    }

    /// <summary>
    /// The first selection goes to what most players want, which also shows the key that accepts. Where that is a loss, it goes to the way out.
    /// </summary>
    void ArrangeButtons()
    {
        // A right button "Delete" of type Negative beside a left "No" is a loss: the selection
        // starts on "No", and neither hotkey is shown.
        var isLoss = right.SceneObject.IsSwitchedOn && right.type == GenericButtonType.Negative && left.SceneObject.IsSwitchedOn;
        var first = isLoss ? left : right.SceneObject.IsSwitchedOn ? right : middle.SceneObject.IsSwitchedOn ? middle : left;
        focus.First = first;
        right.HotkeyUI!.SceneObject.SetActive(first == right);
        middle.HotkeyUI!.SceneObject.SetActive(first == middle);
        // True when left or middle stands alone, as the "Ok" of a plain message does: it gets 320
        // units and no share of the row. In a loss left comes first too, but has right beside it
        // and keeps its share.
        if (first == left && !isLoss || first == middle && !left.SceneObject.IsSwitchedOn) GiveRoom(first, LoneButton, share: 0);
    }

    /// <summary>
    /// Reuses the button's LayoutElement, so the last call decides.
    /// </summary>
    static void GiveRoom(GenericButton button, float width, float share)
    {
        var wish = button.SceneObject.GetOrAddComponent<LayoutElement>();
        (wish.Width, wish.Flexible) = (width, new Vector2(share));
    }

    void ArrangeBody(Confirmable confirmable)
    {
        // A Sprite wins over a Texture, and with neither the picture of an earlier question is
        // cleared.
        descriptionImage.Sprite = confirmable.Sprite ?? (confirmable.Texture is { } texture ? new Sprite(texture) : null);
        descriptionText.Value = confirmable.Description;
        var isReward = confirmable.WindowStyle == Style.Reward;
        var below = 0f;
        if (descriptionImage.Sprite is null)
        {
            (descriptionText.Size, descriptionText.Color) = (LoneTextSize, isReward ? Skin.Ink : Palette.Cream);
            descriptionText.Over(PictureGap, PictureGap, PictureGap, PictureGap);
        }
        else
        {
            (descriptionText.Size, descriptionText.Color) = (TextSize, Palette.Cream);
            // Needs the text and its size to be set already, since both decide the height at the
            // body's width. An empty description takes no height.
            var height = confirmable.Description == "" ? 0 : descriptionText.PreferredHeight(defaultBodyParent.Size.X);
            descriptionText.AcrossBottom(0, height);
            // The light ends above the words: a text 46 high gives 46 + 18 = 64, an empty one just
            // the gap of 18.
            below = height + PictureGap;
        }
        // Words are hard to read in bright light.
        spotlight.Over(bottom: below).Set(isReward, brightness: descriptionImage.Sprite is null ? 0.25f : 1);
    }
}
