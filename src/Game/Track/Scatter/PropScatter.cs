namespace Brackenride;

/// <summary>Strews copies of a prop over the ground below its box collider.</summary>
public sealed class PropScatter : Component
{
    /// <summary>It has a <see cref="LevelItem"/>.</summary>
    public Template? ScatterThese;

    /// <summary>Metres from one to the next.</summary>
    public float minimumDistance = 1;

    public bool scatterAtStart = true;

    public List<LevelItem> scatteredObjects = [];

    /// <summary>Replaces what was strewn before.</summary>
    public void Scatter()
    {
        if (ScatterThese is null)
        {
            Log.Error($"Scatter object is not set! '{Name}'");
            return;
        }
        if (!(minimumDistance > 0) || GetComponent<BoxCollider>() is not { } area)
        {
            Log.Error($"'{Name}' scatters nothing: it needs a box collider and a distance between its props, not {minimumDistance} m.");
            return;
        }

        // At once, or some of the new ones would come to lie on old ones.
        foreach (var old in scatteredObjects)
            if (old.Exists()) old.SceneObject.DestroyNow();
        scatteredObjects = [];
        var half = new Vector2(area.Size.X, area.Size.Z) / 2;
        foreach (var place in FastPoissonDiskSampling.Sampling(-half, half, minimumDistance))
        {
            var copy = ScatterThese.Instantiate(Transform);
            copy.Transform.Position = Transform.TransformPoint(area.Center + new Vector3(place.X, 0, place.Y)) with { Y = Transform.Position.Y };
            var item = copy.GetOrAddComponent<LevelItem>();
            item.SnapToPlaneSimple();
            scatteredObjects.Add(item);
        }
    }

    protected override void OnStart()
    {
        if (scatterAtStart) Scatter();
    }
}
