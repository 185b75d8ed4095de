namespace Brackenride;

/// <summary>Boulders that wait on a frame over the track, and roll along it once they are loose.</summary>
public static class Boulders
{
    /// <summary>Room for a rider who flies below it.</summary>
    const float RoomBelow = 5.2f;

    const float SecondsPerStep = 0.1f;
    const float SecondsInPit = 2.5f;
    const float Gravity = 9.81f;

    /// <summary>It leaps over gaps up to here; the first wider one ends its way.</summary>
    const float WidestLeap = 4.5f;

    /// <summary>Here it lies. It drops when the bike passes and rolls on until a wide gap comes.</summary>
    /// <param name="speed">km/h.</param>
    /// <param name="early">Metres before this place at which the bike sets it off:
    /// then it rolls ahead of the rider, and he had better not catch up with it.</param>
    public static Course Boulder(this Course course, float speed = 35, float early = -1.5f)
    {
        var from = course.Here;
        return course.Put("Boulder", from, place =>
        {
            place.ShowPainted("Boulder frame", static () => BoulderFrameModel.Build(RoomBelow));
            var boulder = new SceneObject("Rolling boulder", place.Transform);
            boulder.AddComponent<SphereCollider>(static c => (c.IsTrigger, c.Radius) = (true, BoulderModel.Radius * 0.9f));
            var stone = new SceneObject("Stone", boulder.Transform);
            stone.ShowPainted("Rolling boulder", BoulderModel.Build);
            var rolling = boulder.AddComponent<RollingBoulder>(b =>
                (b.Way, b.SecondsPerStep, b.Radius, b.Stone) = (LayWay(course, from, speed / 3.6f), SecondsPerStep, BoulderModel.Radius, stone.Transform));

            var release = new SceneObject("Release", place.Transform);
            release.Transform.LocalPosition = new Vector3(0, 0, -early);
            release.AddGateTrigger();
            release.AddComponent<ForwardTrigger>().OnTrigger += _ => rolling.LetGo();
        });
    }

    /// <summary>Down onto the track, along it and over its narrow gaps, and at last down into a wide one.</summary>
    static Vector3[] LayWay(Course course, Vector3 from, float speed)
    {
        // In the pit there is no far side for it to strike.
        const float speedInPit = 0.35f;
        var way = new List<Vector3>();
        var (along, height, falling) = (from.Z, from.Y + RoomBelow, 0f);
        var (hasLanded, secondsInPit) = (false, 0f);
        while (secondsInPit < SecondsInPit)
        {
            way.Add(course.Route.ToWorld(new Vector3(0, height + BoulderModel.Radius, along)));
            falling += Gravity * SecondsPerStep;
            height -= falling * SecondsPerStep;
            var track = secondsInPit > 0 ? float.NegativeInfinity : TrackAt(course, along);
            if (height <= track) (height, falling, hasLanded) = (track, 0, true);
            if (float.IsInfinity(track)) secondsInPit += SecondsPerStep;
            if (hasLanded) along += speed * SecondsPerStep * (secondsInPit > 0 ? speedInPit : 1);
        }
        return [.. way];
    }

    /// <summary>Over a narrow gap it flies in a low bow from edge to edge. A wide one has no bottom.</summary>
    static float TrackAt(Course course, float along)
    {
        var (before, after) = course.EdgesAround(along);
        var gap = after.Z - before.Z;
        if (gap > WidestLeap) return float.NegativeInfinity;
        var share = gap > 0 ? (along - before.Z) / gap : 0;
        return float.Lerp(before.Y, after.Y, share) + gap * 0.4f * share * (1 - share);
    }
}
