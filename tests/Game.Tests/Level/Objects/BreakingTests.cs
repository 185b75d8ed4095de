/*
 * Tests things that break, blow up or come loose when something touches them, and their return
 * after a respawn. Most tests build their objects on flat ground, let the bike or a direct call
 * set them off, run the physics, and compare heights. SetReplayCheckpoint on the shared
 * LevelController then stands for the respawn. AddPlank and AddTrigger build the parts.
 */
namespace Brackenride.Tests;

public sealed class BreakingTests
{
    [Fact]
    public void A_bridge_falls_apart_behind_the_bike_once_and_is_whole_after_a_respawn()
    {
        using var ride = TestRide.OnFlatGround();
        var planks = Enumerable.Range(0, 5).Select(i => AddPlank(new Vector3(0, 30, i))).ToList();
        AddTrigger<BreakRamp>(b => b.freeObjects = planks);
        ride.Spawn().Begin();
        ride.Run(0.1f);
        // The planks give way one after another: after 0.1 s the first is loose and the last, 4 m
        // on, still holds.
        Assert.True(planks[0].hascollided && !planks[4].hascollided);
        ride.Run(1);
        Assert.All(planks, static p => Assert.True(p.objectsToFree[0]!.Transform.Position.Y < 29));

        LevelController.Instance.SetReplayCheckpoint();
        // A second more, in which a bridge set off again would drop out of the tolerance.
        ride.Run(1);
        Assert.All(planks, static p => Assert.Equal(30, p.objectsToFree[0]!.Transform.Position.Y, 0.001f));
    }

    /// <summary>
    /// A car breaks an ordinary crate but not one that asks for a train, spikes break even that
    /// one, and an untagged thing breaks none.
    /// </summary>
    [Theory]
    [InlineData("car", false, true)]
    [InlineData("car", true, false)]
    [InlineData("spikes", true, true)]
    [InlineData("Untagged", false, false)]
    public void Crates_break_under_what_is_heavy_enough(string tag, bool asksForTrain, bool breaks)
    {
        using var ride = TestRide.OnFlatGround();
        var crate = AddPlank(new Vector3(20, 0, 0));
        crate.justExplodeWhenTrain = asksForTrain;
        crate.ForwardedTriggerEnter(TestRide.Zone(tag, 300).GetComponent<BoxCollider>()!);
        Assert.Equal(breaks, crate.hascollided);
    }

    [Fact]
    public void A_crate_that_counts_itself_among_its_parts_stands_whole_again_after_a_respawn()
    {
        using var ride = TestRide.OnFlatGround();
        var crate = AddPlank(new Vector3(20, 30, 0));
        // Plank and crate wait at different heights, 30 and 40, so that a mix-up of their places
        // would show at the end.
        crate.Transform.Position = new Vector3(20, 40, 0);
        ride.Run(0.1f);
        crate.GetObjToFree();
        crate.GetObjToFree();
        crate.DoTheCollisionStuff();
        ride.Run(1);
        Assert.True(crate.Transform.Position.Y < 39);

        LevelController.Instance.SetReplayCheckpoint();
        // Read without another step of the game, so the call itself has to put both back.
        Assert.Equal((30, 40), (crate.objectsToFree[0]!.Transform.Position.Y, crate.Transform.Position.Y));
    }

    [Fact]
    public void A_barrel_kills_who_touches_it_and_stands_there_again_after_a_respawn()
    {
        using var ride = TestRide.OnFlatGround();
        var barrel = AddTrigger<ExplosiveBarrel>(static _ => { });
        ride.Spawn().Begin();
        ride.Run(0.1f);
        Assert.False(ride.Bike.IsAlive);
        Assert.False(barrel.SceneObject.IsActive);
        LevelController.Instance.SetReplayCheckpoint();
        Assert.True(barrel.SceneObject.IsActive);
    }

    [Fact]
    public void Rocks_that_the_bike_has_loosened_before_the_start_fall_with_the_start()
    {
        using var ride = TestRide.OnFlatGround();
        var rock = new SceneObject("Rock");
        rock.Transform.Position = new Vector3(0, 40, 30);
        rock.AddComponent<SphereCollider>();
        AddTrigger<FreeTheObjects>(f => (f.objectsToFree, f.useForce) = ([rock], false));
        ride.Spawn().In(GameState.NotStarted);
        ride.Run(1);
        // Exactly 40: the rock may not move at all while the run waits. Holding the brake then
        // starts it.
        Assert.Equal(40, rock.Transform.Position.Y);
        ride.Hold(brake: true);
        ride.Run(1);
        Assert.True(rock.Transform.Position.Y < 38);
    }

    /// <summary>
    /// The component sits on a separate object at the origin; `place` goes to the plank, which is
    /// the part that falls.
    /// </summary>
    static FreeObj AddPlank(Vector3 place)
    {
        var plank = new SceneObject("Plank");
        plank.Transform.Position = place;
        return new SceneObject("Joint").AddComponent<FreeObj>(p => p.objectsToFree = [plank]);
    }

    static T AddTrigger<T>(Action<T> setUp) where T : Component, new()
    {
        // Stays inactive until collider and component are set up. The box reaches 4 m along the
        // track to either side of the origin.
        var holder = new SceneObject("Trigger", active: false);
        holder.AddComponent<BoxCollider>(static c => (c.IsTrigger, c.Size) = (true, new Vector3(4, 8, 8)));
        var component = holder.AddComponent(setUp);
        holder.SetActive(true);
        return component;
    }
}
