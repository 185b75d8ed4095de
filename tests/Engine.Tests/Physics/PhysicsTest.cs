/*
 * Gives each physics test its own headless host, builders for simple solids and a watch on the
 * log. Errors logged during the test gather in _failures, and Dispose fails the test if any are
 * left, so a test that expects one has to collect it with TakeFailures. The builders only set
 * things up; time passes when the test runs frames on Host.
 */
namespace Brackenride.Engine.Tests;

/// <summary>A world with the few things that every physics test needs.</summary>
public abstract class PhysicsTest : IDisposable
{
    readonly List<string> _failures = [];

    protected PhysicsTest() => Log.Written += Listen;

    protected HeadlessHost Host { get; } = new();

    public void Dispose()
    {
        // The host goes first, so errors from its shutdown still count. Listen leaves the static
        // event before the assertion, which may throw and would then leave this instance
        // subscribed.
        Host.Dispose();
        Log.Written -= Listen;
        Assert.Empty(_failures);
    }

    /// <summary>What the log has complained about so far; the rest fails the test.</summary>
    protected string[] TakeFailures()
    {
        string[] taken = [.. _failures];
        _failures.Clear();
        return taken;
    }

    void Listen(LogEntry entry)
    {
        if (entry.Level >= LogLevel.Error) _failures.Add(entry.Text);
    }

    protected static SceneObject Place(string name, Vector3 position, Transform? parent = null)
    {
        var made = new SceneObject(name, parent);
        made.Transform.Position = position;
        return made;
    }

    protected static BoxCollider Box(string name, Vector3 position, Vector3 size, Action<BoxCollider>? setUp = null) =>
        Place(name, position).AddComponent<BoxCollider>(c =>
        {
            // The size is set first, so setUp may override it.
            c.Size = size;
            setUp?.Invoke(c);
        });

    /// <summary>
    /// The slab is 1 thick and centred 0.5 below top, so its surface lies exactly at top.
    /// </summary>
    protected static BoxCollider Floor(float top = 0) => Box("floor", new Vector3(0, top - 0.5f, 0), new Vector3(100, 1, 100));

    protected static Rigidbody Ball(Vector3 position, float radius = 0.5f, Action<Rigidbody>? setUp = null)
    {
        var ball = Place("ball", position);
        ball.AddComponent<SphereCollider>(c => c.Radius = radius);
        return ball.AddComponent(setUp);
    }

    protected static Rigidbody Crate(Vector3 position, Vector3 size, Action<Rigidbody>? setUp = null)
    {
        var crate = Place("crate", position);
        crate.AddComponent<BoxCollider>(c => c.Size = size);
        return crate.AddComponent(setUp);
    }

    /// <summary>A flat square of two triangles, facing up.</summary>
    protected static Mesh Sheet(float size) => new("sheet")
    {
        Vertices = [new(-size, 0, -size), new(-size, 0, size), new(size, 0, size), new(size, 0, -size)],
        Triangles = [0, 1, 2, 0, 2, 3],
    };

    protected static void AssertNear(Vector3 expected, Vector3 actual, float within = 1e-3f) =>
        Assert.True(expected.IsNearly(actual, within), $"expected {expected}, got {actual}");
}
