namespace Brackenride;

/// <summary>Builds a town in the background: on each plot a house of any kind and height, with a roof and something that stands there.</summary>
public sealed class CityCreator : Component
{
    /// <summary>Houses, what stands on their roofs, and the roofs. All have their pivots at their feet.</summary>
    public Template[] BuildingTemplates = [], RooftopTemplates = [], RoofTemplates = [];

    /// <summary>Its children mark the plots.</summary>
    public Transform BuildingParent = null!;

    public Transform GeneratedBuildingsParent = null!;

    /// <summary>Metres.</summary>
    public float MinBuildingHeight = 50, MaxBuildingHeight = 150;

    /// <summary>How much larger houses are in the row farthest behind the track, where they would look tiny.</summary>
    public float ScaleBackBuildingsAmount = 1.6f;

    public CityParameters? CurrentCity;

    float[] _buildingHeights = [], _buildingWidths = [];
    float _minPosX, _maxPosX;

    /// <summary>Begins a city whose plots are all empty: no house has a height yet.</summary>
    public void Create()
    {
        var plots = BuildingParent.ChildCount;
        CurrentCity = new CityParameters
        {
            BuildingIndexes = new int[plots], BuildingHeights = new int[plots], RoofIndexes = new int[plots], RooftopIndexes = new int[plots],
            RooftopOffsets = new Vector3[plots], RooftopRotations = new Quaternion[plots], RooftopScales = new Vector3[plots],
        };
    }

    /// <param name="shouldRandomizeNewValues">Off: the city that is there already is built again.</param>
    public void Create(bool shouldRandomizeNewValues)
    {
        if (shouldRandomizeNewValues)
        {
            Create();
            CalculateBuildingSize();
            Randomize(CurrentCity!);
        }
        Recreate();
    }

    /// <summary>Builds the same city anew, from templates that may have changed.</summary>
    public void Recreate()
    {
        if (CurrentCity is not { BuildingHeights.Length: > 0 })
        {
            Log.Error("No previous city found, click create!");
            return;
        }
        DestroyEverything();
        CreateBuildings();
    }

    /// <summary>Measures all kinds of houses, and how far the plots reach.</summary>
    public void CalculateBuildingSize()
    {
        (_buildingHeights, _buildingWidths) = (new float[BuildingTemplates.Length], new float[BuildingTemplates.Length]);
        for (var i = 0; i < BuildingTemplates.Length; i++)
        {
            var house = BuildingTemplates[i].Instantiate(active: false);
            // What lies below its foot goes into the ground.
            foreach (var part in house.GetComponentsInChildren<Renderer>(includeInactive: true))
                _buildingHeights[i] = Math.Max(_buildingHeights[i], part.WorldBounds.Max.Y);
            _buildingWidths[i] = Helpers.LargestPartSize(house).X;
            house.DestroyNow();
        }
        (_minPosX, _maxPosX) = (float.MaxValue, float.MinValue);
        for (var i = 0; i < BuildingParent.ChildCount; i++)
        {
            var x = BuildingParent.GetChild(i).Position.X;
            (_minPosX, _maxPosX) = (Math.Min(_minPosX, x), Math.Max(_maxPosX, x));
        }
    }

    public void DestroyEverything() => GeneratedBuildingsParent.DestroyAllChildrenImmediate();

    public void CreateBuildings()
    {
        CalculateBuildingSize();
        for (var i = BuildingParent.ChildCount - 1; i >= 0; i--) CreateBuilding(BuildingParent.GetChild(i).Position, i);
    }

    /// <summary>Nothing is built on an empty plot.</summary>
    /// <param name="index">Of the plot whose house it is.</param>
    public void CreateBuilding(Vector3 position, int index)
    {
        if (CurrentCity is not { } city || city.BuildingHeights.ElementAtOrDefault(index) is not (> 0 and var height)) return;
        var kind = city.BuildingIndexes[index];
        if (_buildingHeights.ElementAtOrDefault(kind) is not (> 0 and var ownHeight)) return;

        var scale = float.Lerp(1, ScaleBackBuildingsAmount, Helpers.InverseLerpUnclamped(_maxPosX, _minPosX, position.X));
        var roof = position + Vector3.UnitY * (height * scale);
        Put(BuildingTemplates, kind, position, Quaternion.Identity, new Vector3(1, height / ownHeight, 1) * scale);
        Put(RoofTemplates, city.RoofIndexes[index], roof, Quaternion.Identity, new Vector3(scale));
        Put(RooftopTemplates, city.RooftopIndexes[index], roof + city.RooftopOffsets[index] * scale, city.RooftopRotations[index],
            city.RooftopScales[index] * scale);
    }

    void Randomize(CityParameters city)
    {
        for (var i = 0; i < city.BuildingHeights.Length; i++)
        {
            var kind = city.BuildingIndexes[i] = Chance.Range(0, BuildingTemplates.Length);
            city.BuildingHeights[i] = (int)Chance.Range(MinBuildingHeight, MaxBuildingHeight);
            city.RoofIndexes[i] = Chance.Range(0, RoofTemplates.Length);
            city.RooftopIndexes[i] = Chance.Range(0, RooftopTemplates.Length);
            var reach = _buildingWidths.ElementAtOrDefault(kind) / 4;
            city.RooftopOffsets[i] = new Vector3(Chance.Range(-reach, reach), 0, Chance.Range(-reach, reach));
            city.RooftopRotations[i] = Rotations.Euler(0, 90 * Chance.Range(0, 4), 0);
            city.RooftopScales[i] = new Vector3(Chance.Range(0.8f, 1.2f));
        }
    }

    void Put(Template[] templates, int index, Vector3 place, Quaternion turn, Vector3 scale)
    {
        if (index >= templates.Length) return;
        var part = templates[index].Instantiate(GeneratedBuildingsParent).Transform;
        part.SetPose(place, turn);
        part.LocalScale = scale;
    }

    /// <summary>A city as it was thrown. Each list has an entry for every plot.</summary>
    public sealed class CityParameters
    {
        /// <summary>Which templates are used.</summary>
        public int[] BuildingIndexes = [], RoofIndexes = [], RooftopIndexes = [];

        /// <summary>Metres; a plot with 0 is empty.</summary>
        public int[] BuildingHeights = [];

        /// <summary>Of what stands on the roof, from the roof's middle.</summary>
        public Vector3[] RooftopOffsets = [], RooftopScales = [];

        public Quaternion[] RooftopRotations = [];
    }
}
