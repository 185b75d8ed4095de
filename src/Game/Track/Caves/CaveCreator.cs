namespace Brackenride;

/// <summary>Makes rock while a level is built: rough walls, hills, stones that hang from a ceiling, and a vault that follows a line.</summary>
public sealed partial class CaveCreator : Component
{
    const int PlacesTried = 1000, SamplesOfProfile = 20;

    /// <summary>A dent never reaches a hill's middle.</summary>
    const float DeepestDent = 0.9f;

    /// <summary>Of the width. No rock ends in a point, where its texture would have no room, and none is turned inside out.</summary>
    const float Thinnest = 0.01f;

    /// <summary>The vault that follows the markers also stops whoever hits it.</summary>
    public bool AddCollider;

    public CustomParameters CustomParams = new();

    /// <summary>How much of the relief one surface shows, and which part.</summary>
    public float Scale = 1, Seed = 22485;

    /// <summary>Metres; for round shapes the width is what the profile is multiplied with.</summary>
    public float Height = 50, Width = 29, CeilLength = 20;

    /// <summary>How far the relief stands out.</summary>
    public float MaxDelta = 1.5f;

    public Material? Material;

    /// <summary>Metres forward and to the right over which stones are strewn.</summary>
    public float X = 50, Y = 50;

    public float MinRadius = 1, MaxRadius = 3;

    /// <summary>A stone's height in radii.</summary>
    public float MinLengthFactor = 1, MaxLengthFactor = 3;

    public int NumberOfDripStones = 20;

    /// <summary>Metres that one repeat of the texture covers, on walls with a ceiling.</summary>
    public float UvScale = 1;

    /// <summary>Points a metre.</summary>
    public float Resolution = 1;

    /// <summary>How wide round shapes are from their foot (0) to their top (1).</summary>
    public AnimationCurve Lol = new();

    /// <summary>Its children are the line that a vault follows.</summary>
    public Transform BallTransform => Transform.GetChild(1);

    Transform Output
    {
        get
        {
            if (Transform.ChildCount == 0) _ = new SceneObject("CreatedStuff", Transform);
            return Transform.GetChild(0);
        }
    }

    public void Create()
    {
        AbortChildren();
        CreateWall();
    }

    public void AbortChildren() => Output.DestroyAllChildrenImmediate();

    public void CreateWall()
    {
        var rock = new Polyloom();
        AddWall(rock);
        Finish(rock);
    }

    public void CreateCurvedWall() => CreateWall();

    /// <summary>A wall and, bent away from it, a ceiling.</summary>
    public void CreateLWall()
    {
        var rock = new Polyloom { UvScale = UvScale };
        AddWall(rock);
        var (rows, row) = (Points(CeilLength), new Vector3[Points(Width)]);
        for (var i = 1; i < rows; i++)
        {
            var away = i / (rows - 1f);
            for (var j = 0; j < row.Length; j++)
            {
                var along = j / (row.Length - 1f);
                row[j] = Transform.Position + Transform.Forward * (Width * along) - Transform.Right * (CeilLength * away)
                    + Transform.Up * (Height + MaxDelta * (1 - 2 * Relief(along, away + 1)));
            }
            rock.AddVertices(row);
        }
        Finish(rock);
    }

    public void CreateHill()
    {
        var widest = 0f;
        for (var i = 0; i < SamplesOfProfile; i++) widest = Math.Max(widest, Lol.Evaluate(i / (SamplesOfProfile - 1f)));
        CreateRound(Transform.Up, (int)MathF.Ceiling(Resolution * Width * widest * MathF.Tau), isLimited: true);
    }

    /// <summary>Wide where it hangs, and as thin as its profile says at the tip.</summary>
    public void CreateDripStone() => CreateRound(Vector3.UnitY, Points(Width), isLimited: false);

    /// <summary>Strews panels of rock, none too near another.</summary>
    public void CreateCave()
    {
        var stones = new List<(Vector3 Place, float Radius)>();
        for (var i = 0; i < NumberOfDripStones; i++)
        {
            if (FindPlace(stones) is not { } stone) continue;
            stones.Add(stone);
            new SceneObject("DripStone", Output) { Transform = { Position = stone.Place, Rotation = Quaternion.Identity } }.AddComponent<CaveCreator>(panel =>
            {
                (panel.Width, panel.Height) = (stone.Radius, Chance.Range(MinLengthFactor, MaxLengthFactor) * stone.Radius);
                (panel.Lol, panel.Material) = (Lol, Material);
                panel.Create();
            });
        }
    }

    (Vector3 Place, float Radius)? FindPlace(List<(Vector3 Place, float Radius)> stones)
    {
        var radius = Chance.Range(MinRadius, MaxRadius);
        for (var i = 0; i < PlacesTried; i++)
        {
            var place = Transform.Position + Transform.Forward * (X * Chance.Value) + Transform.Right * (Y * Chance.Value);
            if (!stones.Exists(s => Vector3.Distance(place, s.Place) <= radius + s.Radius)) return (place, radius);
        }
        return null;
    }

    void AddWall(Polyloom rock)
    {
        var (rows, row) = (Points(Height), new Vector3[Points(Width)]);
        for (var i = 0; i < rows; i++)
        {
            var up = i / (rows - 1f);
            for (var j = 0; j < row.Length; j++)
            {
                var along = j / (row.Length - 1f);
                row[j] = Transform.Position + Transform.Forward * (Width * along) + Transform.Up * (Height * up)
                    + Transform.Right * (MaxDelta * (2 * Relief(along, up) - 1));
            }
            rock.AddVertices(row);
        }
    }

    void CreateRound(Vector3 up, int columns, bool isLimited)
    {
        var (rows, rock, row) = (Points(Height), new Polyloom(), new Vector3[columns]);
        if (rows < 1) return;
        for (var i = 0; i < rows; i++)
        {
            var high = i / (rows - 1f);
            var radius = Math.Max(Thinnest, Lol.Evaluate(high));
            for (var j = 0; j < columns; j++)
            {
                var round = j / (columns - 1f);
                var dent = MaxDelta * (2 * Relief(round, high) - 1);
                if (isLimited) dent = Math.Clamp(dent, -DeepestDent * radius, DeepestDent * radius);
                // Rings run backwards, or the rock would be seen from inside.
                row[^(j + 1)] = Transform.Position + Vector3.UnitZ.Turned(round * 360, Vector3.UnitY) * (Width * (radius + dent)) + up * (Height * high);
            }
            rock.AddVertices(row, closeLoop: true);
        }
        Finish(rock);
    }

    int Points(float length) => (int)MathF.Ceiling(length * Resolution);

    /// <summary>0 to 1.</summary>
    float Relief(float a, float b) => (0.5f + 0.5f * Noise.Gradient(Seed + Scale * a / 1000, Seed + Scale * b / 1000)).Clamp01();

    void Finish(Polyloom rock)
    {
        rock.Material = Material;
        rock.CreateMesh(Output, "lol");
    }
}
