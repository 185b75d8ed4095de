namespace Brackenride;

// For those who make levels: a track that comes down to the ground, and places on it for whatever goes along with it.
public sealed partial class TrainCreator
{
    const float RayHeight = 200;

    /// <summary>Metres from the ground to the height points that were put there.</summary>
    public float RaycastGroundOffset = 0.2f;

    /// <summary>What is no ground for them.</summary>
    public SceneObject[] RaycastGroundIgnoreObjects = [];

    /// <summary>Puts the height points on the ground. The railway has to be created anew then.</summary>
    public void RaycastGround()
    {
        ToggleIgnoreObjects(false);
        var land = new LevelGround();
        for (var i = 0; i < BallTransform.ChildCount; i++)
        {
            var ball = BallTransform.GetChild(i);
            if (land.Find(ball.Position, out var ground, RayHeight))
                ball.Position = ground.Point + ground.Normal * RaycastGroundOffset;
        }
        ToggleIgnoreObjects(true);
    }

    public void ToggleIgnoreObjects(bool enabled)
    {
        ToggleTrain(enabled);
        foreach (var one in RaycastGroundIgnoreObjects) one.SetActive(enabled);
    }

    /// <summary>Creates it a frame later, for heights that aren't there before.</summary>
    public IEnumerator<Wait?> LateCreate()
    {
        yield return null;
        Create();
    }

    /// <summary>A place between a height point and the next one.</summary>
    public Vector3 GetCatmullRomPosition(int index, float t01) => CatmullRom.Through(BallTransform, index, t01);

    /// <summary>A place at a share of the line through all height points.</summary>
    public Vector3 GetCatmullRomPosition(float position01)
    {
        var at = position01.Clamp01() * (BallTransform.ChildCount - 1);
        return GetCatmullRomPosition((int)at, at - (int)at);
    }

    /// <summary>Where on the track something lies, counted in the points that it was laid through.</summary>
    public float GetPathIndexFromPosition(Vector3 position) => Line.IndexNear(position);

    public Vector3 GetPathIndexPosition(float index) => Line.AtIndex(index);

    public float GetDeltaPathIndex(float startIndex, float distanceTravelled) => Line.IndexAfter(startIndex, distanceTravelled);
}
