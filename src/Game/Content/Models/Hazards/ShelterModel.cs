/*
 * Builds one mesh in two passes: first a row of posts, each with a rafter and a brace, then rows
 * of overlapping shingles that climb from the near edge back over the posts. The length runs along
 * z and is centred on the origin.
 */
namespace Brackenride;

/// <summary>Models a roof of shingles over the track. Its posts stand behind it, so that they hide nobody, and hold it like a stand's awning.</summary>
static class ShelterModel
{
    const float Behind = -1.7f, Near = 1.9f, Height = 3.9f, Depth = 12, ShingleRow = 0.42f;

    public static Mesh Build(float length)
    {
        var mesh = new MeshBuilder();
        // Two posts at least, since the spacing divides by posts - 1. A length of 10 gives 3, at
        // -4.7, 0 and 4.7.
        var posts = Math.Max(2, (int)(length / 3.4f) + 1);
        for (var i = 0; i < posts; i++)
        {
            var along = (length - 0.6f) * (i / (posts - 1f) - 0.5f);
            mesh.Paint = new Paint(new Vector3(0.85f), 0.85f);
            mesh.Beam(new Vector3(Behind, -Depth, along), new Vector3(Behind, Height + 0.2f, along), 0.2f, 0.2f, Vector3.UnitX);
            mesh.Beam(new Vector3(Behind - 0.4f, Height + 0.28f, along), new Vector3(Near, Height - 0.1f, along), 0.14f, 0.16f, Vector3.UnitZ);
            mesh.Beam(new Vector3(Behind, Height - 1.3f, along), new Vector3(Behind + 1.5f, Height, along), 0.12f, 0.12f, Vector3.UnitZ);
        }
        var dice = new Dice((int)(length * 10));
        var rows = (int)((Near - Behind + 0.7f) / ShingleRow);
        // Shingles start every 0.7 while the start is inside the length, so the last may overhang:
        // at 10 it starts at 4.8 and ends near 5.49.
        for (var row = 0; row < rows; row++)
            for (var along = -length / 2; along < length / 2; along += 0.7f)
            {
                mesh.Paint = new Paint(new Vector3(0.62f, 0.5f, 0.44f) * dice.Next(0.85f, 1.1f), 0.9f);
                var aside = Near + 0.1f - row * ShingleRow;
                mesh.Box(new Vector3(ShingleRow + 0.12f, 0.05f, 0.68f), 0, Poses.At(new Vector3(aside, Height + 0.06f + (Near - aside) * 0.105f, along + 0.35f),
                    new Vector3(0, 0, -9)), uvOffset: new Vector2(dice.Next(), dice.Next()), uvScale: 0.5f);
            }
        return mesh.ToMesh("Shelter");
    }
}
