namespace Brackenride;

/// <summary>One tree to make copies of, ten metres high. Its leaves are white and take their colour when it is planted.</summary>
sealed record TreeModel(Mesh Leaves, Mesh Wood)
{
    public const float Height = 10;
}
