namespace Brackenride;

public sealed partial class TrainCreator
{
    /// <summary>A trough on pillars that carries the track over a valley. In metres.</summary>
    public sealed class ConcreteStandParameters
    {
        public bool CreateConcreteStand;

        /// <summary>From the track's middle to either side.</summary>
        public float Width = 10;

        public float RailingWidth = 2;
        public float RailingHeight = 2;
        public float Depth = 4;
        public float StandHeihgt = 20;
        public float StandWidth = 3;

        /// <summary>From pillar to pillar.</summary>
        public float StandDivision = 30;

        /// <summary>Points round a pillar, of which the last is the first one again.</summary>
        public int StandFaces = 16;

        /// <summary>Degrees by which the track turns before another section is built.</summary>
        public float MaxAngle = 2;

        public float UvScale = 1;
        public TrainData.MaterialType Material = TrainData.MaterialType.Concrete;
        public Material? OverridedMaterial;
    }
}
