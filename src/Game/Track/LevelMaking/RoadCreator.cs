using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace Brackenride;

/// <summary>Lays rows of objects along the level's path, each thing again and again: lamps, kerb stones, the cars of a jam.</summary>
public sealed class RoadCreator : Component
{
    /// <summary>Metres from one to the next, however much they overlap: a row has to end.</summary>
    const float LeastStep = 0.1f;

    public RoadObject[] Objects = [];

    /// <summary>How high the rows lie above this object.</summary>
    public AnimationCurve Curve = new();

    /// <summary>What the curve's 1 stands for: metres along the level, and metres of height.</summary>
    public float XScale = 100, YScale = 10;

    /// <summary>Shares of the level between which the rows lie.</summary>
    public float LevelPathStart01, LevelPathEnd01 = 1;

    public RoadObject[] GetRoadObjects() => Objects;

    /// <summary>Replaces what was laid before.</summary>
    public void CreateRoad()
    {
        Transform.DestroyAllChildrenImmediate();
        var walk = new PathWalk();
        var (start, end) = (LevelPathStart01 * walk.Length, LevelPathEnd01 * walk.Length);
        foreach (var row in Objects)
        {
            if (row.Template is not { } template) continue;
            var own = Rotations.Euler(row.XRotation, row.YRotation, 0);
            for (var along = start; along <= end;)
            {
                var item = template.Instantiate(Transform);
                // Measured as it will lie along the row: a plank that lies across it takes little room.
                item.Transform.Rotation = own;
                item.Transform.LocalScale = new Vector3(row.TemplateScalesX, row.TemplateScalesY, row.TemplateScalesZ);
                var length = GetBounds(item).Z;

                var place = PlaceAt(along);
                var slope = Rotations.Look(PlaceAt(along + 1) - place);
                var turn = (row.IgnoreSplineRotation ? Quaternion.Identity : slope) * own;
                item.Transform.SetPose(place + Vector3.Transform(row.Offset, slope) + Vector3.Transform(row.LocalOffset, turn), turn);
                if (!row.IsFallable) Helpers.HoldBodies(item);
                along += Math.Max(LeastStep, length + row.DistanceBetweenTemplates);
            }
        }

        Vector3 PlaceAt(float along) => walk.At(along).Place with { Y = Transform.Position.Y + YScale * Curve.Evaluate((along - start) / XScale) };
    }

    /// <summary>Of all its parts together with the metre in which it stands.</summary>
    internal static Vector3 GetBounds(SceneObject of)
    {
        var bounds = new Bounds(of.Transform.Position - new Vector3(0.5f), of.Transform.Position + new Vector3(0.5f));
        foreach (var part in of.GetComponentsInChildren<MeshRenderer>(includeInactive: true)) bounds = bounds.Including(part.WorldBounds);
        return bounds.Size;
    }

    /// <summary>One row.</summary>
    public sealed class RoadObject
    {
        [JsonIgnore] public Template? Template;

        /// <summary>Metres to the right, up and ahead, seen along the path.</summary>
        public Vector3 Offset;

        /// <summary>The same, seen as the object looks.</summary>
        public Vector3 LocalOffset;

        public float TemplateScalesX = 1, TemplateScalesY = 1, TemplateScalesZ = 1;

        /// <summary>Metres of air from the end of one to the next.</summary>
        public float DistanceBetweenTemplates;

        /// <summary>Degrees.</summary>
        public float YRotation, XRotation;

        /// <summary>All look the same way, wherever the path turns.</summary>
        public bool IgnoreSplineRotation;

        /// <summary>Off: what would fall over stands like a rock.</summary>
        public bool IsFallable = true;

        /// <summary>Rows that were stored before there were scales have none.</summary>
        [OnDeserialized]
        void GiveScale(StreamingContext _)
        {
            if (MathF.Abs(TemplateScalesX) < 0.001f) TemplateScalesX = TemplateScalesY = TemplateScalesZ = 1;
        }
    }
}
