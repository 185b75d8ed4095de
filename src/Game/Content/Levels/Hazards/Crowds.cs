using Context = Brackenride.LevelPlatformSelector.PlatformContext;
using Size = Brackenride.LevelPlatformSelector.StarPlatformType;

namespace Brackenride;

/// <summary>Stands behind the track, with people on them who cheer the riders on.</summary>
public static class Crowds
{
    /// <summary>From the track's middle to the front of a stand, and how far below the track its lowest row lies.</summary>
    const float Aside = 2.7f, BelowTrack = 0.45f;

    /// <summary>Metres along the track that the largest one needs.</summary>
    const float Room = 10;

    const float HearingDistance = 45;

    /// <summary>People on a stand, about this place. They begin to cheer when a rider comes.</summary>
    /// <param name="ahead">Metres from here; less than 0 is behind.</param>
    public static Course Crowd(this Course course, float ahead = 0, bool isLarge = false) =>
        course.Stand(ahead, Context.Crowd, isLarge ? Size.Medium : Size.Small);

    internal static Course Stand(this Course course, float ahead, Context context, Size size)
    {
        var middle = course.Here.Z + ahead;
        course.Note<List<OtherGround>>().Add(new OtherGround(middle - Room / 2, middle + Room / 2, Nearest: 0, Farthest: 7));
        return course.Put($"{context} stand", course.Here + new Vector3(-Aside, -BelowTrack, ahead), spot =>
        {
            var theme = spot.GetComponentInParent<LevelMetaData>(includeInactive: true)?.Theme ?? Theme.Forest;
            spot.AddComponent<LevelPlatformSelector>(s => (s.CurrentPlatform, s.platformContext, s.PlatformType) =
                (spot.AddComponent<LevelPlatform>(), context, size))
                .Apply(GameData.Instance.LevelThemes, theme);
            spot.AddComponent<BoxCollider>(static c => (c.IsTrigger, c.Size, c.Center) = (true, new Vector3(8, 20, 10), new Vector3(Aside, 4, 0)));
            spot.AddComponent<SimpleSFX>(static s => (s.clip, s.layerMask, s.onlyOnce, s.maxDistance) =
                (SoundLibrary.Get("crowd-cheer"), 1 << Layers.Bike, true, HearingDistance));
        });
    }
}
