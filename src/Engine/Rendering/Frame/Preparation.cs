using System.Diagnostics;

namespace Brackenride.Engine;

/// <summary>Brings a new world to the graphics card bit by bit, while nobody sees it yet: all at once, it would stop the picture for a second.</summary>
sealed class Preparation(StaticBatches batches, VertexPacker packer)
{
    /// <summary>Of each frame, in ticks of the stopwatch: the rest is for whoever moves in front of the curtain.</summary>
    public static readonly long Share = Stopwatch.Frequency * 16 / 1000;

    /// <summary>Answers whether everything is there.</summary>
    public bool GoOn(SurfacePrograms surfaces)
    {
        var end = Stopwatch.GetTimestamp() + Share;
        if (!batches.Settle(IsTimeLeft)) return false;
        var isComplete = true;
        foreach (var renderer in MeshRenderer.All)
        {
            if (renderer.Mesh.IfExists() is not { } mesh) continue;
            for (var i = 0; i < mesh.SubMeshCount; i++)
            {
                if (!IsTimeLeft()) return false;
                if (renderer.MaterialOf(i) is { } material) isComplete &= surfaces.Prepare(material);
            }
            if (!renderer.IsStatic) mesh.OnCard(packer);
        }
        if (isComplete) packer.GiveBackRoom();
        return isComplete;

        bool IsTimeLeft() => Stopwatch.GetTimestamp() < end;
    }
}
