/*
 * Tests triggers and timers that change the level around the bike: objects switched on and off,
 * decks that blink, and zones of slow motion. AddTrigger puts such a component into a box around
 * the origin, where the bike sets it off; the blinking decks need no bike and follow the clock
 * alone.
 */
namespace Brackenride.Tests;

public sealed class SwitchTests
{
    [Fact]
    public void What_the_bike_sets_off_before_the_start_happens_with_the_start_and_is_undone_by_a_respawn()
    {
        using var ride = TestRide.OnFlatGround();
        var (gate, rock) = (new SceneObject("Gate"), new SceneObject("Rock", active: false));
        rock.Transform.Position = new Vector3(0, 50, 0);
        rock.AddComponent<SphereCollider>();
        rock.AddComponent<Rigidbody>();
        AddTrigger<ActivateObject>(a => (a.activeObject, a.deactivateObjects, a.InheritVelocityFromPlayerPercent) = (rock, [gate], 0.5f));

        ride.Spawn().In(GameState.NotStarted);
        ride.Run(1);
        // The bike is in the trigger already, but its effect has to wait for the start.
        Assert.False(rock.IsActive);
        ride.Begin();
        ride.Run(1);
        Assert.True(rock.IsActive && !gate.IsActive && rock.Transform.Position.Y < 49);

        LevelController.Instance.SetReplayCheckpoint();
        // Short enough that a rock still falling or active would be caught near its place.
        ride.Run(0.04f);
        Assert.True(!rock.IsActive && gate.IsActive);
        Assert.Equal(50, rock.Transform.Position.Y, 0.01f);
    }

    [Fact]
    public void Blinking_decks_keep_their_beat()
    {
        using var ride = TestRide.OnFlatGround();
        var (toggled, timed) = (new SceneObject("Toggled", active: false), new SceneObject("Timed"));
        new SceneObject("Toggle").AddComponent<ToggleObject>(t => (t.toggleObject, t.startDelayTime, t.toggleOnTime, t.toggleOffTime) = (toggled, 0.5f, 1, 2));
        new SceneObject("Timer").AddComponent<ActivateObjectTimer>(t => (t.activeObjects, t.startDelay, t.timeOn, t.timeOff) = ([timed], 2, 1, 3));

        // Toggled is on from 0.5 to 1.5 s and again from 3.5 to 4.5 s. Timed stays on through its
        // delay of 2 s and its 1 s on, is off from 3 to 6 s and then returns. Each moment lies
        // close to one of these changes.
        foreach (var (until, isToggledOn, isTimedOn) in new[] { (0.4f, false, true), (1.4f, true, true), (2.9f, false, true),
            (3.2f, false, false), (3.7f, true, false), (5.9f, false, false), (6.2f, false, true) })
        {
            // Taken from the clock, so small overshoots don't add up.
            ride.Run(until - Time.Now);
            Assert.Equal((isToggledOn, isTimedOn), (toggled.IsActive, timed.IsActive));
        }
    }

    [Fact]
    public void Slow_motion_ends_with_the_bike_and_leaves_a_pause_alone()
    {
        using var ride = TestRide.OnFlatGround();
        AddTrigger<SlowTimeZone>(static z => z.TimeScale = 0.4f);
        ride.Spawn().Begin();
        ride.Run(2);
        Assert.Equal(0.4f, TimeScale.Current, 0.01f);

        // The test asks for a pause under its own name. It must win over the zone's 0.4 and, once
        // released, give way to it again.
        TimeScale.Set(this, 0);
        ride.Run(1);
        Assert.Equal(0, TimeScale.Current);
        TimeScale.Release(this);
        Assert.Equal(0.4f, TimeScale.Current, 0.01f);
        // Drives the bike out of the zone, which has to bring back normal speed.
        ride.Push(new Vector3(0, 0, 20));
        ride.Run(3);
        Assert.Equal(1, TimeScale.Current);
    }

    static void AddTrigger<T>(Action<T> setUp) where T : Component, new()
    {
        var holder = new SceneObject("Trigger", active: false);
        holder.AddComponent<BoxCollider>(static c => (c.IsTrigger, c.Size) = (true, new Vector3(4, 8, 8)));
        holder.AddComponent(setUp);
        holder.SetActive(true);
    }
}
