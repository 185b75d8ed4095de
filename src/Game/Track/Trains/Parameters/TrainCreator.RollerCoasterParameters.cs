namespace Brackenride;

public sealed partial class TrainCreator
{
    /// <summary>The square spine below a roller coaster's rails, and the pairs of legs that hold it. In metres.</summary>
    public sealed class RollerCoasterParameters
    {
        public bool CreateRollerCoaster;
        public bool CreateRoundStands = true;

        /// <summary>Points round a leg, of which the last is the first one again.</summary>
        public int StandFaces = 12;

        public float BottomBeamWidht = 0.5f;
        public float StandWidth = 1;

        /// <summary>Degrees by which each leg leans outwards.</summary>
        public float StandAngle = 30;

        public float StandHeihght = 50;

        /// <summary>From stand to stand.</summary>
        public float StandDivision = 15;

        /// <summary>Degrees by which the track turns before another section is built.</summary>
        public float MaxAngle = 3;

        public TrainData.MaterialType Material = TrainData.MaterialType.Red;
        public bool ShouldOverrideMaterial;
        public Material? OverridedMaterial;
        public TrainData.MaterialType StandMaterial = TrainData.MaterialType.White;
        public bool ShouldOverrideStandMaterial;
        public Material? OverridedStandMaterial;
    }
}
