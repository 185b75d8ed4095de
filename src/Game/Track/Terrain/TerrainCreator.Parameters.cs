namespace Brackenride;

public sealed partial class TerrainCreator
{
    /// <summary>The ground as numbers: heights and what covers it.</summary>
    public sealed class TerrainDataParameters
    {
        /// <summary>0 to 1, row by row: rows run to the right and follow each other forwards.</summary>
        public float[][] HeightMap = [];

        /// <summary>By places to the right, then forwards: the shares of dirt and of rock. The rest is grass.</summary>
        public float[][][] TextureMap = [];

        /// <summary>Metres to the right, up to the height 1, and forwards.</summary>
        public Vector3 Size;
    }

    /// <summary>How the ground looks.</summary>
    public sealed class LowTerrainParameters
    {
        /// <summary>Metres from one height to the next, where the ground is taken over from a drawing.</summary>
        public float TriSize = 10;

        /// <summary>Metres that one repeat of the texture covers.</summary>
        public float UvScale = 10;

        /// <summary>Turns the texture by a quarter.</summary>
        public bool FlipUV;

        public bool CastShadows = true;
        public Material? Material;

        /// <summary>Of its grass.</summary>
        public Vector3 Tint = Vector3.One;
    }

    public sealed class MeshOptimizationParameters
    {
        /// <summary>Metres along the sides of the pieces that are drawn or left out together.</summary>
        public float LowTerrainGridSize = 60;
    }

    /// <summary>Where there is no ground, for what goes down into it.</summary>
    public sealed class HoleParameters
    {
        /// <summary>The names say the opposite of what they do. Stored levels go by the numbers.</summary>
        public enum TriangleDeletionMethod
        {
            /// <summary>One corner inside is enough to lose a triangle: the widest hole.</summary>
            AllPointsMustBeInsideCollider,

            /// <summary>All three corners have to be inside.</summary>
            AtLeastOnePointIsInsideCollider,

            /// <summary>An edge of the collider's bounds has to go through.</summary>
            TriangleIsTouchingCollider,
        }

        /// <summary>They only mark the place, and may be left switched on or off: nothing should collide with their layer.</summary>
        public Collider?[] HoleColliders = [];

        public TriangleDeletionMethod DeletionMethod = TriangleDeletionMethod.AtLeastOnePointIsInsideCollider;
    }
}
