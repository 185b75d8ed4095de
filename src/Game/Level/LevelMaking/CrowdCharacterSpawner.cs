namespace Brackenride;

/// <summary>Spreads spectators over a piece of level ground, none too near to another. They look where this object looks.</summary>
public sealed class CrowdCharacterSpawner : Component
{
    /// <summary>Degrees by which one of them looks aside.</summary>
    const float LooksAside = 25;

    public int NumberOfCharacters = 10;

    /// <summary>Metres.</summary>
    public float MinDistanceBetweenCharacters = 1;

    /// <summary>Others take the places of those who are there.</summary>
    public void Spawn()
    {
        ClearChildren();
        // However they stand in a square of this size, there is still room for the next one.
        var reach = MinDistanceBetweenCharacters * MathF.Sqrt(NumberOfCharacters);
        var places = new List<Vector3>();
        while (places.Count < NumberOfCharacters)
        {
            var place = new Vector3(Helpers.Random(reach), 0, Helpers.Random(reach));
            if (IsTooClose(place, places)) continue;
            places.Add(place);
            SpectatorTemplates.Add(Transform, place, facing: Helpers.Random(LooksAside));
        }
    }

    public void ClearChildren() => Transform.DestroyAllChildrenImmediate();

    public bool IsTooClose(Vector3 position, List<Vector3> others) => others.Exists(o => o.DistanceIgnoreY(position) < MinDistanceBetweenCharacters);
}
