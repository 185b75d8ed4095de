/*
 * Samples the stretches in order, gives each place its height from the height line, and feeds the
 * samples to the structures that the railway's settings switch on. Each structure decides for
 * itself which samples it needs, except for forced ones at the ends and at chunk borders. Once all
 * samples are in, the structures create their meshes, and Lay returns the places as a line.
 */
namespace Brackenride;

/// <summary>Walks along a railway's pieces and lets all that it is made of grow.</summary>
sealed class RailwayBuild(TrainCreator railway, TrainData data, List<TrackStretch> stretches)
{
    /// <summary>Metres of track that are drawn or left out together.</summary>
    const float ChunkLength = 20;

    const float SamplesPerMetre = 5;

    /// <summary>Steps shorter than this have no direction: where two pieces meet, both have a point.</summary>
    const float LeastStep = 0.0001f;

    /// <summary>
    /// Needs at least one stretch, and the last in the list must be the last along the way.
    /// </summary>
    readonly float _length = stretches[^1].From + stretches[^1].Length;

    int Chunks => (int)MathF.Ceiling(_length / ChunkLength);

    /// <summary>Answers with the line that trains follow.</summary>
    public TrackLine Lay(TrackLine heights)
    {
        var structures = Structures();
        var points = new List<Vector3>();
        var chunk = 0;
        foreach (var stretch in stretches)
        {
            // A stretch of 10 m gets 49 steps and so 50 points, both ends included; even the
            // shortest gets one step.
            var steps = Math.Max(1, (int)MathF.Ceiling(stretch.Length * SamplesPerMetre) - 1);
            for (var i = 0; i <= steps; i++)
            {
                var along = stretch.From + stretch.Length * i / steps;
                var place = stretch.At((float)i / steps) with { Y = HeightAt(heights, along / _length) };
                var isEnd = points.Count == 0 || (i == steps && stretch == stretches[^1]);
                var step = points.Count == 0 ? stretch.Heading : place - points[^1];
                points.Add(place);
                // The place is already in the line by now; only the structures go without it.
                if (step.Length() < LeastStep) continue;

                var forward = step.Normalised();
                // The direction is flattened first, so that the right side stays level on slopes.
                var sample = new TrackSample(place, forward, forward.Flat().Turned(90, Vector3.UnitY).Normalised());
                // At the very end of 40 m the division gives 2, but the chunks are only 0 and 1.
                var next = Math.Min((int)(along / ChunkLength), Chunks - 1);
                foreach (var structure in structures)
                {
                    // The sample at a border closes the old chunk and opens the new one, so that
                    // their meshes meet without a gap.
                    if (next > chunk) structure.Add(sample, isForced: true, chunk);
                    structure.Add(sample, isForced: isEnd || next > chunk, next);
                }
                chunk = next;
            }
        }
        foreach (var structure in structures) structure.CreateMeshes(railway.CreatedStuffTransform);
        return new TrackLine([.. points]);
    }

    /// <summary>A loop ends at the height at which it began.</summary>
    float HeightAt(TrackLine heights, float share) => heights.At(railway.Train.IsLooping ? share - MathF.Floor(share) : share).Y;

    List<TrackStructure> Structures()
    {
        var (track, gauge) = (railway.TrackParams, data.GetWidht(railway.Train.TrainType));
        var rails = track.OverridedTrackMaterial ?? data.GetMaterial(track.TrackMaterial);
        var sleepers = track.OverridedBeamMaterial ?? data.GetMaterial(track.BeamMaterial);
        var structures = new List<TrackStructure>
        {
            new Rail("LeftTrack", isLeft: true, gauge, track, rails, Chunks) { HasShadows = false },
            new Rail("RightTrack", isLeft: false, gauge, track, rails, Chunks) { HasShadows = false },
            new Sleepers(gauge, track, sleepers, Chunks) { HasShadows = false },
        };
        if (railway.Ditch is { CreateDitch: true } ditch)
        {
            // A switch decides here, so an override left empty counts as no material, while rails
            // and sleepers fall back to the stock one.
            var earth = ditch.ShouldOverrideMaterial ? ditch.OverridedMaterial : data.GetDitchMaterial(ditch.TerrainMaterial);
            structures.Add(new Ditch(gauge, track._BeamHeight, ditch, earth, Chunks));
        }
        if (railway.ConcreteStand is { CreateConcreteStand: true } stand)
        {
            var concrete = stand.OverridedMaterial ?? data.GetMaterial(stand.Material);
            structures.Add(new Viaduct(stand, concrete, Chunks));
            structures.Add(new ViaductPillars(stand, concrete, Chunks));
        }
        if (railway.RollerCoaster is { CreateRollerCoaster: true } coaster)
        {
            var spine = coaster.ShouldOverrideMaterial ? coaster.OverridedMaterial : data.GetMaterial(coaster.Material);
            var legs = coaster.ShouldOverrideStandMaterial ? coaster.OverridedStandMaterial : data.GetMaterial(coaster.StandMaterial);
            structures.Add(new CoasterSpine(track._BeamWidth, coaster, spine, Chunks));
            structures.Add(new CoasterLegs(track._BeamWidth, coaster, legs, Chunks));
        }
        return structures;
    }
}
