/*
 * Lays out the time box and three mission boxes, and hands their parts to the components that
 * drive them. MissionsController gets the panel, the sprites and the clock; AnimateBetweenParents
 * gets the places between which the boxes move; each box gets a MissionUI. The controller finds
 * those widgets itself among the children of the panel.
 */
namespace Brackenride;

/// <summary>The row of missions below the way still to go. It lies over the pages of the ride and of its result.</summary>
static class MissionsPanel
{
    /// <summary>
    /// The number of boxes built, and so of missions the controller can show at once.
    /// </summary>
    const int Missions = 3;
    const float Top = 82, Height = 50, MissionWidth = 212, TimeWidth = 138;
    /// <summary>
    /// Each mission brings a gap on its left: 138 + 3 * 212 = 774, plus three times Skin.Near.
    /// </summary>
    const float Width = TimeWidth + Missions * (MissionWidth + Skin.Near);

    /// <summary>
    /// Indexed by the number of the Mission, so the order must follow the enum: 0 is None, 1
    /// FrontFlip, 5 Wheelie.
    /// </summary>
    static readonly string[] _icons = ["target", "lean-forward", "lean-back", "spin", "spin", "speed"];

    public static void Build(RectTransform parent)
    {
        // The rider is on the left.
        var root = parent.NewChild("Missions").TopRight(Skin.Margin, Top, Width, Height);
        // It slides away from where it stands in its place.
        var panel = root.NewChild("Panel").Fill();
        // The controller sits on the root because it switches the panel off and must go on running
        // itself.
        root.SceneObject.AddComponent<MissionsController>(c =>
        {
            c.MissionsUI = panel.SceneObject;
            c.MissionSprites = [.. _icons.Select(Icons.Get)];
            (c.TimeLeftText, c.TimeLeftFillImage, c.ChangeColorImages) = AddTime(panel);
            c.MissionUIAnimation = AddIntroduction(panel);
        });
    }

    /// <summary>
    /// Returns the clock's parts in the order of the controller's fields; the last holds all that
    /// changes colour when time runs out.
    /// </summary>
    static (Text, Slider, Graphic[]) AddTime(RectTransform panel)
    {
        var box = panel.Glass("Time left", Skin.Radius).Left(0, TimeWidth, Height);
        var icon = box.Icon("stopwatch").Left(12, 24, 24, 3);
        var time = box.Say("", 22, FontWeight.Bold);
        time.HasEvenDigits = true;
        time.Over(left: 44, bottom: 8);
        var bar = AddBar(box, out var fill);
        return (time, bar, [icon, time, fill]);
    }

    /// <summary>Each mission has a place in the row, and one in the middle of the page for its introduction.</summary>
    static AnimateBetweenParents AddIntroduction(RectTransform panel)
    {
        var stage = panel.NewChild("Introduction").Top(84, 400, 110);
        var title = stage.Shout("Missions", Skin.TitleText, 0.5f).OverScene();
        title.AcrossTop(-6, 44);
        // Place i starts one box and one gap after the last. The third ends exactly at Width.
        var places = Enumerable.Range(0, Missions)
            .Select(i => panel.NewChild("Place").Left(TimeWidth + Skin.Near + i * (MissionWidth + Skin.Near), MissionWidth, Height)).ToArray();
        // The three arrays must keep the same order and length, as one index picks an element, its
        // spot on the stage and its place in the row. The spots lie on top of each other, since
        // the boxes appear there one at a time.
        return panel.SceneObject.AddComponent<AnimateBetweenParents>(a =>
        {
            a.titleCg = title.SceneObject.AddComponent<CanvasGroup>();
            // Unseen until RunAnimation fades it in.
            a.titleCg.Alpha = 0;
            a.animationEndParents = places;
            a.animationStartParents = [.. places.Select(_ => stage.NewChild("Spot").Bottom(0, MissionWidth, Height))];
            a.transformsToMove = [.. places.Select(AddMission)];
        });
    }

    static RectTransform AddMission(RectTransform place)
    {
        var box = place.Glass("Mission", Skin.Radius).Fill();
        box.SceneObject.AddComponent<MissionUI>(m =>
        {
            // Icon, tick and cross share one spot; MissionUI switches between them.
            m.MissionIconImage = box.Icon("target").Left(12, 26, 26, 3);
            m.WinMark = box.Icon("tick").Left(12, 26, 26, 3).SceneObject;
            m.FailMark = box.Icon("close").Left(12, 26, 26, 3).SceneObject;
            m.MissionNameText = box.Say("", Skin.BodyText, FontWeight.SemiBold);
            m.MissionNameText.Over(left: 46, bottom: 8);
            m.MissionStatusText = box.Say("", Skin.BodyText, FontWeight.Bold, 1);
            m.MissionStatusText.Over(right: 14, bottom: 8);
            // SetUpIntMission plays "Pop", which shrinks the count from 1.5 times its size to
            // normal in a quarter of a second.
            m.MissionStatusText.SceneObject.AddComponent<Animator>()
                .AddClips(new AnimationClip("Rest").Scale((0, 1)), new AnimationClip("Pop").Scale((0, 1.5f), (0.25f, 1)));
            m.FillImage = AddBar(box, out var fill);
            m.ChangeColorImages = [m.MissionIconImage, m.WinMark.GetComponent<Image>()!,
                m.FailMark.GetComponent<Image>()!, m.MissionNameText, m.MissionStatusText, fill];
        });
        return box;
    }

    /// <summary>
    /// The fill is white and is handed out so that the caller can list it among the parts to be
    /// coloured. The slider only displays: the player cannot drag it.
    /// </summary>
    static Slider AddBar(RectTransform box, out Panel fill)
    {
        var bar = box.Box("Bar", new BoxStyle(Palette.Well) { Radius = 3 }).AcrossBottom(7, 6, 12, 12).Rect();
        var line = bar.Box("Fill", new BoxStyle(Vector4.One) { Radius = 3 });
        fill = line;
        return bar.SceneObject.AddComponent<Slider>(s => (s.FillRect, s.IsInteractable) = (line.Rect().Fill(), false));
    }
}
