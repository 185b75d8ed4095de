namespace Brackenride;

/// <summary>What wrecks and riders come to rest on. It ends where the track does, so that whoever rides off the ends still falls out of the level.</summary>
static class SolidGround
{
    const float Step = 2;
    static readonly float[] _columns = [-9, -6.5f, -4.2f, -2.4f, 0, 2.4f, 5, 8];

    public static Mesh Build(Landscape land)
    {
        var rows = (int)MathF.Ceiling((land.End - land.Start) / Step);
        var vertices = new Vector3[(rows + 1) * _columns.Length];
        for (var i = 0; i < vertices.Length; i++)
        {
            float aside = _columns[i % _columns.Length], along = land.Start + (land.End - land.Start) * (i / _columns.Length) / rows;
            var place = land.Route.ToWorld(new Vector3(aside, 0, along));
            vertices[i] = place with { Y = land.HeightAt(place.X, place.Z) };
        }
        return new Mesh("Solid ground") { Vertices = vertices, Triangles = GridFaces.Of(_columns.Length, rows + 1) };
    }
}
