namespace Brackenride;

/// <summary>What wrecks and riders come to rest on. It ends where the track does, so that whoever rides off the ends still falls out of the level.</summary>
static class SolidGround
{
    const float Step = 2;
    static readonly float[] _columns = [-9, -6.5f, -4.2f, -2.4f, 0, 2.4f, 5, 8];

    public static Mesh Build(Country country)
    {
        var rows = (int)MathF.Ceiling((country.End - country.Start) / Step);
        var vertices = new Vector3[(rows + 1) * _columns.Length];
        for (var i = 0; i < vertices.Length; i++)
        {
            float aside = _columns[i % _columns.Length], along = country.Start + (country.End - country.Start) * (i / _columns.Length) / rows;
            var place = country.Route.ToWorld(new Vector3(aside, 0, along));
            vertices[i] = place with { Y = country.HeightAt(place.X, place.Z) };
        }
        return new Mesh("Solid ground") { Vertices = vertices, Triangles = GridFaces.Of(_columns.Length, rows + 1) };
    }
}
