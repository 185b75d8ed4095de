/*
 * Builds ramps in a headless scene and checks their meshes, colliders, supports and the line they
 * follow. Ramp sets the parameters while the component is being added and then calls CreateRamp at
 * once, so most tests need no frames. Parts, Part and Meshes read the result from the child
 * objects, while Surface turns a box collider into the stretch of deck on its top. Unless a test
 * says otherwise, a ramp is 30 long, 5 high and 2 wide, and expected numbers rest on that. Errors
 * that are logged during a test are gathered in _log.
 */
namespace Brackenride.Tests;

public sealed class RampTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly LogRecorder _log = new();

    public void Dispose()
    {
        // The recorder outlasts the host, so it is still there while the host closes down.
        _host.Dispose();
        _log.Dispose();
    }

    /// <summary>
    /// Gives an even rise from 0 to 1, so the default deck lies at y = z / 6. The curve is shared,
    /// so a test that wants another shape assigns a new curve instead of changing this one.
    /// </summary>
    static readonly AnimationCurve _slope = AnimationCurve.Linear(0, 0, 1, 1);

    static RampCreator Ramp(Action<RampCreator>? setUp = null)
    {
        var ramp = new SceneObject("ramp").AddComponent<RampCreator>(r =>
        {
            // The slope is set before setUp runs, so setUp can replace it. A setUp that assigns
            // new RampParams has to set the curve again.
            r.RampParams.CustomCurve = _slope;
            setUp?.Invoke(r);
        });
        // Without raycasts the legs take their lengths from the parameters and not from the ground
        // below.
        ramp.CreateRamp(shouldRaycastLegs: false);
        return ramp;
    }

    /// <summary>
    /// Inactive objects count too, so a part that is switched off does not escape the checks.
    /// </summary>
    static IEnumerable<Mesh> Meshes(RampCreator ramp) =>
        ramp.SceneObject.GetComponentsInChildren<MeshRenderer>(includeInactive: true).Select(static r => r.Mesh!);

    static Mesh Part(RampCreator ramp, string name) => ramp.Transform.Find(name)!.GetComponent<MeshRenderer>()!.Mesh!;

    /// <summary>
    /// Lists the direct children in their order. Repeated names stay, as with the two Borders.
    /// </summary>
    static string[] Parts(RampCreator ramp) => [.. Enumerable.Range(0, ramp.Transform.ChildCount).Select(i => ramp.Transform.GetChild(i).Name)];

    [Fact]
    public void A_ramp_builds_itself_two_frames_after_it_was_enabled_and_only_once()
    {
        // The Ramp helper would build at once, so this ramp is made without it and left to build
        // itself.
        var ramp = new SceneObject("ramp").AddComponent<RampCreator>(r => r.RampParams.CustomCurve = _slope);
        _host.RunFrame();
        Assert.False(ramp.IsCreated);
        _host.RunFrame();
        Assert.True(ramp.IsCreated);

        var deck = ramp.Transform.Find("Ramp");
        // Enabling the first ramp again, or having built the second by hand, must not start
        // another build. Four frames are twice the wait, and the same deck object must still be
        // there.
        ramp.SceneObject.SetActive(false);
        ramp.SceneObject.SetActive(true);
        var early = Ramp();
        var earlyDeck = early.Transform.Find("Ramp");
        _host.RunFrames(4);
        Assert.Same(deck, ramp.Transform.Find("Ramp"));
        Assert.Same(earlyDeck, early.Transform.Find("Ramp"));
    }

    /// <summary>
    /// Each entry holds a name for the failure message, the changed settings and the children
    /// expected in the order they are built. Entries with parts "l" and "r" must keep the default
    /// length, width and height, because AssertClosed counts on them.
    /// </summary>
    public static TheoryData<string, Action<RampCreator>, string[]> Kinds => new()
    {
        { "kerbs", r => { }, ["Planks", "Borders", "Borders", "Ramp", "RampBottom", "SupportStands"] },
        { "sharp kerbs", r => r.BorderParams.MakeSharp = true, ["Planks", "Borders", "Ramp", "RampBottom", "SupportStands"] },
        { "no kerbs", r => r.BorderParams.CreateBorder = false, ["Planks", "r", "l", "Ramp", "RampBottom", "SupportStands"] },
        { "block", r => r.RampParams.CreateSolid = true, ["Planks", "r", "l", "Ramp", "RampBottom", "SupportStands"] },
        { "boards", r => r.RampParams.UsePlanks = true, ["Planks", "Left UnderPlank", "Right UnderPlank", "Ramp", "RampBottom", "SupportStands"] },
        {
            "narrow boards", r => (r.RampParams.UsePlanks, r.RampParams.Width) = (true, 0.8f),
            ["Planks", "Left UnderPlank", "Right UnderPlank", "Ramp", "RampBottom", "SupportStands"]
        },
        {
            "truss", r => (r.UnderStructureParams.CreateUnderStructure, r.RampParams.OverridePresision) = (true, true),
            ["UnderStructure", "Planks", "Borders", "Borders", "Ramp", "RampBottom", "SupportStands",
                "UnderStructureLeft", "UnderStructureRight", "UnderStructureCubes"]
        },
        {
            "ends", r => r.RampEndParams.DrawRampEnds = true,
            ["Planks", "RampEnd", "RampEnd", "Borders", "Borders", "Ramp", "RampBottom", "SupportStands"]
        },
    };

    [Theory, MemberData(nameof(Kinds))]
    public void Every_kind_of_ramp_has_its_parts_and_each_face_looks_outwards(string kind, Action<RampCreator> setUp, string[] parts)
    {
        var ramp = Ramp(setUp);

        // The order and the number of equal names count, not just which names occur.
        Assert.True(parts.SequenceEqual(Parts(ramp)), $"{kind}: {string.Join(", ", Parts(ramp))}");
        Assert.All(Meshes(ramp), MeshChecks.AssertSound);
        AssertClosed(ramp);
        Assert.Empty(_log.Errors);
    }

    [Theory]
    [InlineData(0.005f)]
    [InlineData(0.3f)]
    [InlineData(3.4f)]
    [InlineData(400)]
    public void Ramps_of_any_length_are_sound_with_every_support(float length)
    {
        // Each length is built with each kind of support, with automatic size off and on. The rise
        // stays a fifth of the length, from 0.001 up to 80.
        foreach (var support in Enum.GetValues<SupportBeamType>())
            foreach (var auto in (bool[])[false, true])
            {
                var ramp = Ramp(r =>
                {
                    (r.RampParams.Length, r.RampParams.Height) = (length, length / 5);
                    (r.SupportBeamParams.Type, r.SupportBeamParams.ScaffoldingUseAutoSize) = (support, auto);
                    (r.SupportBeamParams.NumberOfOfStands, r.UnderStructureParams.CreateUnderStructure) = (3, true);
                });
                Assert.All(Meshes(ramp), MeshChecks.AssertSound);
            }
    }

    [Fact]
    public void A_straight_ramp_needs_no_more_sections_than_its_ends()
    {
        // Two sections, one at each end, with two points each. An even slope needs nothing in
        // between.
        Assert.Equal(2 * 2, Part(Ramp(), "RampBottom").Vertices.Length);
    }

    /// <summary>
    /// The loop's 70.27 is a run-in of 10, a full circle of radius 8 (50.27) and a run-out of 10.
    /// The curve climbs just 4 over 90, which lengthens it by about 0.1, well within the 1 percent
    /// allowed.
    /// </summary>
    [Theory]
    [InlineData(RampType.Curve, 90)]
    [InlineData(RampType.Circle, 26.18f)]
    [InlineData(RampType.Loop, 70.27f)]
    public void The_solid_deck_follows_the_line_without_a_step(RampType type, float length)
    {
        var ramp = Ramp(r =>
        {
            // Away from the origin, a mix-up of local and world positions would show, since boxes
            // and GetPoint are compared in the world.
            r.Transform.Position = new Vector3(0, 3, 10);
            r.RampParams.RampType = type;
            (r.RampParams.Length, r.RampParams.Height) = (90, 4);
            r.RampParams.CustomCurve = AnimationCurve.EaseInOut(0, 0, 1, 1);
            r.RampParams.OverridePresision = true;
            r.RampParams.TriOptimization_Length = 0.5f;
        });

        var boxes = ramp.SceneObject.GetComponentsInChildren<BoxCollider>();
        var covered = 0f;
        // The last box only closes the deck's edge.
        for (var i = 0; i + 1 < boxes.Count; i++)
        {
            var (from, to) = Surface(boxes[i]);
            covered += Vector3.Distance(from, to);
            // Each box must begin where the one before it ended. A larger gap would be a step
            // under the wheels.
            if (i > 0) Assert.True(Vector3.Distance(Surface(boxes[i - 1]).To, from) < 0.002f);
        }
        Assert.InRange(covered, length * 0.99f, length * 1.01f);
        Assert.True(Vector3.Distance(Surface(boxes[0]).From, ramp.GetPoint(0)) < 0.002f);
        // The closing box at the end is left out, so the last one that carries the line is the
        // second from the end.
        Assert.True(Vector3.Distance(Surface(boxes[^2]).To, ramp.GetPoint(1)) < 0.002f);
    }

    [Fact]
    public void A_level_profile_lies_at_the_ramp_s_own_height_whatever_its_value()
    {
        // A constant curve has no rise to spread over the height. Its 12.7 must neither lift the
        // line nor turn it into NaN, and the comparison with 0 catches both.
        var ramp = Ramp(static r => r.RampParams.CustomCurve = AnimationCurve.Constant(12.7f));

        Assert.All(Enumerable.Range(0, 101), i => Assert.Equal(0, ramp.GetPoint(i / 100f).Y));
    }

    [Fact]
    public void A_loop_leads_back_into_the_line_on_which_it_was_entered()
    {
        // Half of the way is 10 of run-in and half a circle of radius 8, which ends at the top, 16
        // high. The line comes back to x = 0, with no offset to the side.
        var loop = Ramp(r => r.RampParams.RampType = RampType.Loop);

        Assert.True(loop.GetPoint(0).IsNearly(new Vector3(0, 0, -10), 1e-3f));
        Assert.True(loop.GetPoint(0.5f).IsNearly(new Vector3(0, 16, 0), 1e-3f));
        Assert.True(loop.GetPoint(1).IsNearly(new Vector3(0, 0, 10), 1e-3f));
    }

    [Fact]
    public void A_turned_ramp_is_built_along_the_level_and_turned_as_a_whole()
    {
        var ramp = Ramp(r => r.Transform.EulerAngles = new Vector3(0, 90, 0));

        // An even slope gets one box for its whole length, so the first box already ends at the
        // ramp's end. A turn by 90 degrees takes (0, 5, 30) to (30, 5, 0).
        var (from, to) = Surface(ramp.SceneObject.GetComponentInChildren<BoxCollider>()!);

        Assert.True(Vector3.Distance(to, new Vector3(30, 5, 0)) < 0.01f, $"{from} {to}");
    }

    [Fact]
    public void Boards_lie_flush_with_the_riding_surface_and_hide_the_plain_deck()
    {
        // The random offsets and rotation are set to 0, as the sizes below are compared to four
        // decimals. Height 0 puts the riding surface at y = 0.
        var ramp = Ramp(r => r.RampParams = new RampParameters
        {
            CustomCurve = _slope, UsePlanks = true, Height = 0, PlankMaxPositionOffset_ = 0, PlankMaxLengthOffset_ = 0, MaxRotationAnglee = 0,
        });

        var boards = ramp.Transform.Find("Planks")!.SceneObject.GetComponentsInChildren<MeshRenderer>();
        // 58 to 60 boards, each 0.4 long, over a deck of 30 leave a gap of about 0.1 between them.
        Assert.InRange(boards.Count, 58, 60);
        Assert.All(boards, board =>
        {
            Assert.Equal(0, board.Mesh!.Bounds.Max.Y, 4);
            Assert.Equal(2, board.Mesh.Bounds.Size.X, 4);
            Assert.Equal(0.4f, board.Mesh.Bounds.Size.Z, 4);
        });
        // Only the deck's renderer is off. The colliders stay, so the ramp can still be ridden.
        Assert.False(ramp.Transform.Find("Ramp")!.GetComponent<MeshRenderer>()!.Enabled);
        Assert.NotNull(ramp.SceneObject.GetComponentInChildren<BoxCollider>());
    }

    [Fact]
    public void Beams_on_top_of_the_boards_show_their_outside()
    {
        var ramp = Ramp(r => (r.RampParams.UsePlanks, r.RampParams.PlankDrawUnderPlanksOnTop) = (true, true));

        Assert.True(Part(ramp, "Left UnderPlank").Volume() > 0);
    }

    [Theory]
    [InlineData(1, new[] { 0.5f })]
    [InlineData(3, new[] { 0.01f, 0.5f, 0.99f })]
    public void Stands_spread_evenly_below_the_deck(int count, float[] places)
    {
        var ramp = Ramp(r =>
        {
            r.RampParams.Height = 0;
            (r.SupportBeamParams.NumberOfOfStands, r.SupportBeamParams.VerticalBeamAngle, r.SupportBeamParams.VerticalBeamLenght) = (count, 0, 4);
        });

        var stands = Part(ramp, "SupportStands");
        // The stands begin at the underside of the deck, which is 0.2 thick. The height is
        // compared in whole numbers, so small additions to the 4 do not matter.
        Assert.Equal(-0.2f, stands.Bounds.Max.Y, 3);
        Assert.Equal(4, stands.Bounds.Size.Y, 0);
        // Places are shares of the length of 30: 0.01, 0.5 and 0.99 mean z = 0.3, 15 and 29.7.
        foreach (var place in places) Assert.Contains(stands.Vertices, v => MathF.Abs(v.Z - place * 30) < 0.06f);
    }

    [Fact]
    public void Each_single_stand_has_a_length_and_a_tilt_of_its_own()
    {
        var ramp = Ramp(r =>
        {
            r.RampParams.Height = 0;
            (r.SupportBeamParams.Type, r.SupportBeamParams.NumberOfOfStands) = (SupportBeamType.Single, 2);
            r.SupportBeamParams.SingleSupportBeamParameters = [new() { Length = 3 }, new() { Length = 10, Angle = 30 }];
        });

        var feet = Part(ramp, "SupportStands").Vertices;
        // Points before z = 1 belong to the first stand alone. The second stands near z = 30, and
        // its tilt moves its foot by only 5.
        Assert.Equal(-3, feet.Where(static v => v.Z < 1).Min(static v => v.Y), 0);
        // A leg of 10 tilted by 30 degrees reaches 8.66 down and 5 to the side. The side is taken
        // without its sign, so either direction will do.
        Assert.Equal(-10 * MathF.Cos(MathF.PI / 6), feet.Min(static v => v.Y), 0);
        Assert.Equal(5, MathF.Abs(feet.MinBy(static v => v.Y).Z - 30), 0);
    }

    [Fact]
    public void Stands_without_a_place_of_their_own_are_left_out()
    {
        var ramp = Ramp(r =>
        {
            (r.SupportBeamParams.NumberOfOfStands, r.SupportBeamParams.OverrideStandPositions) = (3, true);
            // Three stands are asked for but only one place is given. The other two must be passed
            // over without an exception or a logged error.
            r.SupportBeamParams.OverridedPositionArray = [0.2f];
        });

        Assert.True(ramp.IsCreated);
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void Scaffolding_under_a_deck_ends_below_it()
    {
        var ramp = Ramp(r =>
        {
            r.SupportBeamParams.Type = SupportBeamType.ConstructionScaffolding;
            (r.SupportBeamParams.ScaffoldingTrimAboveStructure, r.SupportBeamParams.ScaffoldingDrawCornerBricks) = (true, false);
        });

        // The deck's line is y = z / 6, from its rise of 5 over 30, and 0.05 is the margin allowed
        // above it.
        Assert.All(Part(ramp, "SupportStands").Vertices, v => Assert.True(v.Y < v.Z / 6 + 0.05f, $"{v}"));
    }

    [Theory]
    [InlineData(RampType.Curve)]
    [InlineData(RampType.Circle)]
    [InlineData(RampType.Loop)]
    public void No_beam_of_a_scaffolding_stands_apart_from_its_ramp(RampType type)
    {
        var ramp = Ramp(r => (r.RampParams.RampType, r.SupportBeamParams.Type, r.SupportBeamParams.ScaffoldingUseAutoSize) =
            (type, SupportBeamType.ConstructionScaffolding, true));

        // Both ends of the supports must lie within 0.5 of the deck's ends along Z, so neither a
        // beam out in front nor a support that is too short gets through.
        var (deck, stands) = (Part(ramp, "Ramp").Bounds, Part(ramp, "SupportStands").Bounds);
        Assert.InRange(stands.Min.Z, deck.Min.Z - 0.5f, deck.Min.Z + 0.5f);
        Assert.InRange(stands.Max.Z, deck.Max.Z - 0.5f, deck.Max.Z + 0.5f);
    }

    /// <summary>
    /// The limit itself still counts as small: 20 gets no LodGroup, while 20.01 gets one with a
    /// single level.
    /// </summary>
    [Theory]
    [InlineData(20, false)]
    [InlineData(20.01f, true)]
    public void Only_large_ramps_disappear_in_the_distance(float length, bool disappears)
    {
        var ramp = Ramp(r => r.RampParams.Length = length);

        var lod = ramp.GetComponent<LodGroup>();
        Assert.Equal(disappears, lod is not null);
        if (lod is not null) Assert.Equal(5, Assert.Single(lod.Levels).Renderers.Length);
    }

    [Fact]
    public void On_a_curved_level_decks_follow_the_bend_and_meet_where_they_were_put()
    {
        // The level has to exist before the first ramp, since a ramp that follows a path is not
        // built without one.
        var path = TestLevel.Create(Vector3.Zero, new Vector3(-200, 0, 50), (40, 90, [new Vector3(0, 0, 10)]));

        var ramp = AlongPath(from: 0.4f, length: 80);
        Assert.Equal(0.4f, ramp.GetPoint(0).Z, 3);
        // The first deck runs from 5.3 over 2.35 to 7.65, just where the second begins, so both
        // must give the same place there.
        Assert.Equal(AlongPath(from: 5.3f, length: 2.35f).GetPoint(1).Z, AlongPath(from: 7.65f, length: 3).GetPoint(0).Z, 2);

        foreach (var box in ramp.SceneObject.GetComponentsInChildren<BoxCollider>())
        {
            var middle = Surface(box).From;
            // Each box starts on the path to within 0.1, although the boxes are straight and the
            // path bends.
            Assert.True(Vector3.Distance(middle.Flat(), path.GetPathPosition(middle).Position) < 0.1f);
            Assert.Equal(0, middle.Y, 3);
        }
        Assert.All(Meshes(ramp), MeshChecks.AssertSound);
        Assert.All(Meshes(AlongPath(from: 0, length: 1000)), MeshChecks.AssertSound);

        static RampCreator AlongPath(float from, float length) => Ramp(r =>
        {
            r.Transform.Position = new Vector3(0, 0, from);
            (r.ShouldFollowLevelPath, r.RampParams.Length, r.RampParams.Height) = (true, length, 0);
        });
    }

    [Fact]
    public void A_ramp_that_should_follow_a_path_that_is_not_there_says_so_and_stays_unbuilt()
    {
        // No level is created here, so the path is missing. The call must return with one logged
        // error and no exception.
        var ramp = Ramp(r => r.ShouldFollowLevelPath = true);

        Assert.False(ramp.IsCreated);
        Assert.Single(_log.Errors);
    }

    /// <summary>
    /// Gives both ends of the box's top middle line in the world. For a size of (2, 0.2, 10) these
    /// are the local points (0, 0.1, -5) and (0, 0.1, 5), with Z along the ramp.
    /// </summary>
    static (Vector3 From, Vector3 To) Surface(BoxCollider box) =>
        (box.Transform.TransformPoint(new Vector3(0, box.Size.Y, -box.Size.Z) / 2), box.Transform.TransformPoint(new Vector3(0, box.Size.Y, box.Size.Z) / 2));

    static void AssertClosed(RampCreator ramp)
    {
        // Deck and walls close one body together. Where there are kerbs or boards, these stand in for the walls.
        string[] slab = ["Ramp", "RampBottom", "l", "r"];
        if (Parts(ramp).Contains("l"))
        {
            // The body is 2 wide and 0.2 thick. Along the slope it is 30.41 long, which gives
            // 12.17, and for a solid one the level length of 30 gives 12. Single sheets are open,
            // so only the sum of the four has a meaning.
            var length = ramp.RampParams.CreateSolid ? 30 : MathF.Sqrt(30 * 30 + 5 * 5);
            Assert.Equal(2 * 0.2f * length, slab.Sum(part => Part(ramp, part).Volume()), 0);
        }
        // The remaining meshes must each enclose a volume of their own. Empty ones are skipped,
        // because their volume of 0 would fail.
        foreach (var mesh in Meshes(ramp))
            if (!slab.Contains(mesh.Name) && mesh.Vertices.Length > 0) Assert.True(mesh.Volume() > 0, $"{mesh.Name} is turned inside out.");
    }
}
