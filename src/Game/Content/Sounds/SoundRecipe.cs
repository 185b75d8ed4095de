namespace Brackenride;

/// <summary>A sound of the game: its file name, its loudness in the mix, and the code that makes it.</summary>
public sealed record SoundRecipe(string Name, double Lufs, Func<Tape> Make);
