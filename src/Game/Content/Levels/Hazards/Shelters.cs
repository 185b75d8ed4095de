namespace Brackenride;

/// <summary>Roofs over the track, under which no snow falls.</summary>
public static class Shelters
{
    public static Course Shelter(this Course course, float length = 14) => course.Put("Shelter", course.Here + new Vector3(0, 0, length / 2), shelter =>
    {
        shelter.Show($"Shelter {length}", () => ShelterModel.Build(length), LooseParts.Wood);
        shelter.AddTrigger(new Vector3(4, 6, length), 2);
        shelter.AddComponent<StopSnowEffectZone>();
    });
}
