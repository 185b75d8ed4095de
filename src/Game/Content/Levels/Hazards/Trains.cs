using Piece = Brackenride.TrainCreator.TrackPiece;

namespace Brackenride;

/// <summary>Trains that take the bike along on their roofs, and others that only come by.</summary>
public static class Trains
{
    /// <summary>Between a train that stands and the track.</summary>
    const float Clearance = 0.15f;

    /// <summary>How far onto its train the bike must be before it starts.</summary>
    const float Aboard = 2;

    /// <summary>Below the rails' foot: room for sleepers and their bed.</summary>
    const float Bed = 0.35f;

    /// <summary>Rails that begin and end below the track look as if they came from somewhere.</summary>
    const float Beyond = 5;

    const float BankWidth = 2.5f;

    /// <summary>The locomotive, and what follows it.</summary>
    static readonly int[] _wagons = [0, 1, 0, 2, 1, 0, 2];

    /// <summary>
    /// A goods train waits across a gap that is longer than it is. With the bike on its roof it drives to the other side. The track should run straight here.
    /// </summary>
    /// <param name="travel">Metres that it drives.</param>
    /// <param name="speed">km/h.</param>
    /// <param name="wagons">Behind the locomotive.</param>
    public static Course TrainRide(this Course course, float travel = 40, float speed = 36, int wagons = 2)
    {
        const float starting = 2, braking = 3;
        var from = course.Here;
        var length = LocomotiveModel.Length + wagons * BoxWagonModel.Length;
        var gap = length + travel + 2 * Clearance;
        course.Gap(gap);
        MakeRoom(course, from, gap);
        return course.Put("Train ride", from + new Vector3(0, -RailwayStock.RoofHeight, -Beyond), railway =>
        {
            var track = gap + 2 * Beyond;
            // A short way leaves no time to get any faster.
            var top = Math.Min(speed / 3.6f, MathF.Sqrt(2 * travel / (1 / starting + 1 / braking)));
            var train = Lay(railway, [new Piece { Length = track }], null, t =>
            {
                t.Ditch.Width = BankWidth;
                t.Train = new TrainCreator.TrainParameters
                {
                    VaunuCount = wagons + 1, OverridedCarTypes = _wagons, StartSpot01 = (Beyond + Clearance + length) / track,
                    StartTrainMethod = TrainCreator.StartMethod.Trigger,
                    MaxSpeedKMH = top * 3.6f, AccelerationMS2 = starting, StopTheTrain = true, BrakingAccelerationMS2 = braking,
                    BrakingDistance = Beyond + Clearance + top * top / (2 * braking),
                };
            });

            var start = new SceneObject("Start", railway.Transform);
            start.Transform.LocalPosition = new Vector3(0, RailwayStock.RoofHeight, Beyond + Aboard);
            start.AddTrigger(new Vector3(LooseParts.DeckWidth, 3, 1), 1.5f);
            start.AddComponent<ForwardTrigger>().OnTrigger += train.ReceiveTrigger;
        });
    }

    /// <summary>A goods train that stands there, and whose roofs are the track.</summary>
    /// <param name="wagons">Behind the locomotive.</param>
    public static Course TrainRoofs(this Course course, int wagons = 2)
    {
        var from = course.Here;
        var length = LocomotiveModel.Length + wagons * BoxWagonModel.Length + 2 * Clearance;
        course.Leap(length, rise: 0);
        MakeRoom(course, from, length);
        return course.Put("Train", from + new Vector3(0, -RailwayStock.RoofHeight, -Beyond),
            railway => Lay(railway, [new Piece { Length = length + 2 * Beyond }], null, t =>
        {
            t.Ditch.Width = BankWidth;
            t.Train = new TrainCreator.TrainParameters
            {
                VaunuCount = wagons + 1, OverridedCarTypes = _wagons, StartSpot01 = (Beyond + length - Clearance) / (length + 2 * Beyond),
                StartTrainMethod = TrainCreator.StartMethod.Trigger,
            };
        }));
    }

    /// <summary>A goods train drives by on a viaduct behind the track, ahead of the rider who sets it off here.</summary>
    /// <param name="length">Reaches beyond the goal, so that nobody sees the viaduct end or the train stop.</param>
    /// <param name="aside">Metres behind the track.</param>
    /// <param name="above">From the track here up to the rails.</param>
    public static Course PassingTrain(this Course course, float length = 440, float speed = 60, float aside = 24, float above = 0, int wagons = 5)
    {
        const float before = 60, room = 5, braking = 3, rest = 2;
        var (from, top) = (course.Here, speed / 3.6f);
        course.Note<List<OtherGround>>().Add(new OtherGround(from.Z - before, from.Z + length, aside - room, aside + room));
        return course.Put("Passing train", from + new Vector3(-aside, above, -before), railway =>
        {
            var train = Lay(railway, [new Piece { Length = length + before }], null, t =>
            {
                t.Ditch.CreateDitch = false;
                t.ConcreteStand = new TrainCreator.ConcreteStandParameters
                {
                    CreateConcreteStand = true, Width = 1.9f, RailingWidth = 0.25f, RailingHeight = 0.3f,
                    Depth = 0.5f, StandHeihgt = 30, StandWidth = 1.4f, StandDivision = 16,
                };
                t.Train = new TrainCreator.TrainParameters
                {
                    VaunuCount = wagons + 1, OverridedCarTypes = _wagons, StartSpot01 = before / (length + before),
                    StartTrainMethod = TrainCreator.StartMethod.Trigger, MaxSpeedKMH = speed,
                    StopTheTrain = true, BrakingAccelerationMS2 = braking, BrakingDistance = top * top / (2 * braking) + rest,
                };
            });
            var start = new SceneObject("Start", railway.Transform);
            start.Transform.LocalPosition = new Vector3(aside, -above, before);
            start.AddGateTrigger();
            start.AddComponent<ForwardTrigger>().OnTrigger += train.ReceiveTrigger;
        });
    }

    /// <summary>A roller coaster that goes round and round behind the track.</summary>
    /// <param name="length">Of the straight that runs beside the track, over hills.</param>
    /// <param name="aside">Metres behind the track.</param>
    /// <param name="height">Of its highest hill above the track here.</param>
    public static Course RollerCoaster(this Course course, float length = 90, float aside = 26, float height = 16, float radius = 11)
    {
        var from = course.Here;
        course.Note<List<OtherGround>>().Add(new OtherGround(from.Z - 2 * radius, from.Z + length + 2 * radius, aside - 4, aside + 2 * radius + 4));
        return course.Put("Roller coaster", from + new Vector3(-aside, 0, 0), coaster => Lay(
            coaster, [new Piece { Length = length }, Turn(), new Piece { Length = length }, Turn()],
            share => height * (0.55f + 0.45f * MathF.Cos(share * 4 * MathF.Tau)) * (1 - 0.35f * Square(MathF.Sin(share * MathF.PI))), t =>
            {
                t.Ditch.CreateDitch = false;
                t.Path.BallFrequency = 0.2f;
                t.RollerCoaster = new TrainCreator.RollerCoasterParameters
                    { CreateRollerCoaster = true, BottomBeamWidht = 0.4f, StandWidth = 0.36f, StandAngle = 12, StandHeihght = 45, StandDivision = 9 };
                t.Train = new TrainCreator.TrainParameters
                    { TrainType = TrainData.TrainType.RollerCoaster, VaunuCount = 5, StartSpot01 = 0.2f, MaxSpeedKMH = 55, IsLooping = true };
            }));

        Piece Turn() => new() { Type = Piece.PieceType.Circle, Radius = radius, Angle = -180 };

        static float Square(float of) => of * of;
    }

    static void MakeRoom(Course course, Vector3 from, float length) =>
        course.Note<List<LowGround>>().Add(new LowGround(from.Z - Beyond, from.Z + length + Beyond, from.Y - RailwayStock.RoofHeight - Bed));

    /// <param name="heightAt">Above the railway's place, by the share of its way.</param>
    static TrainCreator Lay(SceneObject railway, List<Piece> pieces, Func<float, float>? heightAt, Action<TrainCreator> setUp) =>
        railway.AddComponent<TrainCreator>(t =>
        {
            (t.TrainDataTemplate, t.Path.TrackPieces) = (RailwayStock.Data, pieces);
            t.Ditch.Curve = AnimationCurve.Smooth((0, 0), (0.75f, 0.85f), (1, 1));
            (t.Ditch.TerrainMaterial, t.Ditch.Depth, t.Ditch.UvScale) = (TrainData.TerrainMaterial.Forest, 1, 10);
            setUp(t);
            t.CreateBalls();
            var balls = t.BallTransform;
            if (heightAt is null) return;
            for (var i = 0; i < balls.ChildCount; i++) balls.GetChild(i).LocalPosition += new Vector3(0, heightAt(i / (balls.ChildCount - 1f)), 0);
        });
}
