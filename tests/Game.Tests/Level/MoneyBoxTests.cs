/*
 * Rides a level up to 40 times to prove that each money box hanging in the air can be collected.
 * The test keeps the indices still to be found in `left`, and each ride gets a fresh game and
 * fresh box objects, so Index is what links a box from one ride to the next. Ride strikes found
 * boxes off its list and records near misses, which end up in the failure message.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

public sealed class MoneyBoxTests
{
    const int MostRides = 40;

    /// <summary>Those that stand on the ground wait for players who look round, which scripted riders don't.</summary>
    [Theory]
    [MemberData(nameof(LevelRideTests.AllLevels), MemberType = typeof(LevelRideTests))]
    public void Every_money_box_in_the_air_is_within_somebodys_reach(int number)
    {
        List<int>? left = null;
        var misses = new Dictionary<int, Vector3>();
        // Null is not [] either, so the first ride happens before the list exists.
        for (var ride = 0; ride < MostRides && left is not []; ride++)
        {
            using var game = TestGame.RiddenLevel(number, (ride % 4 < 2 ? RiderStyle.Fast : RiderStyle.Safe).Other(ride));
            left ??= [.. Scenes.FindAll<SecretCollectible>().Where(HangsInAir).Select(static b => b.Index)];
            var boxes = Scenes.FindAll<SecretCollectible>().Where(b => left.Contains(b.Index)).ToList();
            // Even rides give 0 and leave the rider alone. Odd ones run through each whole
            // distance from 4 to 23 m once: ride 1 gives 4, ride 3 gives 11, ride 7 gives 4 + 21 %
            // 20 = 5.
            Ride(game, boxes, leap: ride % 2 * (4 + ride / 2 * 7 % 20), misses);
            left.RemoveAll(index => !boxes.Exists(b => b.Index == index));
        }
        Assert.True(left is [],
            string.Join('\n',
                left!.Select(i =>
                    $"Nobody reaches number {i + 1}. It hangs {misses[i].Y:0.0} m over the bike that comes nearest, and {misses[i].Length():0.0} m from it.")));
    }

    /// <summary>Takes those out of the list that are found.</summary>
    /// <param name="leap">Metres before a box at which he presses the jump key, whatever he had in mind; 0 is never.</param>
    static void Ride(TestGame game, List<SecretCollectible> boxes, float leap, Dictionary<int, Vector3> misses)
    {
        var rider = Scenes.FindFirst<ScriptedRider>()!;
        game.TryRideToGoal(() =>
        {
            boxes.RemoveAll(static b => !b.SceneObject.IsActive);
            if (game.Run.PlayerBike is not { IsAlive: true } bike) return false;
            foreach (var box in boxes)
            {
                // From bike to box, so a positive Y means that the box hangs higher.
                var miss = box.Position - bike.Position;
                if (!misses.TryGetValue(box.Index, out var least) || miss.Length() < least.Length()) misses[box.Index] = miss;
            }
            var isLeaping = boxes.Exists(b => IsAhead(bike, b.Position, leap));
            // The rider is enabled just when no leap is on, so equal values mean that the state
            // has changed. Keys are touched at that moment and not at each step.
            if (isLeaping == rider.Enabled) Switch(isLeaping);
            return boxes.Count == 0;
        });

        void Switch(bool isLeaping)
        {
            rider.Enabled = !isLeaping;
            foreach (var key in (ReadOnlySpan<InputType>)[InputType.moveBrake, InputType.rotateLeft, InputType.rotateRight, InputType.jump]) game.Release(key);
            if (!isLeaping) return;
            game.Hold(InputType.moveGas);
            game.Hold(InputType.jump);
        }
    }

    /// <summary>
    /// The dot product turns negative once the bike has passed the place, which ends the leap.
    /// </summary>
    static bool IsAhead(BikeController bike, Vector3 place, float metres) =>
        Vector3.Distance(bike.Position, place) < metres && Vector3.Dot(bike.Velocity, place - bike.Position) > 0;

    static bool HangsInAir(SecretCollectible box) => !PhysicsWorld.Raycast(box.Position, -Vector3.UnitY, 0.5f, out _, Wheel.GroundLayers);
}
