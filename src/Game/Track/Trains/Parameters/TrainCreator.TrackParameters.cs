namespace Brackenride;

public sealed partial class TrainCreator
{
    /// <summary>Measures of rails and sleepers, in metres, and what they are made of.</summary>
    public sealed class TrackParameters
    {
        /// <summary>Of a sleeper, along the track. A roller coaster's spine runs as far below the rails.</summary>
        public float _BeamWidth = 0.5f;

        /// <summary>The ditch lies as far below the track.</summary>
        public float _BeamHeight = 0.5f;

        /// <summary>From sleeper to sleeper.</summary>
        public float _BeamDivision = 5;

        /// <summary>Beyond each rail.</summary>
        public float _BeamExtraLength = 0.5f;

        /// <summary>Raises the sleepers.</summary>
        public float BeamOffset;

        /// <summary>Of a rail, which is as high as it is wide.</summary>
        public float _TrackWidth = 0.4f;

        /// <summary>For rails that are seen from below.</summary>
        public bool DrawTrackBotton;

        public TrainData.MaterialType TrackMaterial = TrainData.MaterialType.Steel;
        public Material? OverridedTrackMaterial;
        public TrainData.MaterialType BeamMaterial = TrainData.MaterialType.Stone;
        public Material? OverridedBeamMaterial;
    }
}
