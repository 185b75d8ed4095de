namespace Brackenride;

/// <summary>Where something stands already, so that nothing grows through a house, and no house stands in another.</summary>
sealed class TakenGround
{
    /// <summary>Metres. Nothing needs more room than this to any side.</summary>
    const float CellSize = 16;

    readonly Dictionary<(int X, int Z), List<Vector3>> _cells = [];

    /// <param name="room">Metres to all sides.</param>
    public void Take(Vector3 place, float room)
    {
        var cell = CellOf(place.X, place.Z);
        if (!_cells.TryGetValue(cell, out var taken)) _cells[cell] = taken = [];
        taken.Add(place with { Y = MathF.Min(room, CellSize) });
    }

    public bool IsFree(float x, float z, float room = 0)
    {
        var (column, row) = CellOf(x, z);
        for (var i = 0; i < 9; i++)
        {
            if (!_cells.TryGetValue((column + i % 3 - 1, row + i / 3 - 1), out var taken)) continue;
            foreach (var other in taken)
            {
                var (dx, dz, apart) = (other.X - x, other.Z - z, other.Y + room);
                if (dx * dx + dz * dz < apart * apart) return false;
            }
        }
        return true;
    }

    static (int X, int Z) CellOf(float x, float z) => ((int)MathF.Floor(x / CellSize), (int)MathF.Floor(z / CellSize));
}
