namespace Brackenride;

/// <summary>The stock that railways and their trains are built from.</summary>
public sealed class TrainData
{
    public enum TrainType { Cargo, RollerCoaster }

    public enum MaterialType { Steel, Stone, Wood, Concrete, Red, White }

    public enum TerrainMaterial { Null, Desert, Forest, Rocks }

    /// <summary>For builders that bring none of their own.</summary>
    public TrainCreator.TrackParameters DefaultTrackParameters = new();

    /// <summary>The locomotive of each type. As all cars, it faces forward and has its pivot at its front end.</summary>
    public Template[] Veturit = [];

    /// <summary>The cars that each type of train can have.</summary>
    public Template[][] Cars = [];

    // Made when the first railway asks for them.
    public Lazy<Material>?[] Materials = [];
    public Lazy<Material>?[] DitchMaterials = [];

    /// <summary>The locomotive's horn, and the sound of rolling wheels.</summary>
    public AudioClip?[] TrainAudioClips = [];

    public float AudioclipMaxDistance = 100;

    /// <summary>Metres between the rails, for each type.</summary>
    public float[] TrainWidths = [];

    public TrainCreator.TrackParameters GetDefaultTrackParameters() => DefaultTrackParameters;

    public Material? GetMaterial(MaterialType materialType) => Entry(Materials, (int)materialType, materialType)?.Value;

    public Material? GetDitchMaterial(TerrainMaterial terrain) => Entry(DitchMaterials, (int)terrain, terrain)?.Value;

    public Template? GetVeturi(TrainType trainType) => Entry(Veturit, (int)trainType, trainType);

    public Template? GetCar(TrainType trainType, int carIndex) => Entry(Entry(Cars, (int)trainType, trainType) ?? [], carIndex, trainType);

    public float GetWidht(TrainType trainType) => Entry(TrainWidths, (int)trainType, trainType);

    /// <summary>It plays at once. A game without sounds has a silent car.</summary>
    public AudioSource? AddAudioSourceToCar(SceneObject car, int audioClipIndex, bool isLooping, bool is3dSound)
    {
        if (SoundController.Instance is not { } sounds) return null;

        var source = sounds.CreateAudioSource(car, Entry(TrainAudioClips, audioClipIndex, "sound"), isLooping, is3dSound);
        source.MaxDistance = AudioclipMaxDistance;
        // Cars whose wheels hit the joints all at once would be twice as loud, and sound like one.
        if (isLooping) source.StartAnywhere();
        source.Play();
        return source;
    }

    static T? Entry<T>(T[] table, int index, object name)
    {
        if (index >= 0 && index < table.Length) return table[index];
        Log.Error($"The train data has no entry {index} for '{name}'.");
        return default;
    }
}
