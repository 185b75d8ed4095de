namespace Brackenride;

/// <summary>One coin, gem or ticket on its way to the player's account: it comes out of the heap, waits a moment, and flies off faster and faster.</summary>
public sealed class RewardParticle : Component
{
    /// <summary>Within the burst's own frame, as is the target.</summary>
    public Vector2 startSpot, TargetPos;

    public float startGracePeriod = 0.5f;

    /// <summary>Units of the canvas a second; it grows by the acceleration.</summary>
    public float speed = 5, acceleration = 50;

    public Action? onParticleArrived;

    float _waited;

    public void FlyParticleTowardsTarget()
    {
        var place = this.Rect();
        if (_waited < startGracePeriod)
        {
            place.AnchoredPosition = startSpot * Math.Min(_waited / (0.5f * startGracePeriod), 1);
            _waited += Time.RealDelta;
            return;
        }

        var way = TargetPos - place.AnchoredPosition;
        var step = speed * Time.RealDelta;
        if (way.Length() <= step)
        {
            SceneObject.SetActive(false);
            onParticleArrived?.Invoke();
            return;
        }
        place.AnchoredPosition += Vector2.Normalize(way) * step;
        speed += acceleration * Time.RealDelta;
    }
}
