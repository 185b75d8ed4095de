namespace Brackenride;

/// <summary>Leaps off the ground, a moment after the press.</summary>
sealed class BikeJump(BikeController bike)
{
    Vector3 _up;

    public bool WasPressed { get; private set; }

    public void Step()
    {
        // Whoever presses in the air has jumped too late: the press is gone.
        WasPressed = InGameUIController.Instance?.GetUI<InGameUI_On>() is { IsJumpDown: true };
        if (!WasPressed || !bike.IsAnyWheelOnGround) return;

        var normals = Vector3.Zero;
        foreach (var wheel in bike.Wheels)
            if (wheel.IsOnGround) normals += wheel.GroundNormal;
        _up = normals.Normalised();
        bike.StartRoutine(Leap());
    }

    /// <summary>Takes the direction of the latest press, so that a second one steers the first jump too.</summary>
    IEnumerator<Wait?> Leap()
    {
        yield return Wait.PhysicsSeconds(bike.Force.JumpDelay);
        bike.Rigidbody.AddForce(_up * bike.Force.JumpForce, ForceMode.VelocityChange);
    }
}
