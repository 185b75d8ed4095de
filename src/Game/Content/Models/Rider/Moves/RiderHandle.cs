namespace Brackenride;

/// <summary>What clips move of a standing rider. His joints follow.</summary>
enum RiderHandle { Hips, Back, Look, LeftFoot, RightFoot, LeftHand, RightHand }
