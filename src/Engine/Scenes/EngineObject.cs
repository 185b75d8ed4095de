namespace Brackenride.Engine;

/// <summary>Whatever has a life in a scene and can be destroyed: objects, their components, and what was made at run time for them.</summary>
public abstract class EngineObject
{
    static int _lastId;

    /// <summary>Unique for as long as the process runs.</summary>
    public int InstanceId { get; } = Interlocked.Increment(ref _lastId);

    public bool IsDestroyed { get; private protected set; }

    /// <summary>Whether it goes at the end of this frame.</summary>
    internal bool IsLeaving { get; private set; }

    /// <summary>Ends the object's life at the end of this frame.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        // What is still being made has no part in any frame.
        if (SceneBuild.Current is not null)
        {
            DestroyNow();
            return;
        }
        IsLeaving = true;
        FrameLoop.DestroyAtEndOfFrame(this);
    }

    /// <summary>Ends the object's life before this call returns.</summary>
    public abstract void DestroyNow();
}
