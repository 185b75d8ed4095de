namespace Brackenride.Engine;

/// <summary>How the shader fills a piece of the interface; it knows them by their numbers.</summary>
enum QuadKind { Box, Glass, Image, Glyph }
