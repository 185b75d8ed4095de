namespace Brackenride;

/// <summary>One coin, gem or ticket on its way to the player's account: it comes out of the heap, waits a moment, and flies off faster and faster.</summary>
public sealed class RewardParticle : Component
{
    /// <summary>Within the burst's own frame, as is the target.</summary>
    public Vector2 startSpot, TargetPos;

    public float startGracePeriod = 0.5f;

    /// <summary>Units of the canvas a second; it grows by the acceleration.</summary>
    public float speed = 5, acceleration = 50;

    /// <summary>It turns through them as it moves; a single one stays.</summary>
    public Sprite[] SpriteSheet = [];

    /// <summary>Frames for each of them.</summary>
    public int FramesToChangeSprite = 3;

    public Image OwnImage = null!;

    Action? _onParticleArrived;
    float _waited;
    int _sprite, _frame;

    public void SetOnArriveCallBack(Action? onParticleArrived) => _onParticleArrived = onParticleArrived;

    /// <summary>No two of them look the same.</summary>
    public void SetupSpriteSheet()
    {
        if (SpriteSheet.Length == 0) return;
        OwnImage.Sprite = SpriteSheet[0];
        Transform.LocalRotation = Rotations.Euler(0, 0, Chance.Range(0f, 360f));
        _frame = Chance.Range(0, SpriteSheet.Length);
    }

    public void UpdateSpriteSheet()
    {
        if (SpriteSheet.Length < 2 || ++_frame < FramesToChangeSprite) return;
        _frame = 0;
        OwnImage.Sprite = SpriteSheet[_sprite = (_sprite + 1) % SpriteSheet.Length];
    }

    public void FlyParticleTowardsTarget()
    {
        UpdateSpriteSheet();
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
            _onParticleArrived?.Invoke();
            return;
        }
        place.AnchoredPosition += Vector2.Normalize(way) * step;
        speed += acceleration * Time.RealDelta;
    }
}
