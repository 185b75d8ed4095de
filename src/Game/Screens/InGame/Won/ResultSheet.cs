/*
 * Builds the sheet once and hands its texts, stars and trick rows to a RideResult, which fills and
 * animates them later. Build works from the top down with fixed offsets and leaves the rows to
 * AddStars, AddLine, AddTarget and AddTricks. Most texts start empty, and the order in which
 * children are added to a line or column is their order on the page.
 */
namespace Brackenride;

/// <summary>Lays out what a won ride was worth: stars on the upper edge, level and times below them, and the lines that count its tricks.</summary>
static class ResultSheet
{
    public const float Width = 540;

    /// <summary>
    /// The stars start 66 above the sheet's edge and so reach 46 into it, which leaves 10 free
    /// before the level line at 56.
    /// </summary>
    const float StarSize = 112, RowHeight = 42;

    /// <param name="shaken">Holds the sheet, and whatever else the stars shake.</param>
    public static RideResult Build(RectTransform sheet, RectTransform shaken) => sheet.SceneObject.AddComponent<RideResult>(result =>
    {
        result.shakeRect = shaken;
        sheet.Icon("rays").Top(-282, 520, 520).Color = new Vector4(1, 0.84f, 0.5f, 0.4f);
        AddStars(sheet, result);
        var level = AddLine(sheet, "Level", 56, 36, 10);
        result.LevelNumber = level.Plate("", 32);
        result.LevelName = level.Shout("", 25);

        result.timeText = sheet.Shout("", 62, 0.5f);
        result.timeText.HasEvenDigits = false;
        result.timeText.AcrossTop(94, 72);
        result.personalBestText = sheet.Say("", 18, FontWeight.SemiBold, 0.5f, Palette.Quiet).AcrossTop(166, 26);
        // Lies over the personal best text. RideResult.ShowTimes switches on one of the two at
        // most, so they can share the place.
        result.newPersonalBestObject = sheet.Pill("New best!", Palette.Gold, height: 32).Top(164, 112, 32).SceneObject;

        var targets = AddLine(sheet, "Targets", 204, 26, 6);
        result.twoStarsTimeText = AddTarget(targets, 2);
        targets.NewChild("Space").Sized(26, 10);
        result.threeStarsTimeText = AddTarget(targets, 3);
        // The box is 4 × 42 + 40 = 208 high. Its content takes 201.5: three rows of 42, a line of
        // 1.5, a total of 54 and 20 of padding. Another row needs a higher box.
        result.gameWonExpGainedHandler = AddTricks(sheet.Box("Tricks", Skin.Well with { Radius = 20 }).AcrossBottom(20, 4 * RowHeight + 40, 20, 20).Rect());
    });

    static void AddStars(RectTransform sheet, RideResult result)
    {
        var places = sheet.Stars(0, StarSize, isRaised: true).Top(-66, 340, StarSize);
        // RideResult.StartNextStar walks this array by position and picks the trigger by the same
        // number, so each star's Index and moves have to match its place in it.
        result.starAnimators = [.. places.Stars.Select((place, i) =>
        {
            // It comes down on the empty place that waits for it.
            var burst = place.Rect().Burst();
            var star = place.Rect().Icon("star").Over();
            var moves = star.SceneObject.AddComponent<Animator>(a => GameWonStar.AddMoves(a, i));
            return star.SceneObject.AddComponent<GameWonStar>(s => (s.OwnAnim, s.expParticles, s.Index, s.Result) = (moves, burst, i, result));
        })];
    }

    static GameWonExpGainedHandler AddTricks(RectTransform list)
    {
        var rows = list.Column(0).Fill(18, 10, 18, 10);
        return list.SceneObject.AddComponent<GameWonExpGainedHandler>(h =>
        {
            // The rows stand in the order of these calls, with the dividing line just before the
            // total.
            h.AllStates = [AddTrick(rows, h, "spin", TrickTypesInUI.FLIPS), AddTrick(rows, h, "up", TrickTypesInUI.WHEELIE)];
            h.ModifierState = AddTrick(rows, h, "stopwatch", TrickTypesInUI.TOTAL);
            h.ModifierState.overrideStateText = "TIME";
            rows.Box("Line", new BoxStyle(new Vector4(1, 1, 1, 0.12f))).Sized(height: 1.5f);
            h.TotalState = AddTrick(rows, h, "", TrickTypesInUI.TOTAL);
        });
    }

    static GameWonSinglePointsGained AddTrick(RectTransform rows, GameWonExpGainedHandler handler, string icon, TrickTypesInUI type)
    {
        // The empty icon marks the total. The type can't, because the time row is also of type
        // TOTAL.
        var isTotal = icon == "";
        var row = rows.NewChild(type.ToString()).Sized(height: isTotal ? RowHeight + 12 : RowHeight);
        if (!isTotal) row.Icon(icon).Left(0, 24, 24).Color = Palette.Quiet;
        var text = isTotal ? row.Shout("", 30) : row.Say("", 19, FontWeight.Bold);
        text.Over(left: isTotal ? 0 : 36);
        return row.SceneObject.AddComponent<GameWonSinglePointsGained>(l =>
        {
            (l.TrickText, l.GameWonExpGainedHandler, l.OwnTrickType) = (text, handler, type);
            if (isTotal) l.endColor = Palette.Gold;
        });
    }

    static RectTransform AddLine(RectTransform sheet, string name, float top, float height, float spacing) =>
        sheet.NewChild<LinearLayout>(name, l => (l.Spacing, l.Alignment, l.StretchAcross) = (spacing, new Vector2(0.5f), false)).AcrossTop(top, height).Rect();

    static Text AddTarget(RectTransform targets, int stars)
    {
        // One icon for each star, then the text, which stays empty until ShowTimes writes the
        // target time.
        for (var i = 0; i < stars; i++) targets.Icon("star").Sized(18, 18);
        return targets.Say("", 18, FontWeight.Bold, color: Palette.Quiet);
    }
}
