namespace Brackenride.Engine;

/// <summary>The two pictures of a painted surface. The second one is empty where nobody needs it.</summary>
sealed record Painting(PixelGrid Color, PixelGrid Detail);
