/*
 * Builds the two kinds of card that a LevelButton drives: a tall one with a photo for normal
 * levels, a flat one on a branch for bonus levels. Begin makes the root with an open and a closed
 * face in the same place, Level or Bonus fills both, and Finish ties the card to its map. Texts
 * and pictures are blanks here; SetButton fills them whenever the card takes on a level, and the
 * alpha of the two canvas groups decides which face is seen.
 */
namespace Brackenride;

/// <summary>Lays out what stands for levels on the map.</summary>
static class LevelCards
{
    public const float Width = 198, Height = 264;

    /// <summary>
    /// The heights hang together with the offsets below: an open photo ends at 6 + 136 = 142, and
    /// the name starts at 149.
    /// </summary>
    const float BonusWidth = 176, BonusHeight = 60, PhotoHeight = 136, Edge = 6, BranchLength = 60;

    static readonly BoxStyle _closed = Skin.Card with { Top = Colors.Rgba(0x222E4C), Bottom = Colors.Rgba(0x1A243F) };
    static readonly Vector4 _closedRim = Colors.Rgba(0x6B7690), _branch = Colors.Rgba(0x515C78), _closedPhoto = new(0.34f, 0.4f, 0.56f, 1);

    /// <summary>A photo of the level, and what the player has won there.</summary>
    public static LevelButton Level(RectTransform parent, LevelSelectionUI map)
    {
        var (button, open, closed) = Begin(parent, "Level", Width, Height, Skin.Card, _closed);
        // A chosen card grows to 1.16 times its size, so 198 units become about 230; neighbours
        // need that room.
        button.Growth = 0.16f;
        var (ground, photo) = AddPhoto(open, PhotoHeight, Vector4.One);
        // With no stars or boxes to show, the closed face has a taller photo: it ends at 6 + 184 =
        // 190, and the name starts at 198.
        var (closedGround, closedPhoto) = AddPhoto(closed, 184, _closedPhoto);
        // Kept because a click on a locked level shakes it.
        button.Lock = closed.Icon("lock").Top(Edge + 70, 44, 44).Rect();
        (button.ThemeGrounds, button.ThemeImages) = ([ground, closedGround], [photo, closedPhoto]);
        // Each face needs its own copy of the texts, since SetButton writes the same value into
        // every entry.
        button.LevelNumberText = [open.Plate("1", 38).TopLeft(-6, -8, 52, 38), closed.Plate("1", 38, _closedRim).TopLeft(-6, -8, 52, 38)];
        button.LevelNameTexts = [Name(open, 20, null).AcrossTop(149, 30, 15, 10), Name(closed, 20, Skin.Faint).AcrossTop(198, 30, 15, 10)];
        button.LevelThemeTexts = [open.Say("", 15, FontWeight.SemiBold, color: Palette.Quiet).AcrossTop(178, 20, 16, 10),
            closed.Say("", 15, FontWeight.SemiBold, color: Skin.Faint).AcrossTop(228, 20, 16, 10)];
        button.StarParent = open.Stars(0, 30).BottomLeft(12, 14, 94, 30);
        // Icon and number share a row, so that both vanish together where a level has no secret
        // collectibles.
        var boxes = open.Row(5, 1).BottomRight(14, 14, 80, 30);
        boxes.Icon("money-box").Sized(24, 24);
        (button.SecretCollectibleParent, button.SecretCollectibleNumberText) = (boxes.SceneObject, boxes.Say("", 16, FontWeight.Bold));
        return Finish(button, map);
    }

    /// <summary>A branch above the level that opens it.</summary>
    public static LevelButton Bonus(RectTransform parent, LevelSelectionUI map)
    {
        var style = Skin.Card with { Radius = 18, Border = 2 };
        var (button, open, closed) = Begin(parent, "Bonus level", BonusWidth, BonusHeight,
            style with { BorderColor = Palette.Gold with { W = 0.8f } }, _closed with { Radius = 18 });
        button.Growth = 0.08f;
        // Each face has its own branch, which thereby fades with it when the level opens.
        AddBranch(open, Palette.Gold);
        AddBranch(closed, _branch);
        open.Icon("flame").Left(8, 40, 40);
        var flame = closed.Icon("flame").Left(8, 40, 40);
        (flame.Color, flame.IsGrey) = (new Vector4(0.6f, 0.66f, 0.8f, 0.6f), true);
        // There is no padlock here: the grey flame is what shakes.
        button.Lock = flame.Rect();
        button.LevelNameTexts = [open.Say("", 16, FontWeight.Bold).AcrossTop(9, 20, 52, 10),
            closed.Say("", 16, FontWeight.Bold, color: Skin.Faint).AcrossTop(9, 20, 52, 10)];
        foreach (var name in button.LevelNameTexts) name.LeastSize = 12;
        button.StarParent = open.Stars(0, 18).TopLeft(51, 32, 56, 18);
        // Takes the same place as the stars, so ShowStars switches on one and turns off the other.
        button.InsteadOfStars = Kind(open, Palette.Quiet).SceneObject;
        // Not kept, because the closed face has no stars to make way for.
        Kind(closed, Skin.Faint);
        return Finish(button, map);

        static Text Kind(RectTransform face, Vector4 color) =>
            face.Say("Bonus Level", Skin.SmallText, FontWeight.SemiBold, color: color).AcrossTop(31, 18, 52, 10);
    }

    /// <summary>
    /// Makes what both kinds share and wires it to the button; the caller still has to set the
    /// lock, the texts and the stars.
    /// </summary>
    static (LevelButton Button, RectTransform Open, RectTransform Closed) Begin(RectTransform parent,
        string name, float width, float height, BoxStyle style, BoxStyle closedStyle)
    {
        var root = parent.Touchable(name, style.Radius, out var ring);
        // Off while the parts are missing, as the button's update reads the ring and the
        // selectable set below. Nothing in this class switches it on again; that is left to
        // whoever asked for the card.
        root.SceneObject.SetActive(false);
        // The pivot in the middle lets a chosen card grow evenly to all sides.
        root.Left(0, width, height).Pivot = new Vector2(0.5f);
        var (open, closed) = (Face("Open", style), Face("Closed", closedStyle));
        var button = root.SceneObject.AddComponent<LevelButton>();
        (button.Ring, button.Sight) = (ring, root.SceneObject.AddComponent<CanvasGroup>());
        (button.ActiveLevelCanvasGroup, button.LockedCanvasGroup) =
            (open.SceneObject.AddComponent<CanvasGroup>(), closed.SceneObject.AddComponent<CanvasGroup>());
        button.button = root.SceneObject.AddComponent<Selectable>();
        return (button, open, closed);

        RectTransform Face(string face, BoxStyle paint)
        {
            var ground = root.Box(face, paint).Over();
            (ground.Shadow, ground.ShadowOffset) = (Skin.Shadow(paint.Radius, 0.35f, 10), new Vector2(0, 4));
            return ground.Rect();
        }
    }

    /// <summary>Down to the level that opens it, which lies over its lower end.</summary>
    static void AddBranch(RectTransform face, Vector4 color) => face.Box("Branch", new BoxStyle(color)).Bottom(-BranchLength, 4, BranchLength);

    static LevelButton Finish(LevelButton button, LevelSelectionUI map)
    {
        button.levelSelecionUI = map;
        return button;
    }

    /// <summary>
    /// Ground and photo get the same place, corners and tint, so the ground can stand in until
    /// there is a picture. SetButton gives it the colours of the theme.
    /// </summary>
    static (Panel, Image) AddPhoto(RectTransform face, float height, Vector4 color)
    {
        var ground = face.Box("Ground", new BoxStyle(Vector4.One) { Radius = 15 }).AcrossTop(Edge, height, Edge, Edge);
        var photo = face.Photo(null, 15).AcrossTop(Edge, height, Edge, Edge);
        photo.CoversAll = true;
        photo.Color = ground.Color = color;
        return (ground, photo);
    }

    static Text Name(RectTransform face, float size, Vector4? color)
    {
        var name = face.Shout("", size, color: color);
        name.LeastSize = 14;
        return name;
    }
}
