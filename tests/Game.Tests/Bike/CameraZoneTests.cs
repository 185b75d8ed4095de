/*
 * Checks which camera the director shows while a bike crosses a trigger zone, and how far the
 * picture rolls over a tilted track. The first two tests build a flat ride, the camera rig and a
 * zone at the origin, where Spawn sets the bike down, and only then start the run. Live reads the
 * outcome from the CameraBrain that sits beside the director.
 */
namespace Brackenride.Tests;

public sealed class CameraZoneTests
{
    [Fact]
    public void A_zone_films_the_bike_while_it_is_inside_and_again_after_a_respawn_there()
    {
        using var ride = TestRide.OnFlatGround();
        var director = CameraRig.Build();
        var zone = AddZone(length: 30);
        ride.Spawn().Begin();
        ride.Run(2);
        Assert.Same(zone.Cam, Live(director));
        // It looks at a point above the bike, not at the bike itself.
        Assert.Equal(ride.Bike.Position + new Vector3(0, 2, 0), zone.Cam.LookAt!.Position, static (a, b) => Vector3.Distance(a, b) < 0.2f);

        // Spawn takes the first bike it finds in the scene, so the old one must be gone at once,
        // or the ride would go on with it.
        ride.Bike.Transform.Parent!.SceneObject.DestroyNow();
        ride.Spawn().Begin();
        ride.Run(0.5f);
        Assert.Same(zone.Cam, Live(director));

        ride.Push(new Vector3(0, 0, 25));
        // At 25 m/s the bike is far beyond the zone's end, 15 m from the origin, well before the 3
        // seconds are over.
        ride.Run(3);
        Assert.Same(director.BikeCam, Live(director));
        Assert.False(zone.Cam.SceneObject.IsActive);
    }

    [Fact]
    public void A_bike_that_is_carried_off_takes_the_picture_with_it()
    {
        using var ride = TestRide.OnFlatGround();
        var director = CameraRig.Build();
        var zone = AddZone(length: 10);
        ride.Spawn().Begin();
        ride.Run(0.5f);
        Assert.Same(zone.Cam, Live(director));

        zone.GetComponent<Collider>()!.Enabled = false; // it will send no exit
        ride.Push(new Vector3(0, 0, 40));
        ride.Run(2.5f);
        Assert.Same(director.BikeCam, Live(director));
    }

    [Fact]
    public void The_picture_leans_along_with_a_tilted_track()
    {
        using var ride = TestRide.OnFlatGround();
        var director = CameraRig.Build();
        ride.Spawn().Begin();
        var track = new SceneObject("Tilted track");
        track.Transform.LocalRotation = Rotations.Euler(10, 0, 0);
        track.AddComponent<OverrideWorldUp>();
        ride.Run(1);
        Assert.InRange(Roll(), 5, 15);

        track.SetActive(false);
        ride.Run(1);
        Assert.Equal(0, Roll(), 0.5f);

        // The right axis of a level picture has no height; at a roll of 10 degrees its Y is about
        // 0.17, and the arcsine turns that back into 10. Abs drops the side.
        float Roll() => MathF.Abs(MathF.Asin(director.Transform.Right.Y) * Vectors.DegreesPerRadian);
    }

    static CameraZone AddZone(float length)
    {
        // Inactive until the collider, the camera and the fields are in place, so that the zone
        // doesn't start half set up.
        var zone = new SceneObject("Zone", active: false);
        zone.AddComponent<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new Vector3(6, 20, length)));
        var camera = new SceneObject("Camera", zone.Transform).AddComponent<VirtualCamera>(static c => c.AimStage = new AimStage());
        var component = zone.AddComponent<CameraZone>(z => (z.Cam, z.ShouldLookAtPlayer, z.AimOffset) = (camera, true, new Vector3(0, 2, 0)));
        zone.SetActive(true);
        return component;
    }

    static VirtualCamera? Live(CameraController director) => director.GetComponent<CameraBrain>()!.ActiveVirtualCamera;
}
