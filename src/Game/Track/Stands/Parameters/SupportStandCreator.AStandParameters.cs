namespace Brackenride;

public sealed partial class SupportStandCreator
{
    /// <summary>Two legs that lean against each other, with crossed braces between them.</summary>
    public sealed class AStandParameters
    {
        /// <summary>Degrees by which each leg leans.</summary>
        public float VerticalBeamAngle = 20;

        /// <summary>Metres from one pair of braces to the next.</summary>
        public float DistanceBetweenHorizontalBeams = 5;

        /// <summary>Degrees by which braces rise.</summary>
        public float HorizontalBeamAngle = 15;
    }
}
