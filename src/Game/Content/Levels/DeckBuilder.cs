namespace Brackenride;

/// <summary>Makes a deck that can be ridden.</summary>
static class DeckBuilder
{
    const float Width = 2;
    const float Thickness = 0.2f;
    const float SectionLength = 0.5f;

    public static void Build(Deck deck, Transform level)
    {
        var root = new SceneObject("Deck", level);
        root.Transform.LocalPosition = deck.Start;
        var profile = deck.Profile;
        var sections = Math.Max(1, (int)MathF.Ceiling(deck.Length / SectionLength));
        var from = Vector3.Zero;
        for (var i = 1; i <= sections; i++)
        {
            var z = deck.Length * i / sections;
            var to = new Vector3(0, profile.Evaluate(z), z);
            AddSection(root, from, to);
            from = to;
        }
    }

    static void AddSection(SceneObject root, Vector3 from, Vector3 to)
    {
        var section = new SceneObject("Section", root.Transform);
        section.Transform.LocalPosition = (from + to) / 2;
        section.Transform.LocalRotation = Rotations.Look(to - from);
        section.AddComponent<BoxCollider>(c =>
        {
            c.Size = new Vector3(Width, Thickness, Vector3.Distance(from, to));
            c.Center = new Vector3(0, -Thickness / 2, 0);
        });
    }
}
