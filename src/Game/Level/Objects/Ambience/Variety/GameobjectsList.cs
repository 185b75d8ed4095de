namespace Brackenride;

/// <summary>Things of which <see cref="RandomizeContents"/> shows one.</summary>
public sealed record GameobjectsList(params SceneObject[] objects);
