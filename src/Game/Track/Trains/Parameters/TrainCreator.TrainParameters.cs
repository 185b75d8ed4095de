namespace Brackenride;

public sealed partial class TrainCreator
{
    /// <summary>Trains run as soon as the level is there, but for those that wait for the bike.</summary>
    public enum StartMethod { Immediately, GameStart, Trigger }

    /// <summary>What a train is made up of, and how it drives.</summary>
    public sealed class TrainParameters
    {
        public TrainData.TrainType TrainType = TrainData.TrainType.Cargo;

        /// <summary>Cars, the locomotive among them.</summary>
        public int VaunuCount = 3;

        /// <summary>Which kind each car is; the first entry stands for the locomotive and isn't used. Cars without an entry are of the first kind.</summary>
        public int[] OverridedCarTypes = [];

        /// <summary>Where the locomotive stands at first, as a share of the track.</summary>
        public float StartSpot01;

        public StartMethod StartTrainMethod = StartMethod.GameStart;
        public float MaxSpeedKMH = 100;
        public float AccelerationMS2 = 5;

        /// <summary>Brakes near the track's end. A train that doesn't, and doesn't loop, drives straight on beyond it.</summary>
        public bool StopTheTrain;

        /// <summary>Metres before the track's end.</summary>
        public float BrakingDistance = 30;

        public float BrakingAccelerationMS2 = 10;

        /// <summary>What each car carries, the locomotive first.</summary>
        public CargoParameters[] Cargos = [];

        /// <summary>The track ends where it begins.</summary>
        public bool IsLooping;
    }

    /// <summary>A load that stands on a car and moves with it.</summary>
    public sealed class CargoParameters
    {
        public enum Cargo { Null, Sack, Template }

        public Cargo Type;

        /// <summary>From the middle of the car's roof.</summary>
        public Vector3 Offset;

        public Template? CargoTemplate;
    }
}
