namespace Brackenride;

/// <summary>Once round with the gas held. Flaps at the foot open the way in and then the way out.</summary>
public static class Loops
{
    /// <summary>Degrees from the foot up to the hinge of each flap. A rider fits below it.</summary>
    const float FlapAngle = 50;

    /// <summary>Where the boards are so close to the track that wheels don't notice their edge.</summary>
    const float Toe = 2.5f;

    const float BoardAngle = 5;

    /// <summary>Stands on level track, which has to go on behind it for its radius at least.</summary>
    /// <param name="radius">9 takes whoever comes at 40 to 90 km/h; each metre more asks for another 5.</param>
    public static Course Loop(this Course course, float radius = 9)
    {
        // At night they shine on the boards from inside the ring.
        foreach (var angle in (ReadOnlySpan<float>)[80, 180, 280])
            course.Note<List<Lamp>>()
                .Add(new Lamp(course.Here + LoopModel.PlaceAt(radius, angle) * 0.66f + new Vector3(0.8f, radius * 0.34f, 0), Colors.Rgb(0xFFC080), 30, 13));
        return course.Put("Loop", course.Here, loop => Build(loop, radius));
    }

    static void Build(SceneObject loop, float radius)
    {
        AddArc(loop, "Ring", radius, FlapAngle, 360 - FlapAngle, default);
        var entry = AddArc(loop, "Way in", radius, Toe, FlapAngle, LoopModel.PlaceAt(radius, FlapAngle));
        var exit = AddArc(loop, "Way out", radius, 360 - FlapAngle, 360 - Toe, LoopModel.PlaceAt(radius, 360 - FlapAngle));
        entry.SceneObject.ShowPainted($"Loop arm in {radius}", () => LoopModel.BuildArm(radius, Toe, FlapAngle));
        exit.SceneObject.ShowPainted($"Loop arm out {radius}", () => LoopModel.BuildArm(radius, 360 - Toe, 360 - FlapAngle));
        loop.ShowPainted($"Loop frame {radius}", () => LoopModel.BuildFrame(radius, FlapAngle, 360 - FlapAngle));
        // Behind the top, where only those come who have been over it.
        loop.AddComponent<BoxCollider>(c => (c.IsTrigger, c.Size, c.Center) =
            (true, new Vector3(LoopModel.Width, radius * 0.6f, radius * 0.6f), new Vector3(0, radius * 1.65f, -radius * 0.45f)));
        loop.AddComponent<LoopGate>(g => (g.EntryFlap, g.ExitFlap, g.Radius) = (entry, exit, radius));
    }

    static Transform AddArc(SceneObject loop, string name, float radius, float from, float to, Vector3 hinge)
    {
        var arc = new SceneObject(name, loop.Transform);
        arc.Transform.LocalPosition = hinge;
        arc.ShowPainted($"Loop boards {radius} {from}", () => LoopModel.BuildArc(radius, from, to, hinge));
        var count = (int)MathF.Ceiling((to - from) / BoardAngle);
        var step = (to - from) / count;
        for (var i = 0; i < count; i++)
        {
            var angle = from + (i + 0.5f) * step;
            var board = new SceneObject("Board", arc.Transform);
            board.Transform.LocalPosition = LoopModel.PlaceAt(radius, angle) - hinge;
            board.Transform.LocalRotation = Rotations.Euler(-angle, 0, 0);
            board.AddComponent<BoxCollider>(c => (c.Size, c.Center) =
                (new Vector3(LoopModel.Width, LoopModel.Thickness, radius * step / Vectors.DegreesPerRadian + 0.02f),
                    new Vector3(0, -LoopModel.Thickness / 2, 0)));
        }
        return arc.Transform;
    }
}
