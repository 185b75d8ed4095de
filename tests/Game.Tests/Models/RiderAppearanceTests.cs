/*
 * Checks how a rider is dressed: single items, body types, opponents, slots that do not exist, and
 * the gestures he makes. The constructor builds the controllers first, as the wardrobe comes from
 * them, then a standing rider, and initializes him after one frame. Two states are kept apart
 * throughout: what the rider shows, in his Outfit, and what the player owns and wears for good, in
 * the wardrobe and the local data.
 */
using static Brackenride.CharacterAnimationController;

namespace Brackenride.Tests;

public sealed class RiderAppearanceTests : IDisposable
{
    const ItemEquipmentSlot Head = ItemEquipmentSlot.Head;

    readonly HeadlessHost _host = new();
    readonly IDisposable _data = DataFolder.UseTemporary();
    readonly ItemDataManager _wardrobe;
    readonly CharacterVisualController _rider;

    public RiderAppearanceTests()
    {
        ControllersScene.Build();
        _wardrobe = ItemDataManager.Instance;
        _rider = StandingRiders.Build(new SceneObject("Rider"), new RiderLook());
        _host.RunFrame();
        _rider.Initialize();
    }

    public void Dispose()
    {
        // The host stops before its temporary data folder is taken away.
        _host.Dispose();
        _data.Dispose();
    }

    [Fact]
    public void Another_helmet_leaves_the_other_clothes_alone()
    {
        var (jersey, helmet) = (PartOf(RiderSlot.Torso), PartOf(RiderSlot.Head));

        _rider.EquipItem(3, Head);

        Assert.Same(jersey, PartOf(RiderSlot.Torso));
        Assert.True(helmet.IsDestroyed);
        Assert.Equal(_wardrobe.GetItemDataWithIdForSlot(3, Head).ItemName, _rider.Outfit.Look.Helmet.Name);
        // Putting an item on the rider only shows it; the wardrobe still says 0 until the worn
        // item itself is set.
        Assert.Equal(0, _wardrobe.PlayerWornItems[(int)Head]);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_the_player_s_own_rider_takes_off_for_good_what_was_cut_for_the_other_body_type(bool isPlayer)
    {
        var helmet = _wardrobe.ItemDataAllSO.GetItemDataForSlot(Head).First(static i => i.ItemExclusivity == ItemEquipExclusivity.FemaleOnly);
        _wardrobe.SetWornItemToSlot(helmet.ItemId, Head);
        _rider.useLocaldata = isPlayer;

        _rider.Initialize();

        Assert.NotEqual(helmet.ItemName, _rider.Outfit.Look.Helmet.Name);
        // Both riders drop the helmet from sight, but only the one that uses local data writes the
        // 0 back. Any other rider leaves the player's choice as it was.
        Assert.Equal(isPlayer ? 0 : helmet.ItemId, _wardrobe.PlayerWornItems[(int)Head]);
    }

    [Fact]
    public void Another_rider_brings_a_body_of_his_own()
    {
        _rider.OwnLook = RiderLooks.Of(2);
        Assert.Equal(100, Shape());

        _rider.OwnLook = RiderLooks.Of(0);
        Assert.Equal(0, Shape());

        float Shape() => _rider.SceneObject.GetComponentInChildren<RiderSkin>()!.FemaleShape;
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    [InlineData(true, false)]
    public void An_opponent_has_a_body_of_his_own_and_changes_nothing_of_the_player_s(bool isMale, bool isOtherFigure)
    {
        _rider.useLocaldata = false;
        // The rider is first given the wrong body, so the right one can only come from the
        // profile. For a male opponent of the other figure this is Someone(false) and then
        // SetGenderTo(false).
        _rider.OwnLook = RiderLooks.Someone(isMale != isOtherFigure);
        _rider.SetGenderTo(!isMale);

        _rider.SetGhost(new TrackData { Profile = new PlayerProfileSimple { IsMale = isMale, Items = [3, 0, 0, 0, 0, 0] } });

        Assert.Equal((isMale, !isMale), (_rider.IsMale, _rider.Outfit.Look.Figure.IsFemale));
        // The profile's helmet 3 must not reach the player's own wardrobe.
        Assert.Equal((0, 0), (LocalDataManager.Instance.SelectedBodyType, _wardrobe.PlayerWornItems[0]));
    }

    [Fact]
    public void A_slot_that_riders_do_not_have_changes_nothing()
    {
        using var log = new LogRecorder();
        var look = _rider.Outfit.Look;

        // Slots run from 0 to 5, as the six items of a profile do, so 6 is the first one past the
        // end. It is logged as an error and does not throw.
        _rider.EquipItem(1, (ItemEquipmentSlot)6);

        Assert.Equal("WTF slot is too big!", log.Errors.Single());
        Assert.Same(look, _rider.Outfit.Look);
    }

    [Fact]
    public void A_rider_idles_again_after_a_gesture_and_celebrates_until_told_otherwise()
    {
        var animator = _rider.GetComponent<Animator>()!;

        _rider.SetAnimationToSate(CharacterAnimationState.Greeting);
        Assert.Equal("Greeting", animator.State);
        // Three seconds are enough for the greeting to run out, while the win has to outlast twice
        // that time.
        Wait(seconds: 3);
        Assert.Equal("Idle", animator.State);

        _rider.SetAnimationToSate(CharacterAnimationState.Win);
        Wait(seconds: 6);
        Assert.Equal("Win", animator.State);
    }

    /// <summary>
    /// The first part stands for its slot: the same object means the slot was not built again.
    /// </summary>
    SceneObject PartOf(RiderSlot slot) => _rider.Outfit.PartsOf(slot)[0];

    void Wait(float seconds)
    {
        for (var time = 0f; time < seconds; time += Time.Step) _host.RunFrame();
    }
}
