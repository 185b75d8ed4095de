namespace Brackenride;

/// <summary>Strews props over the ground beside the track, most of them behind it.</summary>
public sealed class DecorationSpawner : Component
{
    /// <summary>After so many places without room for it, a prop is given up.</summary>
    const int PlacesTried = 30;

    readonly List<Vector3> _places = [];
    readonly List<float> _sizes = [];

    readonly List<(SceneObject Item, int Decoration, bool IsOnSolidGround)> _spawnedItems = [];

    public Decoration[] Decorations = [];

    /// <summary>Metres before the start and behind the goal that get their share too.</summary>
    public float SpawnDistanceAtStart = 100, SpawnDistanceAtGoal = 100;

    public int DecorationCount = 100;

    /// <summary>None on tracks, platforms and roads.</summary>
    public bool CreateOnlyOnTerrain;

    /// <summary>Replaces what was strewn before.</summary>
    public void Create()
    {
        Clear();
        var (walk, land) = (new PathWalk(), new LevelGround());
        for (var i = 0; i < DecorationCount && Decorations.Length > 0; i++)
        {
            var index = GetWeightedIndex();
            var decoration = Decorations[index];
            if (decoration.Template is not { } template) continue;

            // Switched off, or it would take itself for ground.
            var item = template.Instantiate(Transform, active: false);
            if (decoration.RandomizeScale) item.Transform.LocalScale = new Vector3(Chance.Range(decoration.MinScale, decoration.MaxScale));
            var size = GetItemSize(item) / 2;
            if (FindPlace(walk, land, decoration, size) is not { } ground)
            {
                item.DestroyNow();
                continue;
            }
            var turn = Rotations.Euler(0, decoration.RandomizeRotation ? Chance.Range(decoration.MinRotation, decoration.MaxRotation) : 0, 0);
            item.Transform.SetPose(ground.Point, decoration.SnapOnGroundNormal ? Rotations.FromTo(Vector3.UnitY, ground.Normal) * turn : turn);
            _places.Add(ground.Point);
            _sizes.Add(size);
            _spawnedItems.Add((item, index, LevelGround.IsSolid(ground)));
            Show(_spawnedItems.Count - 1);
        }
    }

    public void Clear()
    {
        ClearChildren();
        _places.Clear();
        _sizes.Clear();
        _spawnedItems.Clear();
    }

    /// <summary>Makes all props anew from templates that have changed meanwhile, each where it stands.</summary>
    public void Refresh()
    {
        // Some may have been taken away since, where they stood in the way.
        _spawnedItems.RemoveAll(static s => !s.Item.Exists());
        for (var i = 0; i < _spawnedItems.Count; i++)
        {
            var (old, index, isOnSolidGround) = _spawnedItems[i];
            var item = Decorations[index].Template!.Instantiate(old.Transform.LocalPosition, old.Transform.LocalRotation, Transform, active: false);
            item.Transform.LocalScale = old.Transform.LocalScale;
            old.DestroyNow();
            _spawnedItems[i] = (item, index, isOnSolidGround);
            Show(i);
        }
    }

    /// <summary>Draws a decoration: one that weighs twice as much comes twice as often.</summary>
    public int GetWeightedIndex()
    {
        var left = Decorations.Sum(static d => d.Weight) * Chance.Value;
        for (var i = 0; i < Decorations.Length; i++)
        {
            left -= Decorations[i].Weight;
            if (left < 0) return i;
        }
        return Decorations.Length - 1;
    }

    /// <param name="size">Metres that it needs to all sides, as the others have theirs.</param>
    public bool IsTooClose(Vector3 position, float size, List<Vector3> positions, List<float> sizes)
    {
        for (var i = 0; i < positions.Count; i++)
            if (positions[i].DistanceIgnoreY(position) < sizes[i] + size) return true;
        return false;
    }

    /// <summary>How wide or deep its widest part is.</summary>
    public float GetItemSize(SceneObject item)
    {
        var size = Helpers.LargestPartSize(item);
        if (size == Vector3.Zero) Log.Error($"what r u doing? There is nothing to be seen of '{item.Name}'.");
        return Math.Max(size.X, size.Z);
    }

    public void ClearChildren() => Transform.DestroyAllChildrenImmediate();

    void Show(int number)
    {
        var (item, _, isOnSolidGround) = _spawnedItems[number];
        if (!isOnSolidGround) Helpers.HoldBodies(item);
        item.SetActive(true);
    }

    RayHit? FindPlace(PathWalk walk, LevelGround land, Decoration decoration, float size)
    {
        var isInFront = decoration.SpawnOnForeground && Chance.Value < decoration.ForegroundPercentage01;
        for (var i = 0; i < PlacesTried; i++)
        {
            var aside = isInFront ? Chance.Range(decoration.ForegroundMinX, decoration.ForegroundMaxX) : -Chance.Range(decoration.MinX, decoration.MaxX);
            var (place, heading) = walk.At(Chance.Range(-SpawnDistanceAtStart, walk.Length + SpawnDistanceAtGoal));
            if (land.Find(place + Vector3.Transform(Vector3.UnitX, heading) * aside, out var ground)
                && (!CreateOnlyOnTerrain || ground.SceneObject.Tag == "terrain")
                && !IsTooClose(ground.Point, size, _places, _sizes)) return ground;
        }
        return null;
    }

    /// <summary>One kind of prop, and where it belongs.</summary>
    public sealed class Decoration
    {
        public Template? Template;

        public bool IsTemplateSet => Template is not null;

        /// <summary>How often it comes, compared with the others.</summary>
        public float Weight = 1;

        /// <summary>Metres behind the track.</summary>
        public float MinX = 7, MaxX = 15;

        /// <summary>It leans as the ground does.</summary>
        public bool SnapOnGroundNormal;

        public bool RandomizeRotation = true;

        /// <summary>Degrees.</summary>
        public float MinRotation = -180, MaxRotation = 180;

        public bool RandomizeScale = true;
        public float MinScale = 0.8f, MaxScale = 1.2f;

        /// <summary>Some stand between the track and the camera.</summary>
        public bool SpawnOnForeground;

        /// <summary>Metres from the track to those.</summary>
        public float ForegroundMinX = 6, ForegroundMaxX = 10;

        /// <summary>How many of all they are.</summary>
        public float ForegroundPercentage01 = 0.05f;
    }
}
