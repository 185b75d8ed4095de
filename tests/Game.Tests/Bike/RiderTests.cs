/*
 * Follows the rider's joints on a flat deck while he leans, cheers, lands hard and dies. xUnit
 * makes a new instance for each test case, so every case has its own ride, closed by Dispose.
 * Spawn has to come before the first use of Rig, which is looked up under the current bike each
 * time.
 */
namespace Brackenride.Tests;

public sealed class RiderTests : IDisposable
{
    readonly TestRide _ride = TestRide.OnFlatGround();

    public void Dispose() => _ride.Dispose();

    RiderRig Rig => _ride.Bike.GetComponentInChildren<RiderRig>()!;

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void The_rider_never_lets_go_of_the_bike_however_he_leans(bool forward, bool backward)
    {
        _ride.Spawn().Begin();
        _ride.Hold(gas: true, forward: forward, backward: backward);
        for (var i = 0; i < 20; i++)
        {
            _ride.Run(0.1f);
            // Leaning at full gas may end in a crash, after which the rider no longer has to hold
            // on.
            if (!_ride.Bike.IsAlive) break;
            AssertAt(RiderJoint.RightHand, Rig.RightHandTarget!, RiderBuild.WristFromGrip);
            // The left wrist mirrors the right one, so only the sideways part of the offset
            // changes its sign.
            AssertAt(RiderJoint.LeftHand, Rig.LeftHandTarget!, RiderBuild.WristFromGrip * new Vector3(-1, 1, 1));
            AssertAt(RiderJoint.RightFoot, Rig.RightFootTarget!, RiderBuild.AnkleFromPeg);
            AssertAt(RiderJoint.LeftFoot, Rig.LeftFootTarget!, RiderBuild.AnkleFromPeg);
        }

        // The offset is given in the target's own space and so turns with the grip or peg; 5 mm of
        // error are allowed.
        void AssertAt(RiderJoint joint, Transform spot, Vector3 offset) =>
            Assert.InRange(Vector3.Distance(Rig[joint].Position, spot.TransformPoint(offset)), 0, 0.005f);
    }

    [Fact]
    public void The_rider_leans_with_the_flips_and_comes_back_when_they_are_let_go()
    {
        _ride.Spawn().Begin();
        _ride.Run(0.5f);
        var idle = Rig[RiderJoint.Hips].LocalPosition.Z;

        _ride.Hold(forward: true);
        _ride.Run(0.4f);
        Assert.True(Rig[RiderJoint.Hips].LocalPosition.Z > idle + 0.08f);

        _ride.Hold(backward: true);
        // Longer than the lean forward, because the hips first have to come back from the front
        // and then pass their idle place.
        _ride.Run(0.9f);
        Assert.True(Rig[RiderJoint.Hips].LocalPosition.Z < idle - 0.08f);

        _ride.Hold();
        _ride.Run(1);
        Assert.Equal(idle, Rig[RiderJoint.Hips].LocalPosition.Z, 0.03f);
    }

    [Fact]
    public void The_rider_takes_a_hand_off_the_bike_only_to_cheer()
    {
        _ride.Spawn().Begin();
        _ride.Run(0.5f);
        Assert.True(HandAboveShoulder() < 0);

        _ride.Bike.GetComponentInChildren<RiderCheer>()!.Cheer(seconds: 1);
        // Looks 0.6 s into a cheer of 1 s; the next look, at 1.6 s, comes after its end.
        _ride.Run(0.6f);
        Assert.True(HandAboveShoulder() > 0.2f);

        _ride.Run(1);
        Assert.True(HandAboveShoulder() < 0);

        float HandAboveShoulder() => Rig[RiderJoint.LeftHand].Position.Y - Rig[RiderJoint.LeftShoulder].Position.Y;
    }

    [Fact]
    public void A_hard_landing_neither_pushes_the_rider_into_his_seat_nor_off_it()
    {
        _ride.Spawn(height: 4).Begin();
        var seat = _ride.Bike.GetComponent<CharacterCreator>()!.characterSpot;
        for (var i = 0; i < 60; i++)
        {
            _ride.Run(0.04f);
            // Measured in the seat's own space, so neither the fall nor the pitch of the bike
            // counts, only the gap between hips and seat.
            Assert.InRange(seat.InverseTransformPoint(Rig[RiderJoint.Hips].Position).Y, 0.1f, 0.36f);
        }
    }

    [Fact]
    public void A_rider_who_lands_on_his_head_dies_and_falls_from_the_bike()
    {
        _ride.Spawn(height: 3, noseUp: 175).Begin();
        // Fetched before the crash, because the head must afterwards lie outside the bike, where
        // the Rig property searches.
        var rig = Rig;
        _ride.Run(2);

        Assert.False(_ride.Bike.IsAlive);
        Assert.False(rig.Enabled);
        var head = rig[RiderJoint.Head];
        Assert.False(head.IsChildOf(_ride.Bike.Transform));
        _ride.Run(2);
        Assert.InRange(head.Position.Y, 0.05f, 0.8f);
        // Head and torso must still be a body's length of neck apart, neither folded into each
        // other nor torn asunder.
        Assert.InRange(Vector3.Distance(head.Position, rig[RiderJoint.Torso].Position), 0.2f, 0.6f);
    }
}
