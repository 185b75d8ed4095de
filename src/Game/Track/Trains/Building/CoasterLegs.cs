namespace Brackenride;

/// <summary>Pairs of legs that lean outwards from a roller coaster's spine.</summary>
sealed class CoasterLegs(float below, TrainCreator.RollerCoasterParameters coaster,
    Material? material, int chunks) : TrackStructure("RollerCoasterStand", material, chunks)
{
    /// <summary>Too small to be seen, and still a ring that a texture can go round.</summary>
    const float Tip = 0.01f;

    protected override void Add(in TrackSample at, bool isForced, Polyloom loom)
    {
        if (!IsAway(at, coaster.StandDivision)) return;

        Last = at.Place;
        var top = at.Place - Vector3.UnitY * (below + coaster.BottomBeamWidht);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var lean = at.Right * (side * MathF.Tan(coaster.StandAngle / Vectors.DegreesPerRadian) * coaster.StandHeihght);
            var foot = top - Vector3.UnitY * coaster.StandHeihght + lean;
            if (coaster.CreateRoundStands) AddRoundLeg(top, foot, at.Forward, loom);
            else loom.AddStandBox(top, foot, Vector3.UnitY, coaster.StandWidth, coaster.StandWidth, drawEnds: false, uvScale: 1);
        }
    }

    /// <summary>It begins as a cone, so that both fit below the spine.</summary>
    void AddRoundLeg(Vector3 top, Vector3 foot, Vector3 forward, Polyloom loom)
    {
        var shoulder = top - Vector3.UnitY * (below + 2 * coaster.BottomBeamWidht);
        loom.AddVertices(Ring(top, forward, Tip, coaster.StandFaces));
        loom.AddVertices(Ring(shoulder, forward, coaster.StandWidth / 2, coaster.StandFaces));
        loom.AddVertices(Ring(foot, forward, coaster.StandWidth / 2, coaster.StandFaces), dontAddTris: true);
    }
}
