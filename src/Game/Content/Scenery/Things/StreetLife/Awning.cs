/*
 * Lays stripes of cloth side by side along z, each a sloping piece with a hem that hangs 0.22 from
 * its lower edge.
 */
namespace Brackenride;

/// <summary>Striped cloth over what is for sale.</summary>
static class Awning
{
    /// <param name="top">Where the cloth begins, in the middle; it comes down towards +x.</param>
    public static void AddAwning(this MeshBuilder plain, Vector3 top, float reach, float fall, float width, int cloth, int other = 0xF6EFE0)
    {
        // Setting the last bit makes the number odd, so both ends get the main colour: a width of
        // 2.6 gives 6, then 7. It also turns 0 into 1 for a very narrow cloth.
        var count = plain.IsFine ? (int)(width / 0.42f) | 1 : 1;
        var mark = plain.Count;
        for (var i = 0; i < count; i++)
        {
            plain.Paint = new Paint(i % 2 == 0 ? cloth : other, 0.9f);
            var (from, to) = (Vector3.UnitZ * width * (i / (float)count - 0.5f), Vector3.UnitZ * width * ((i + 1f) / count - 0.5f));
            var (edge, hem) = (top + new Vector3(reach, -fall, 0), top + new Vector3(reach, -fall - 0.22f, 0));
            plain.Quad(top + from, top + to, edge + to, edge + from);
            // The same corners the other way round, so that the cloth shows from below too.
            plain.Quad(top + to, top + from, edge + from, edge + to);
            plain.Quad(edge + from, edge + to, hem + to, hem + from);
            plain.Quad(edge + to, edge + from, hem + from, hem + to);
        }
        plain.Smooth(mark, 10);
    }
}
